import type { Account } from '../accounts';
import { codedDone } from '../envelopes';
import { addressOf, type Services } from '../services';

const banners = ['procurement', 'guarantee', 'integrity'];

/** `agreed`: what today's contracts add, in ten-thousands of yuan. */
const indicatorsWith = (agreed: number) => [
  {
    code: 'NUMBER_OF_BIDS',
    name: '投标数',
    calibers: [
      { caliberName: '本年', caliberValue: 128, caliberUnit: '个' },
      { caliberName: '中标', caliberValue: 37, caliberUnit: '个' },
    ],
  },
  {
    code: 'CONTRACT_AMOUNT',
    name: '签约额',
    calibers: [
      { caliberName: '本年', caliberValue: rounded(8642.5 + agreed), caliberUnit: '万' },
      { caliberName: '本月', caliberValue: rounded(516.8 + agreed), caliberUnit: '万' },
    ],
  },
  {
    code: 'SETTLEMENT_AMOUNT',
    name: '结算额',
    calibers: [
      { caliberName: '本年', caliberValue: 6120.3, caliberUnit: '万' },
      { caliberName: '本月', caliberValue: 402.6, caliberUnit: '万' },
    ],
  },
];

const rounded = (amount: number) => Math.round(amount * 100) / 100;

/** Code, name, full mark, the supplier's score and the average. */
const dimensions = [
  ['QUALITY', '产品质量', 30, 28.5, 25.2],
  ['DELIVERY', '供货及时性', 20, 17, 16.4],
  ['SERVICE', '售后服务', 15, 14.2, 12.1],
  ['PRICE', '价格水平', 15, 12.6, 12.9],
  ['SAFETY', '安全文明履约', 10, 9.4, 8.3],
  ['DOCUMENTS', '资料管理', 10, 8.8, 8.5],
] as const;

const radar = {
  score: 90.5,
  avgScore: 83.4,
  ranking: 18,
  resultCount: 27,
  quotaDimension: dimensions.map(([code, name, mark]) => ({
    quotaDimensionCode: code,
    quotaDimensionName: name,
    quotaDimensionScore: mark,
  })),
  dimensionScore: dimensions.map(([code, , , score]) => ({ quotaDimensionCode: code, score })),
  avgDimensionScore: dimensions.map(([code, , , , score]) => ({ quotaDimensionCode: code, score })),
};

const GOLD = 20;

/** The first supplier has done business; the others have nothing to show yet. */
export function addHome({ quarn, creditscore }: Services, agreedBy: (account: Account) => number) {
  quarn.get('/api/quarn/v1/mobile/home/pictures', c =>
    c.json(codedDone({ picturePaths: banners.map(name => addressOf(c, 'files', `/banners/${name}.jpg`)) })),
  );

  quarn.get('/api/quarn/v1/mobile/home/businessInfo', c => {
    const { account } = c.var;
    return c.json(codedDone(account.loginName === 'supplier' ? { indicators: indicatorsWith(agreedBy(account)) } : {}));
  });

  creditscore.get('/supplier/wb/home/radar', c =>
    c.json(codedDone(c.var.account.loginName === 'supplier' ? radar : null)),
  );

  creditscore.get('/supplier/wb/home/ratingLevel', c =>
    c.json(codedDone({ level: c.var.account.loginName === 'supplier' ? GOLD : 0 })),
  );
}
