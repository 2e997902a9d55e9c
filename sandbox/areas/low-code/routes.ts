/*
 * Answers the requests that the bill page's data sources and save action make, and serves that
 * page itself. The data routes sit behind a token check, while the page and the tracking routes
 * belong to another service and have none.
 */
import { setTimeout as wait } from 'node:timers/promises';
import type { MiddlewareHandler } from 'hono';
import { failure, success } from '../../envelopes';
import { type Env, getPageUrl, type Services } from '../../services';
import { createBillPage } from './billPage';

const goods = [
  ['螺纹钢', 'HRB400E 16', 120, 4120],
  ['螺纹钢', 'HRB400E 25', 260, 4080],
  ['盘螺', 'HRB400E 8', 85, 4350],
  ['工字钢', 'Q235B 25a', 40, 4680],
  ['槽钢', 'Q235B 16', 32, 4520],
  ['镀锌钢管', 'DN100', 18, 5360],
  ['钢板', 'Q355B 20', 66, 4410],
] as const;

/** Adds the endpoints from which low-code pages load their data. One is slow and one always fails. */
export function addLowCodeDataRoutes({ audit }: Services, requireToken: MiddlewareHandler<Env>) {
  // Must come before the routes, because Hono runs handlers in the order of registration.
  audit.use('/low-code/*', requireToken);
  // Rows 0, 3 and 6 have no `report`, since JSON drops undefined values. The cost is 90% of the
  // price: 4120 gives 3708.
  audit.get('/low-code/goods', c =>
    c.json(
      success(
        goods.map(([name, model, quantity, price], index) => ({
          name,
          model,
          quantity,
          price,
          cost: price * 0.9,
          report: index % 3 ? '查看' : undefined,
          reportUrl: getPageUrl(c, '/portal.html'),
        })),
      ),
    ),
  );
  audit.post('/low-code/stock', async c => {
    await wait(1500);
    return c.json(success({ days: 45 }));
  });
  audit.get('/low-code/credit', c => c.json({ success: false, message: '服务异常' }, 500));
  // Exactly 1,000,000 still needs one approver. So does a missing amount, as comparing NaN yields
  // false.
  audit.get('/low-code/approvers', c =>
    c.json(success(Number(c.req.query('amount')) > 1_000_000 ? ['王海涛', '陈志强'] : ['王海涛'])),
  );
  audit.post('/low-code/save', async c => {
    const { name } = await c.req.json();
    return c.json(name ? { success: true, message: '已保存' } : failure('合同名称不能为空'));
  });
}

/** Adds the endpoints for a single low-code page and for usage tracking. They require no sign-in. */
export function addLowCodePageRoutes({ pages }: Services) {
  pages.get('/bill-page.json', c => c.json(createBillPage(getPageUrl(c, '/portal.html'))));
  for (const kind of ['pageview', 'action', 'extensions']) {
    pages.post(`/tracking/api/public/v1/page/bury/${kind}`, c => c.json(success()));
  }
}
