/*
 * Creates yearly procurement plans for four units, derives approval samples for some of them, and
 * serves the approved ones as JSON and as a web page. Both outputs ask the approval store again on
 * each request, so a plan appears as soon as its latest approval has passed. The plan id, turned
 * into a string, is what links a plan to its approval. Plans without an approval count as
 * published.
 */
import { html } from 'hono/html';
import { getDateFromToday } from '../dates';
import { dataOnly, page } from '../envelopes';
import { createRandom } from '../random';
import { getCompany, group, purchaser } from '../samples/companies';
import { getRegionName } from '../samples/regions';
import { getServiceUrl, type Services } from '../services';
import { planKind } from './approvals/flows';
import { type ApprovalSample, Status } from './approvals/instances';
import type { Approvals } from './approvals/store';

const types = ['年度集采', '季度集采', '框架协议', '专项采购'];
const goods =
  '钢材 水泥 商品混凝土 电线电缆 防水材料 铝合金模板 盘扣式脚手架 电梯 装配式构件 消防管材 砌块 配电箱柜 空调机组 保温材料 瓷砖 门窗 涂料'.split(
    ' ',
  );
const places = ['420000', '430000', '440000', '510000', '330000', '320000', '610000', '370000'];
const { ACTIVE, PASS, REJECT, CANCEL, PROCESSING } = Status;
/**
 * Assigned by position among the plans that need approval. In each round of nine, only the two
 * with PASS start out published.
 */
const statuses = [ACTIVE, PASS, ACTIVE, PROCESSING, PASS, ACTIVE, REJECT, ACTIVE, CANCEL];
/**
 * A plan's hierarchy is its index in this list. The last name starts with the purchaser's name, so
 * the prefix test in createPlanApprovals also picks that branch's plans.
 */
const units = [group.name, purchaser.name, getCompany('安装公司').name, `${purchaser.name}武汉分公司`];

export function createPlans() {
  const { between, pick, whole } = createRandom('plans');
  const year = Number(getDateFromToday(0).slice(0, 4));
  // 4 units and 17 goods share no common factor, so the 68 plans cover each pair exactly once.
  // With 16 goods, plans 0 and 16 would get the same name.
  return Array.from({ length: units.length * goods.length }, (_, index) => {
    const hierarchy = index % units.length;
    // Days from today. The end is counted from this start, so it comes at least 20 days later.
    const start = whole(5, 120);
    // The type depends on the index modulo 4, as the unit does, so all plans of a unit share one
    // type. Three places are drawn and repeats dropped, which leaves one to three areas.
    return {
      id: 31_000 + index,
      hierarchy,
      typeName: types[(index * 3) % types.length],
      planName: `${units[hierarchy]}${year}年度${goods[index % goods.length]}集中采购计划`,
      areasName: [...new Set([pick(places), pick(places), pick(places)])].map(getRegionName).join(','),
      budget: Math.round(between(2, 900)) * 1_000_000,
      planStartDate: getDateFromToday(start),
      planEndDate: getDateFromToday(start + whole(20, 60)),
    };
  });
}

export type Plan = ReturnType<typeof createPlans>[number];

/** Creates the approvals of procurement plans. Only the purchasing company's own plans need one. */
export const createPlanApprovals = (plans: Plan[]): ApprovalSample[] =>
  plans
    .filter(({ planName }) => planName.startsWith(purchaser.name))
    .map(({ id, planName, typeName, areasName, budget, planStartDate, planEndDate }, index) => ({
      kind: planKind,
      bizId: String(id),
      title: planName,
      bill: {
        period: `${planStartDate.slice(0, 10)}至${planEndDate.slice(0, 10)}`,
        amount: budget,
        description: `${typeName}，供${areasName}的项目使用。`,
      },
      status: statuses[index % statuses.length],
    }));

/** Adds the endpoint for procurement plans, and the web page that lists them. */
export function addPlanRoutes({ quarn, pages }: Services, all: Plan[], approvals: Approvals) {
  /** Returns the published plans. Plans in approval are not published yet. */
  const getPublished = () =>
    all.filter(({ id }) => (approvals.findLatest(planKind.code, String(id))?.status ?? PASS) === PASS);

  // The page's records and total sit next to the link in one object, which dataOnly wraps.
  quarn.post('/api/quarn/v1/mobile/collectPlan/pageList', async c =>
    c.json(
      dataOnly({
        ...page(getPublished(), await c.req.json()),
        appKey: 'collect-plan',
        linkUrl: getServiceUrl(c, 'pages', '/plans.html'),
      }),
    ),
  );

  pages.get('/plans.html', c => {
    // Read once per request, so the number in the heading matches the cards below it. The html tag
    // escapes the inserted texts but keeps the nested card templates as markup. Budgets are stored
    // in yuan and shown in units of 10,000, so 35,000,000 reads 3,500.
    const plans = getPublished();
    return c.html(html`<!doctype html>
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
              <p class="note">${plan.typeName}　预算${(plan.budget / 10_000).toLocaleString('en-US')}万元　${plan.planStartDate.slice(0, 10)}开始</p>
            </div>`,
          )}
        </body>
      </html>`);
  });
}
