/*
 * Assembles the home tab from figures that other areas calculate, so it holds no business data
 * itself. Each request takes the account from the context and passes it to the sources, to the
 * supplier standing or to the lookup in the supplier samples.
 */
import type { Account } from '../accounts';
import { dataOnly, success } from '../envelopes';
import { suppliers } from '../samples/companies';
import { getServiceUrl, type Services } from '../services';
import type { Assessments } from './creditscore/assessments';
import { getSupplierStanding } from './creditscore/standing';

/**
 * Each name is also the file name of a `.jpg` below `/banners/`, and the response keeps this
 * order.
 */
const banners = ['procurement', 'guarantee', 'integrity'];

/** Totals that an area provides for the home tab. Amounts are in units of 10,000 yuan. */
type Figures<Name extends string> = { getFigures: (account: Account) => Record<Name, number> };

type Sources = {
  bids: Figures<'all' | 'won'>;
  contracts: Figures<'agreed' | 'unsigned'>;
  orders: Figures<'settled' | 'due'>;
  assessments: Assessments;
};

/**
 * Calls all three sources for one account and turns six numbers into three indicators with two
 * calibers each. Bids are counts and are sent as they are, while the other two indicators are
 * rounded amounts.
 */
function getIndicators(account: Account, { bids, contracts, orders }: Sources) {
  const { all, won } = bids.getFigures(account);
  const { agreed, unsigned } = contracts.getFigures(account);
  const { settled, due } = orders.getFigures(account);
  const count = (caliberName: string, caliberValue: number) => ({ caliberName, caliberValue, caliberUnit: '个' });
  // Rounds to two decimals, so 1234.567 becomes 1234.57 and sums of fractions don't show long
  // tails.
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

/** Adds the endpoints of the home tab. Suppliers that never took part in a tender have no business figures. */
export function addHomeRoutes({ quarn, creditscore }: Services, sources: Sources) {
  quarn.get('/api/quarn/v1/mobile/home/pictures', c =>
    c.json(success({ picturePaths: banners.map(name => getServiceUrl(c, 'files', `/banners/${name}.jpg`)) })),
  );

  // An account without bids gets an object that lacks `indicators`, not a list of zeros.
  quarn.get('/api/quarn/v1/mobile/home/businessInfo', c => {
    const { account } = c.var;
    return c.json(
      dataOnly(sources.bids.getFigures(account).all > 0 ? { indicators: getIndicators(account, sources) } : {}),
    );
  });

  creditscore.get('/supplier/wb/home/radar', c =>
    c.json(dataOnly(getSupplierStanding(c.var.account, sources.assessments))),
  );

  // Level 0 stands for a company that isn't among the suppliers, as well as for one without a
  // rating.
  creditscore.get('/supplier/wb/home/ratingLevel', c =>
    c.json(dataOnly({ level: findSupplier(c.var.account)?.rating ?? 0 })),
  );
}

const findSupplier = ({ user }: Account) => suppliers.find(({ companyId }) => companyId === user.companyId);
