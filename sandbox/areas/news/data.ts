/*
 * Holds sample headlines and turns them into articles, newest first, with dates relative to the
 * day createNews runs. Articles refer to a category by its `id`, while list requests name it by
 * its `code`.
 */
import { getDateFromToday } from '../../dates';

export const categories = [
  { id: 1, code: 101, name: '平台公告' },
  { id: 2, code: 102, name: '行业资讯' },
  { id: 3, code: 103, name: '政策法规' },
  { id: 4, code: 104, name: '培训活动' },
];

/**
 * Keyed by category id. Each category needs an entry, or createNews throws.
 */
const titles: Record<number, string[]> = {
  1: [
    '关于平台系统升级维护的通知',
    '关于开展供应商资质年审工作的通知',
    '关于规范电子投标文件签章格式的公告',
    '关于启用新版电子合同模板的通知',
    '关于调整投标保证金缴纳方式的公告',
    '关于进一步加强供应商履约评价结果应用的通知',
    '节假日期间平台服务安排',
    '关于防范冒充平台工作人员实施诈骗的提醒',
    '年度优秀供应商名单公示',
    '关于暂停部分供应商投标资格的公告',
    '关于上线电子保函服务的通知',
    '关于统一订单收货时限要求的通知',
  ],
  2: [
    '钢材市场价格监测周报：螺纹钢小幅回升，库存连续四周下降，终端采购以刚需为主',
    '水泥行业错峰生产对华中地区供应的影响分析',
    '装配式建筑构件需求持续增长',
    '铜价高位震荡，电缆企业如何锁定成本',
    '绿色建材产品认证目录更新',
    '建筑工地智能化设备租赁市场观察',
    '砂石骨料价格月度走势',
    '混凝土企业数字化转型的三种路径',
    '基础设施投资增速与建材需求展望',
    '供应链金融助力中小供应商缓解资金压力',
  ],
  3: [
    '关于完善招标投标交易担保制度的通知（解读）',
    '保障中小企业款项支付条例要点',
    '公平竞争审查制度在招标投标领域的适用',
    '建设工程质量检测管理办法修订内容对照',
    '电子招标投标办法常见问题解答',
    '建筑工人实名制管理最新要求',
    '施工现场扬尘防治技术标准发布',
    '工程建设领域农民工工资保证金规定',
  ],
  4: ['线上直播：如何编制一份高质量的投标文件', '新入库供应商平台操作培训报名'],
};

export type News = { id: number; categoryId: number; title: string; publishTime: string };

/**
 * The second title of category 2 gets id 2001 and is dated 4 + 2 = 6 days back. Steps of four days
 * over category ids 1 to 4 give each article a day of its own; a category with id 5 would break
 * that.
 */
export const createNews = (): News[] =>
  categories
    .flatMap(({ id: categoryId }) =>
      titles[categoryId].map((title, index) => ({
        id: categoryId * 1_000 + index,
        categoryId,
        title,
        publishTime: getDateFromToday(-index * 4 - categoryId, '10:00'),
      })),
    )
    .sort((a, b) => Date.parse(b.publishTime) - Date.parse(a.publishTime));

/** Sample attachments of news, with name and path. */
export const attachments = [
  { name: '招标文件示例.pdf', path: '/documents/tender-document.pdf' },
  { name: '主要材料信息价汇总表（含运费及采保费）.xlsx', path: '/documents/prices.xlsx' },
  { name: '现场照片.zip', path: '/documents/attachments.zip' },
];
