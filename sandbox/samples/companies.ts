/** Companies and projects that all parts of the sample data share. */

type Organization = { code: string; shortName: string; name: string };

export const group: Organization = { code: '0001', shortName: 'Merridan', name: 'Merridan建设集团' };

/** The companies of the purchasing group. A code has four digits for each level. */
export const subsidiaries =
  '华北公司 华东公司 华中公司 华南公司 西南公司 西北公司 东北公司 安装公司 钢结构公司 路桥公司 市政公司 装饰公司 园林公司 基础工程公司 设计院 物资公司 海外事业部 投资公司 智慧科技公司 物业公司'
    .split(' ')
    .map(
      (shortName, index): Organization => ({
        code: `${group.code}${String(index + 1).padStart(4, '0')}`,
        shortName,
        name: `${group.name}${shortName}`,
      }),
    );

export const getCompany = (wanted: string) => {
  const found = subsidiaries.find(({ shortName }) => shortName === wanted);
  if (!found) throw new Error(`The group has no company ${wanted}`);
  return found;
};

/** The company of the purchasing accounts. */
export const purchaser = getCompany('华中公司');

/** Project names by company and city code. */
const portfolios: Record<string, [city: string, names: string][]> = {
  华中公司: [
    ['420100', '武汉光谷科创中心项目 武汉长江新区综合医院项目'],
    ['420400', '宜昌高新区标准厂房二期工程'],
    ['420500', '襄阳东津新区安置房项目'],
  ],
  华南公司: [
    ['440300', '深圳前海国际会议中心项目 深圳龙华区九年一贯制学校工程'],
    ['440100', '广州南沙冷链物流园项目'],
    ['350200', '厦门翔安新机场航站区配套工程'],
  ],
  华东公司: [
    ['330100', '杭州亚运村商业综合体项目'],
    ['330200', '宁波梅山保税港区仓储工程'],
    ['310100', '上海临港新片区人才公寓项目'],
    ['320100', '南京江北新区市民服务中心项目'],
  ],
  华北公司: [
    ['110100', '北京城市副中心交通枢纽配套工程'],
    ['120100', '天津滨海新区污水处理厂扩建工程'],
    ['370200', '青岛胶东临空经济区会展中心项目'],
  ],
  西南公司: [
    ['510100', '成都天府国际机场配套酒店项目 成都东部新区职业教育园区工程'],
    ['500100', '重庆两江新区数据中心项目'],
    ['520100', '贵阳贵安新区电子厂房工程'],
  ],
  西北公司: [
    ['610100', '西安高新区地铁上盖综合体项目'],
    ['620100', '兰州新区化工园区配套工程'],
    ['650100', '乌鲁木齐国际陆港区保障房项目'],
  ],
  路桥公司: [
    ['430100', '长沙湘江新区隧道工程'],
    ['130600', '雄安新区启动区市政道路工程'],
  ],
  市政公司: [
    ['530100', '昆明滇池绿道景观提升工程'],
    ['320500', '苏州工业园区地下综合管廊工程'],
  ],
  钢结构公司: [
    ['360100', '南昌赣江新区体育中心项目'],
    ['410100', '郑州航空港区实验室集群项目'],
  ],
};

export type Project = { name: string; city: string; purchaser: string };

export const projects: Project[] = Object.entries(portfolios).flatMap(([company, places]) =>
  places.flatMap(([city, names]) =>
    names.split(' ').map(name => ({ name, city, purchaser: getCompany(company).name })),
  ),
);

/** Names of the supplier ratings, by the number that the services use. */
export const ratingNames = { 10: '钻石', 20: '黄金', 30: '白银', 50: '青铜' };

type Supplier = {
  companyId: number;
  code: string;
  name: string;
  rating?: keyof typeof ratingNames;
  contact: { name: string; phone: string };
};

/** Sample suppliers. The first two have sandbox accounts. New suppliers have no rating yet. */
export const suppliers: Supplier[] = [
  {
    companyId: 58001,
    code: 'GYS58001',
    name: '湖北恒泽建材有限公司',
    rating: 20,
    contact: { name: '陈立新', phone: '13800000001' },
  },
  {
    companyId: 58002,
    code: 'GYS58002',
    name: '四川瑞岭机电设备有限公司',
    contact: { name: '周晓岚', phone: '13800000002' },
  },
  {
    companyId: 58003,
    code: 'GYS58003',
    name: '江苏固安钢结构工程有限公司',
    rating: 30,
    contact: { name: '顾海峰', phone: '13900000033' },
  },
  {
    companyId: 58004,
    code: 'GYS58004',
    name: '广东联晟电缆有限公司',
    rating: 50,
    contact: { name: '梁启文', phone: '13900000034' },
  },
];

/** Companies that have applied to become suppliers. */
export const applicantCompanies = ['河南中原门窗有限公司', '湖南湘江商品混凝土有限公司', '江西赣北石材有限公司'];
