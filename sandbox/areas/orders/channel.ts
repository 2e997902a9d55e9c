/*
 * Builds a sample list of orders for one login and serves it, filtered and paged, through a single
 * POST endpoint. The list is made per account and kept, so counts, pages and links agree between
 * requests. Each order leaves through describe, which swaps its status code for a label and packs
 * the fields that the detail page shows into the link's query string.
 */
import type { Context } from 'hono';
import { memoizeByAccount } from '../../accounts';
import { formatToMinutes, getDateFromToday } from '../../dates';
import { type PageQuery, page, success } from '../../envelopes';
import { createRandom } from '../../random';
import { projects } from '../../samples/companies';
import { type Env, getServiceUrl, type Services } from '../../services';

const ALL = 'ALL';
const statuses = {
  WAIT_ACCEPT: '待接单',
  WAIT_SHIP: '待发货',
  SHIPPING: '运输中',
  SIGNED: '已签收',
  FINISHED: '已完成',
  CLOSED: '已关闭',
};
type Status = keyof typeof statuses;

/**
 * Statuses are dealt out by index modulo 7, so repeating FINISHED makes it the most frequent. With
 * 26 orders, 11 are FINISHED and none is CLOSED, whose count is then 0.
 */
const shares: Status[] = ['WAIT_ACCEPT', 'FINISHED', 'SHIPPING', 'FINISHED', 'WAIT_SHIP', 'SIGNED', 'FINISHED'];
const goods = ['安全防护用品', '五金工具', '临时照明灯具', '办公用品', '劳保手套及安全帽', '脚手架扣件'];

const createChannelOrders = (count: number) => {
  const { between, pick } = createRandom('channel orders');
  return Array.from({ length: count }, (_, index) => {
    const project = projects[(index * 3) % projects.length];
    return {
      id: 41_000 + index,
      orderNo: `QT${getDateFromToday(-index * 2)
        .slice(0, 10)
        .replaceAll('-', '')}${3100 + index}`,
      orderName: `${project.name}${pick(goods)}`,
      status: shares[index % shares.length],
      buyerName: project.purchaser,
      deliveryProject: project.name,
      orderDateTime: formatToMinutes(getDateFromToday(-index * 2, '10:24')),
      orderAmount: Math.round(between(600, 48_000) * 100) / 100,
    };
  });
};

type ChannelOrder = ReturnType<typeof createChannelOrders>[number];
type Filter = { orderStatusList?: string[]; keywords?: string };

/** Adds the endpoint for orders from another company's platform. Their details open on that company's web pages. */
export function addChannelOrderRoutes({ quarn }: Services) {
  const getOrders = memoizeByAccount(({ loginName }) => createChannelOrders(loginName === 'supplier' ? 26 : 0));

  quarn.post('/api/quarn/v1/mobile/order/pageList', async c => {
    const query = await c.req.json<PageQuery<Filter>>();
    const { orderStatusList = [ALL], keywords = '' } = query.param ?? {};
    // The line break between number and name stops a keyword from matching across the two. An
    // empty keyword matches every order.
    const found = getOrders(c.var.account).filter(({ orderNo, orderName }) =>
      `${orderNo}\n${orderName}`.includes(keywords),
    );
    // Works on the keyword matches only, so the summaries follow the search but ignore the
    // requested statuses.
    const ofStatus = (wanted: string) => found.filter(({ status }) => wanted === ALL || status === wanted);
    // Records come out grouped in the order of the requested statuses. An empty list gives no
    // records, while a missing one means ALL.
    const { records, totalCount } = page(orderStatusList.flatMap(ofStatus), query);
    return c.json(
      success({
        summaries: Object.entries({ [ALL]: '全部', ...statuses }).map(([status, statusMessage]) => ({
          status,
          statusMessage,
          count: ofStatus(status).length,
        })),
        totalCount,
        records: records.map(order => describe(c, order)),
      }),
    );
  });
}

const describe = (c: Context<Env>, { status, ...order }: ChannelOrder) => ({
  ...order,
  orderStateMessage: statuses[status],
  appKey: 'qintara',
  detailLinkUrl: getServiceUrl(
    c,
    'pages',
    `/channel-order.html?${new URLSearchParams({
      订单编号: order.orderNo,
      订单名称: order.orderName,
      采购单位: order.buyerName,
      订单金额: `${order.orderAmount}元`,
      订单状态: statuses[status],
    })}`,
  ),
});
