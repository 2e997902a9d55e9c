import type { Account } from '../accounts';
import { done, given } from '../envelopes';
import { suppliers } from '../samples/cast';
import { addressOf, type Services } from '../services';
import type { Assessments } from './creditscore/assessments';
import { standingOf } from './creditscore/standing';

const banners = ['procurement', 'guarantee', 'integrity'];

/** What an area counts for the home tab; amounts are in ten-thousands of yuan. */
type Figures<Name extends string> = { figuresOf: (account: Account) => Record<Name, number> };

type Sources = {
  bids: Figures<'all' | 'won'>;
  contracts: Figures<'agreed' | 'unsigned'>;
  orders: Figures<'settled' | 'due'>;
  assessments: Assessments;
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

/** Who never took part in a tender has no figures. */
export function addHome({ quarn, creditscore }: Services, sources: Sources) {
  quarn.get('/api/quarn/v1/mobile/home/pictures', c =>
    c.json(done({ picturePaths: banners.map(name => addressOf(c, 'files', `/banners/${name}.jpg`)) })),
  );

  quarn.get('/api/quarn/v1/mobile/home/businessInfo', c => {
    const { account } = c.var;
    return c.json(given(sources.bids.figuresOf(account).all > 0 ? { indicators: indicatorsOf(account, sources) } : {}));
  });

  creditscore.get('/supplier/wb/home/radar', c => c.json(given(standingOf(c.var.account, sources.assessments))));

  creditscore.get('/supplier/wb/home/ratingLevel', c =>
    c.json(given({ level: supplierOf(c.var.account)?.rating ?? 0 })),
  );
}

const supplierOf = ({ user }: Account) => suppliers.find(({ companyId }) => companyId === user.companyId);
