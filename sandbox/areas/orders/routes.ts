import type { Context } from 'hono';
import { type Account, perAccount } from '../../accounts';
import { openScreen } from '../../commands';
import { daysAfter } from '../../dates';
import { done, type PageQuery, page, refused } from '../../envelopes';
import { moveTo } from '../../moves';
import type { Env, Services } from '../../services';
import type { Contract } from '../contracts/data';
import type { Contracts } from '../contracts/store';
import type { Notice, Todo } from '../messages/data';
import { addChannelOrders } from './channel';
import {
  createOrders,
  detailOf,
  type Order,
  type OrderStatus,
  orderStatuses,
  ordersUnder,
  summarise,
  sumOf,
} from './data';

const ALL = 'ALL';
const counts: Record<string, number> = { supplier: 37, supplier2: 2 };

type Filter = { orderStatusList?: string[]; keywords?: string };

/** The orders of a supplier. Gives its to-dos, which follow what happens to the orders. */
export function addOrders(services: Services, accounts: Account[], contracts: Contracts) {
  addChannelOrders(services);
  const { hovane } = services;
  const storeOf = perAccount(account =>
    createOrders(account, counts[account.loginName] ?? 0, contracts.suppliedBy(account)),
  );
  const ordersOf = (account: Account) => storeOf(account).orders;
  const supplierOf = ({ partyBName }: Contract) => accounts.find(({ user }) => user.companyName === partyBName);

  const ownOrdersOf = (account: Account) =>
    ordersOf(account).filter(({ supOrgCode }) => supOrgCode === account.user.orgCode);

  hovane.post('/rest/sup/order/cont-per-status', async c => {
    const { keywords } = await c.req.json<Filter>();
    const found = ordersOf(c.var.account).filter(order => mentions(order, keywords));
    return c.json(
      done({
        statusInCount: Object.entries(orderStatuses).map(([code, statusMessage]) => ({
          status: code,
          statusMessage,
          count: found.filter(({ status }) => status === code).length,
        })),
      }),
    );
  });

  hovane.post('/rest/sup/order/list', async c => {
    const query = await c.req.json<PageQuery<Filter>>();
    const { orderStatusList = [], keywords } = query.param ?? {};
    if (orderStatusList.length === 0) return c.json(refused('缺少参数 orderStatusList'));
    const found = ordersOf(c.var.account).filter(
      order => (orderStatusList.includes(ALL) || orderStatusList.includes(order.status)) && mentions(order, keywords),
    );
    const { records, totalCount } = page(found, query);
    return c.json(done({ records: records.map(summarise), totalCount }));
  });

  const answer = async (c: Context<Env>, status: OrderStatus, message: string) => {
    const { orderNo, refuseReason } = await c.req.json<{ orderNo?: string; refuseReason?: string }>();
    const { account } = c.var;
    const order = ordersOf(account).find(each => each.orderNo === orderNo);
    if (!order) return c.json(refused('订单不存在'));
    if (order.supOrgCode !== account.user.orgCode) return c.json(refused('您没有处理该订单的权限'));
    if (order.status !== 'WAIT_CONFIRM') return c.json(refused('订单状态已变化，请刷新后查看'));
    if (status === 'REFUSED' && !refuseReason?.trim()) return c.json(refused('请填写拒绝原因'));
    order.refuseReason = refuseReason;
    moveTo(order, status);
    return c.json({ ...done(), message });
  };
  hovane.post('/rest/sup/order/confirm', c => answer(c, 'WAIT_DELIVER', '订单已确认'));
  hovane.post('/rest/sup/order/refuse', c => answer(c, 'REFUSED', '订单已拒绝'));

  hovane.get('/rest/sup/order/:id', c => {
    const orders = ordersOf(c.var.account);
    const order = orders.find(({ orderNo }) => orderNo === c.req.param('id'));
    return c.json(order ? done(detailOf(order, orders, c.var.account)) : refused('订单不存在'));
  });

  return {
    /** In ten-thousands of yuan: what has been ordered under a contract, and what of it has been settled. */
    executedOf(contract: Contract) {
      const supplier = supplierOf(contract);
      const orders = supplier ? ordersUnder(contract, ordersOf(supplier)) : [];
      return {
        ordered: Math.round(sumOf(orders) / 100) / 100,
        settled: Math.round(sumOf(orders.filter(({ status }) => status === 'COMPLETED')) / 100) / 100,
      };
    },
    /** Gives the status that the order of a tender's contract has come to once the purchaser has gone on. */
    proceed(tenderNo: string) {
      const contract = contracts.ofTender(tenderNo);
      const supplier = contract && supplierOf(contract);
      return supplier && storeOf(supplier).proceed(contract);
    },
    figuresOf(account: Account) {
      const worth = (wanted: OrderStatus) =>
        ordersOf(account).reduce((sum, { status, amount }) => sum + (status === wanted ? amount / 10_000 : 0), 0);
      return { settled: worth('COMPLETED'), due: worth('RECEIVED') };
    },
    messagesOf: (account: Account) => ownOrdersOf(account).flatMap(messageFor),
    todosOf: (account: Account) => ownOrdersOf(account).map(todoFor),
  };
}

const mentions = ({ orderNoView, orderName, orgName, projectName, contract }: Order, keywords = '') =>
  [orderNoView, orderName, orgName, projectName, contract?.customNo, contract?.name].some(text =>
    text?.includes(keywords.trim()),
  );

const linkTo = (id: string) => openScreen('OrderMiniApp', { screen: 'MOrderDetailsScreen', params: { id } });

function messageFor({ orderNo, orderNoView, projectName, status, time, reached }: Order): Notice[] {
  if (status !== 'RECEIVED' && status !== 'COMPLETED') return [];
  return [
    {
      id: Number(orderNo),
      appCode: 'ORDER',
      title: '订单已收货',
      content: `订单${orderNoView}已由${projectName}验收入库，实收数量与发货数量一致。`,
      date: reached?.RECEIVED ?? daysAfter(time, 7),
      buttonTips: '查看订单',
      appUrl: linkTo(orderNo),
    },
  ];
}

function todoFor({ orderNo, orderNoView, projectName, status, time }: Order): Todo {
  const isOpen = status === 'WAIT_CONFIRM';
  return {
    id: Number(orderNo),
    appCode: 'ORDER',
    title: '订单待确认',
    content: `${projectName}下达了新的采购订单（${orderNoView}），请确认供货数量与到货时间。`,
    date: time,
    status: isOpen ? 'TODO' : 'DONE',
    buttonTips: isOpen ? '去确认' : '查看订单',
    appUrl: linkTo(orderNo),
  };
}
