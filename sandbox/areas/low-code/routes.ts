import { setTimeout as wait } from 'node:timers/promises';
import type { MiddlewareHandler } from 'hono';
import { done, refused } from '../../envelopes';
import { type Env, pageLink, type Services } from '../../services';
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

/** The services that the pages of business bills ask for their data: a quick one, a slow one and one that fails. */
export function addLowCodeData({ audit }: Services, requireToken: MiddlewareHandler<Env>) {
  audit.use('/low-code/*', requireToken);
  audit.get('/low-code/goods', c =>
    c.json(
      done(
        goods.map(([name, model, quantity, price], index) => ({
          name,
          model,
          quantity,
          price,
          cost: price * 0.9,
          report: index % 3 ? '查看' : undefined,
          reportUrl: pageLink(c, '/portal.html'),
        })),
      ),
    ),
  );
  audit.post('/low-code/stock', async c => {
    await wait(1500);
    return c.json(done({ days: 45 }));
  });
  audit.get('/low-code/credit', c => c.json({ success: false, message: '服务异常' }, 500));
  audit.get('/low-code/approvers', c =>
    c.json(done(Number(c.req.query('amount')) > 1_000_000 ? ['王海涛', '陈志强'] : ['王海涛'])),
  );
  audit.post('/low-code/save', async c => {
    const { name } = await c.req.json();
    return c.json(name ? { success: true, message: '已保存' } : refused('合同名称不能为空'));
  });
}

/** The page by itself, and the service that is told how pages are used; neither asks who is signed in. */
export function addLowCodePages({ pages }: Services) {
  pages.get('/bill-page.json', c => c.json(createBillPage(pageLink(c, '/portal.html'))));
  for (const kind of ['pageview', 'action', 'extensions']) {
    pages.post(`/tracking/api/public/v1/page/bury/${kind}`, c => c.json(done()));
  }
}
