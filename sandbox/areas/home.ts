import type { Account } from '../accounts';
import { codedDone } from '../envelopes';
import { suppliers } from '../samples/cast';
import { addressOf, type Services } from '../services';
import type { Assessments } from './creditscore/assessments';

const banners = ['procurement', 'guarantee', 'integrity'];

/** What an area counts for the home tab; amounts are in ten-thousands of yuan. */
type Figures<Name extends string> = { figuresOf: (account: Account) => Record<Name, number> };

type Sources = {
  bids: Figures<'all' | 'won'>;
  contracts: Figures<'agreed' | 'unsigned'>;
  orders: Figures<'settled' | 'due'>;
  assessments: Pick<Assessments, 'listFor'>;
};

function indicatorsOf(account: Account, { bids, contracts, orders }: Sources) {
  const { all, won } = bids.figuresOf(account);
  const { agreed, unsigned } = contracts.figuresOf(account);
  const { settled, due } = orders.figuresOf(account);
  const count = (caliberName: string, caliberValue: number) => ({ caliberName, caliberValue, caliberUnit: '个' });
  const amount = (caliberName: string, value: number) => ({
    caliberName,
    caliberValue: Math.round(value * 100) / 100,
    caliberUnit: '万',
  });
  return [
    { code: 'NUMBER_OF_BIDS', name: '投标数', calibers: [count('全部', all), count('中标', won)] },
    { code: 'CONTRACT_AMOUNT', name: '签约额', calibers: [amount('累计', agreed), amount('待签', unsigned)] },
    { code: 'SETTLEMENT_AMOUNT', name: '结算额', calibers: [amount('累计', settled), amount('待结', due)] },
  ];
}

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
  quotaDimension: dimensions.map(([code, name, mark]) => ({
    quotaDimensionCode: code,
    quotaDimensionName: name,
    quotaDimensionScore: mark,
  })),
  dimensionScore: dimensions.map(([code, , , score]) => ({ quotaDimensionCode: code, score })),
  avgDimensionScore: dimensions.map(([code, , , , score]) => ({ quotaDimensionCode: code, score })),
};

/** Only the first supplier has been rated; who never took part in a tender has no figures either. */
export function addHome({ quarn, creditscore }: Services, sources: Sources) {
  quarn.get('/api/quarn/v1/mobile/home/pictures', c =>
    c.json(codedDone({ picturePaths: banners.map(name => addressOf(c, 'files', `/banners/${name}.jpg`)) })),
  );

  quarn.get('/api/quarn/v1/mobile/home/businessInfo', c => {
    const { account } = c.var;
    return c.json(
      codedDone(sources.bids.figuresOf(account).all > 0 ? { indicators: indicatorsOf(account, sources) } : {}),
    );
  });

  creditscore.get('/supplier/wb/home/radar', c =>
    c.json(
      codedDone(
        c.var.account.loginName === 'supplier'
          ? { ...radar, resultCount: sources.assessments.listFor(c.var.account).length }
          : null,
      ),
    ),
  );

  creditscore.get('/supplier/wb/home/ratingLevel', c =>
    c.json(codedDone({ level: supplierOf(c.var.account)?.rating ?? 0 })),
  );
}

const supplierOf = ({ user }: Account) => suppliers.find(({ companyId }) => companyId === user.companyId);
