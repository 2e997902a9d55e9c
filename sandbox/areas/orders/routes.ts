/*
 * Serves a supplier's orders from a store kept per account and lets the supplier confirm or refuse
 * them. The handlers and the returned functions share these stores and change orders in place, so
 * an answer or a step made through proceed shows up in the next list, count, to-do or total.
 * Contracts lead to a store through the supplier's company name, while requests use the signed-in
 * account.
 */
import type { Context } from 'hono';
import { type Account, memoizeByAccount } from '../../accounts';
import { createScreenLink } from '../../commands';
import { addDays } from '../../dates';
import { failure, type PageQuery, page, success } from '../../envelopes';
import type { Env, Services } from '../../services';
import { setStatus } from '../../statuses';
import type { Contract } from '../contracts/data';
import type { Contracts } from '../contracts/store';
import type { Notice, Todo } from '../messages/data';
import { addChannelOrderRoutes } from './channel';
import {
  createOrders,
  getOrderDetail,
  getOrdersUnderContract,
  type Order,
  type OrderStatus,
  orderStatuses,
  summariseOrder,
  sumOrderAmounts,
} from './data';

const ALL = 'ALL';
/**
 * 37 is the sum of the shares in the order data, so the first supplier gets exactly the
 * distribution given there; change both together. Other logins start with no orders but still have
 * a store in which proceed can place some.
 */
const counts: Record<string, number> = { supplier: 37, supplier2: 2 };

type Filter = { orderStatusList?: string[]; keywords?: string };

/** Adds the endpoints for a supplier's orders. Also returns their to-dos, messages and total amounts. */
export function addOrderRoutes(services: Services, accounts: Account[], contracts: Contracts) {
  addChannelOrderRoutes(services);
  const { hovane } = services;
  const getStore = memoizeByAccount(account =>
    createOrders(account, counts[account.loginName] ?? 0, contracts.getSupplied(account)),
  );
  const getOrders = (account: Account) => getStore(account).orders;
  // Takes the first account whose company name equals party B's. It is undefined if no account
  // belongs to that company, and the callers below have to allow for that.
  const findSupplier = ({ partyBName }: Contract) => accounts.find(({ user }) => user.companyName === partyBName);

  // Leaves out orders that belong to a branch, which this account can see in its list but not
  // answer. Messages and to-dos use this narrower set.
  const getOwnOrders = (account: Account) =>
    getOrders(account).filter(({ supOrgCode }) => supOrgCode === account.user.orgCode);

  hovane.post('/rest/sup/order/cont-per-status', async c => {
    // The counts follow the search keywords, and statuses without a match are still reported with
    // 0.
    const { keywords } = await c.req.json<Filter>();
    const found = getOrders(c.var.account).filter(order => mentions(order, keywords));
    return c.json(
      success({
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
    // Unlike the channel orders, a missing status list is refused just like an empty one. To get
    // everything, a caller has to send ALL.
    if (orderStatusList.length === 0) return c.json(failure('缺少参数 orderStatusList'));
    const found = getOrders(c.var.account).filter(
      order => (orderStatusList.includes(ALL) || orderStatusList.includes(order.status)) && mentions(order, keywords),
    );
    const { records, totalCount } = page(found, query);
    return c.json(success({ records: records.map(summariseOrder), totalCount }));
  });

  // Shared by confirm and refuse. The checks run from existence through permission and status to
  // the reason, and nothing is changed until all have passed. Since only WAIT_CONFIRM orders get
  // through, a second answer to the same order fails. Failures are ordinary JSON replies with HTTP
  // status 200.
  const answerOrder = async (c: Context<Env>, status: OrderStatus, message: string) => {
    const { orderNo, refuseReason } = await c.req.json<{ orderNo?: string; refuseReason?: string }>();
    const { account } = c.var;
    const order = getOrders(account).find(each => each.orderNo === orderNo);
    if (!order) return c.json(failure('订单不存在'));
    if (order.supOrgCode !== account.user.orgCode) return c.json(failure('您没有处理该订单的权限'));
    if (order.status !== 'WAIT_CONFIRM') return c.json(failure('订单状态已变化，请刷新后查看'));
    if (status === 'REFUSED' && !refuseReason?.trim()) return c.json(failure('请填写拒绝原因'));
    order.refuseReason = refuseReason;
    setStatus(order, status);
    return c.json({ ...success(), message });
  };
  hovane.post('/rest/sup/order/confirm', c => answerOrder(c, 'WAIT_DELIVER', '订单已确认'));
  hovane.post('/rest/sup/order/refuse', c => answerOrder(c, 'REFUSED', '订单已拒绝'));

  hovane.get('/rest/sup/order/:id', c => {
    // The whole list is needed besides the order itself, because the detail adds up the amounts of
    // other orders under the same contract.
    const orders = getOrders(c.var.account);
    const order = orders.find(({ orderNo }) => orderNo === c.req.param('id'));
    return c.json(order ? success(getOrderDetail(order, orders, c.var.account)) : failure('订单不存在'));
  });

  return {
    /** Returns the ordered and the settled amount under a contract, in units of 10,000 yuan. */
    getExecutedAmounts(contract: Contract) {
      const supplier = findSupplier(contract);
      // Refused and cancelled orders are already left out here. Without a supplier account both
      // amounts become 0.
      const orders = supplier ? getOrdersUnderContract(contract, getOrders(supplier)) : [];
      // Dividing by 100 before and after rounding converts yuan to units of 10,000 with two
      // decimals: 1,234,567.89 becomes 12,346 and then 123.46.
      return {
        ordered: Math.round(sumOrderAmounts(orders) / 100) / 100,
        settled: Math.round(sumOrderAmounts(orders.filter(({ status }) => status === 'COMPLETED')) / 100) / 100,
      };
    },
    /**
     * Advances the order of a tender's contract to the next status that is reached outside the app. Returns the new
     * status.
     */
    proceed(tenderNo: string) {
      const contract = contracts.findByTender(tenderNo);
      const supplier = contract && findSupplier(contract);
      // Gives undefined when the tender has no contract or its supplier has no account.
      return supplier && getStore(supplier).proceed(contract);
    },
    getFigures(account: Account) {
      // Also in units of 10,000 yuan, but not rounded, and including the orders of a branch.
      const sumAmounts = (wanted: OrderStatus) =>
        getOrders(account).reduce((sum, { status, amount }) => sum + (status === wanted ? amount / 10_000 : 0), 0);
      return { settled: sumAmounts('COMPLETED'), due: sumAmounts('RECEIVED') };
    },
    getMessages: (account: Account) => getOwnOrders(account).flatMap(createMessages),
    getTodos: (account: Account) => getOwnOrders(account).map(createTodo),
  };
}

/**
 * Looks at the displayed order number, not the internal one. Urgent orders have no contract, so
 * those two texts may be undefined and are skipped. Blank keywords match every order.
 */
const mentions = ({ orderNoView, orderName, orgName, projectName, contract }: Order, keywords = '') =>
  [orderNoView, orderName, orgName, projectName, contract?.customNo, contract?.name].some(text =>
    text?.includes(keywords.trim()),
  );

const linkTo = (id: string) => createScreenLink('OrderMiniApp', { screen: 'MOrderDetailsScreen', params: { id } });

/**
 * Sample orders start out in their status without a recorded history, so the date falls back to
 * seven days after the order.
 */
function createMessages({ orderNo, orderNoView, projectName, status, time, reached }: Order): Notice[] {
  if (status !== 'RECEIVED' && status !== 'COMPLETED') return [];
  return [
    {
      id: Number(orderNo),
      appCode: 'ORDER',
      title: '订单已收货',
      content: `订单${orderNoView}已由${projectName}验收入库，实收数量与发货数量一致。`,
      date: reached?.RECEIVED ?? addDays(time, 7),
      buttonTips: '查看订单',
      appUrl: linkTo(orderNo),
    },
  ];
}

function createTodo({ orderNo, orderNoView, projectName, status, time }: Order): Todo {
  // Answered orders keep their to-do as DONE instead of losing it.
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
