import { html } from 'hono/html';
import { daysFromToday } from '../dates';
import { codedDone, page } from '../envelopes';
import { createRandom } from '../random';
import { companyNamed, group } from '../samples/cast';
import { regionNamed } from '../samples/regions';
import { addressOf, type Services } from '../services';

const types = ['年度集采', '季度集采', '框架协议', '专项采购'];
const goods = [
  '钢材',
  '水泥',
  '商品混凝土',
  '电线电缆',
  '防水材料',
  '铝合金模板',
  '盘扣式脚手架',
  '电梯',
  '装配式构件',
];
const places = ['420000', '430000', '440000', '510000', '330000', '320000', '610000', '370000'];
const company = companyNamed('华中公司').name;
const units = [group.name, company, companyNamed('安装公司').name, `${company}武汉分公司`];

function createPlans() {
  const { between, pick, whole } = createRandom('plans');
  const year = Number(daysFromToday(0).slice(0, 4));
  return Array.from({ length: 46 }, (_, index) => {
    const hierarchy = index % units.length;
    const start = whole(5, 120);
    return {
      id: 31_000 + index,
      hierarchy,
      typeName: types[(index * 3) % types.length],
      planName: `${units[hierarchy]}${year}年度${goods[index % goods.length]}集中采购计划`,
      areasName: [...new Set([pick(places), pick(places), pick(places)])].map(regionNamed).join(','),
      budget: Math.round(between(2, 900)) * 1_000_000,
      planStartDate: daysFromToday(start),
      planEndDate: daysFromToday(start + whole(20, 60)),
    };
  });
}

/** Procurement plans, and the page of the purchasing group that shows them. */
export function addPlans({ quarn, pages }: Services) {
  const plans = createPlans();

  quarn.post('/api/quarn/v1/mobile/collectPlan/pageList', async c =>
    c.json(
      codedDone({
        ...page(plans, await c.req.json()),
        appKey: 'collect-plan',
        linkUrl: addressOf(c, 'pages', '/plans.html'),
      }),
    ),
  );

  pages.get('/plans.html', c =>
    c.html(html`<!doctype html>
      <html lang="zh-CN">
        <head>
          <meta charset="utf-8" />
          <meta name="viewport" content="width=device-width, initial-scale=1" />
          <title>集采计划</title>
          <link rel="stylesheet" href="/pages/style.css" />
          <script src="/pages/bridge.js"></script>
        </head>
        <body>
          <h1>集采计划</h1>
          <p class="note">共${plans.length}项</p>
          ${plans.map(
            plan => html`<div class="card">
              <p><strong>${plan.planName}</strong></p>
              <p class="note">${plan.typeName}　预算${plan.budget / 10_000}万元　${plan.planStartDate.slice(0, 10)}开始</p>
            </div>`,
          )}
        </body>
      </html>`),
  );
}
