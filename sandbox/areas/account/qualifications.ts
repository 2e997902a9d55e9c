import { formatToSeconds, getDateFromToday } from '../../dates';
import { dataOnly, failure, type PageQuery, page, success } from '../../envelopes';
import { getServiceUrl, type Services } from '../../services';

const types = {
  LICENCE: '营业执照',
  CONSTRUCTION: '建筑业企业资质',
  SAFETY: '安全生产许可证',
  MANAGEMENT: '管理体系认证',
  PRODUCT: '产品认证',
  SPECIAL_EQUIPMENT: '特种设备生产许可',
  HONOUR: '荣誉资质',
};

type QualificationType = keyof typeof types;
type Sample = [type: QualificationType, name: string, number: string, grade: string, years: number, pictures: string];

/** Sample qualifications. Those with 0 years never expire. */
const samples: Sample[] = [
  ['LICENCE', '营业执照', '91420100MA4KX58001', '', 0, 'licence'],
  ['CONSTRUCTION', '预拌混凝土专业承包资质', 'D342058001', '不分等级', 3, 'qualification'],
  ['CONSTRUCTION', '建筑装修装饰工程专业承包资质', 'D342058002', '二级', 2, 'qualification'],
  ['CONSTRUCTION', '防水防腐保温工程专业承包资质', 'D342058003', '一级', 4, 'qualification'],
  ['SAFETY', '安全生产许可证', '（鄂）JZ安许证字〔2024〕058001', '', 1, 'safety'],
  ['MANAGEMENT', '质量管理体系认证（ISO 9001）', '00124Q358001R2M/4200', '', 2, 'management'],
  ['MANAGEMENT', '环境管理体系认证（ISO 14001）', '00124E358002R2M/4200', '', 2, 'management'],
  ['MANAGEMENT', '职业健康安全管理体系认证（ISO 45001）', '00124S358003R2M/4200', '', 2, 'management'],
  ['PRODUCT', '中国环境标志产品认证', 'CEC2025ELP0358001', '', 3, 'management'],
  ['PRODUCT', '绿色建材产品认证（预拌混凝土）', 'CGP-2025-058001', '三星级', 5, 'management qualification'],
  ['PRODUCT', '绿色建材产品认证（预拌砂浆）', 'CGP-2025-058002', '三星级', 5, 'management'],
  ['SPECIAL_EQUIPMENT', '压力管道元件制造许可证', 'TS2742058-2028', 'B级', 2, 'safety'],
  ['HONOUR', '湖北省守合同重信用企业', 'HBZX-2025-0581', 'AAA级', 0, ''],
  ['HONOUR', '高新技术企业证书', 'GR202442005801', '', 1, 'qualification'],
  ...[
    '钢筋连接套筒',
    '外墙保温板',
    '铝合金门窗型材',
    '给水用聚乙烯管材',
    '防水卷材',
    '加气混凝土砌块',
    '瓷砖胶粘剂',
    '电线电缆',
  ].map(
    (product, index): Sample => [
      'PRODUCT',
      `${product}型式检验报告`,
      `WJ2025-${String(3107 + index * 41)}`,
      '合格',
      1,
      'management',
    ],
  ),
];

const qualifications = samples.map(
  ([qualifyType, qualifyName, licenceNo, qualifyGradeName, years, pictures], index) => ({
    code: `ZZ${String(58001 + index)}`,
    qualifyName,
    qualifyType,
    licenceNo,
    qualifyGradeName,
    permanent: years === 0,
    expiredDate: years ? getDateFromToday(years * 365 - index * 9).slice(0, 10) : '',
    updateTime: formatToSeconds(getDateFromToday(-20 - index * 6, '10:26')),
    pictures: pictures.split(' ').filter(Boolean),
  }),
);

type Filter = { qualifyType?: string | null; permanent?: boolean | null };

export function addQualificationRoutes({ gateway }: Services) {
  const base = '/api/zuv-erer';

  gateway.get(`${base}/common/config/getOptions`, c => {
    const optional = Object.entries(types).map(([code, desc]) => ({ code, desc }));
    return c.json(success([{ name: 'qualificationTypeEnum', optional }]));
  });

  gateway.post(`${base}/supplier/qualification/page`, async c => {
    const query = await c.req.json<PageQuery<Filter>>();
    const { qualifyType, permanent = null } = query.param ?? {};
    const own = c.var.account.loginName === 'supplier' ? qualifications : [];
    const found = own.filter(
      each =>
        (!qualifyType || each.qualifyType === qualifyType) && (permanent === null || each.permanent === permanent),
    );
    return c.json(
      dataOnly(
        page(
          found.map(({ pictures, ...row }) => row),
          query,
        ),
      ),
    );
  });

  gateway.get(`${base}/supplier/qualification/get/:code`, c => {
    const found = qualifications.find(({ code }) => code === c.req.param('code'));
    if (!found || c.var.account.loginName !== 'supplier') return c.json(failure('资质不存在或已删除'));
    const { pictures, ...qualification } = found;
    const certificateList = pictures.map(name => ({
      fileKey: `${found.code}-${name}`,
      url: getServiceUrl(c, 'files', `/certificates/${name}.jpg`),
    }));
    return c.json(success({ ...qualification, certificateList }));
  });
}
