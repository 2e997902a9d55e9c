import type { Account } from '../../accounts';
import { formatToMinutes, getDateFromToday, getTimeFromNow } from '../../dates';
import { createRandom } from '../../random';
import { projects } from '../../samples/companies';
import { advanceStatus, type NextStatuses, type WithStatusHistory } from '../../statuses';
import { type Contract, getSignedTime } from '../contracts/data';
import { categories, createOrderLines, getTotalAmount, type Line } from './goods';

export const orderStatuses = {
  WAIT_CONFIRM: '待确认',
  WAIT_DELIVER: '待发货',
  PROCESSING: '发货中',
  RECEIVED: '已收货',
  COMPLETED: '已完成',
  REFUSED: '已拒绝',
  CANCELLED: '已取消',
};

export type OrderStatus = keyof typeof orderStatuses;

export type Order = WithStatusHistory<OrderStatus> & {
  orderNo: string;
  orderNoView: string;
  orderName: string;
  orgName: string;
  supOrgCode: string;
  supName: string;
  projectName: string;
  time: string;
  refuseReason?: string;
  lines: Line[];
  amount: number;
  /** Undefined for urgent orders, which need no contract. */
  contract?: Contract;
};

/** Number of the first supplier's sample orders by status. */
const shares: [OrderStatus, number][] = [
  ['WAIT_CONFIRM', 6],
  ['WAIT_DELIVER', 5],
  ['PROCESSING', 4],
  ['RECEIVED', 7],
  ['COMPLETED', 13],
  ['REFUSED', 2],
];

const names = Object.keys(categories);
const getGoodsName = ({ tenderName }: Contract) => names.find(name => tenderName.includes(name));

/** Whether goods can be ordered under this contract. Both sides have to have signed it. */
const isOpen = (contract: Contract) =>
  contract.status === 'SIGNATURE_COMPLETED' && getGoodsName(contract) !== undefined;

/** Next status for steps outside the app: shipping, receiving and settling an order. */
const nextStatuses: NextStatuses<OrderStatus> = {
  WAIT_DELIVER: 'PROCESSING',
  PROCESSING: 'RECEIVED',
  RECEIVED: 'COMPLETED',
};

const ended: OrderStatus[] = ['REFUSED', 'CANCELLED'];

/** Creates the orders of a supplier, the newest first. */
export function createOrders({ user }: Account, count: number, contracts: Contract[]) {
  const { whole } = createRandom(`orders ${user.companyId}`);
  const statuses = shares.flatMap(([status, share]) => Array<OrderStatus>(share).fill(status));
  const orders: Order[] = [];

  function place(index: number, time: string, status: OrderStatus, contract?: Contract) {
    const category = (contract && getGoodsName(contract)) ?? names[index % names.length];
    const project = projects[(index * 5) % projects.length];
    const { projectName, partyAName } = contract ?? { projectName: project.name, partyAName: project.purchaser };
    const batch = 1 + orders.filter(order => contract && order.contract === contract).length;
    const lines = createOrderLines(category, index % 4 === 0 ? 13 : (index % 4) + 1, `order ${index}`);
    // This order belongs to a branch of the company. Only the branch's staff can confirm it.
    const isOfBranch = index === 3 && index < count;

    orders.unshift({
      orderNo: String(730_000_000 + index),
      orderNoView: `DD-${time.slice(0, 10).replaceAll('-', '')}${String(index + 1).padStart(3, '0')}`,
      orderName: `${projectName}${category}采购订单（第${batch}批）`,
      orgName: partyAName,
      supOrgCode: isOfBranch ? `${user.orgCode}01` : user.orgCode,
      supName: isOfBranch ? `${user.companyName}第一分公司` : user.companyName,
      projectName,
      time,
      status,
      lines,
      amount: getTotalAmount(lines),
      contract,
    });
  }

  for (let index = count - 1; index >= 0; index--) {
    const time = getDateFromToday(-index - 1, `${String(whole(9, 17)).padStart(2, '0')}:${whole(10, 59)}`);
    const possible = contracts.filter(contract => isOpen(contract) && getSignedTime(contract) < time);
    const contract = index % 6 === 5 ? undefined : possible[index % possible.length];
    place(index, time, statuses[index % statuses.length], contract);
  }

  return {
    orders,
    /** Advances the order of a contract to its next status, or places an order if there is none yet. */
    proceed(contract: Contract) {
      const [order] = getOrdersUnderContract(contract, orders);
      if (order) return advanceStatus(order, nextStatuses);
      if (!isOpen(contract)) return;
      place(orders.length, getTimeFromNow(0), 'WAIT_CONFIRM', contract);
      return orders[0].status;
    },
  };
}

export const sumOrderAmounts = (orders: Order[]) =>
  Math.round(orders.reduce((sum, { amount }) => sum + amount, 0) * 100) / 100;

/** Returns the orders under a contract, without refused and cancelled ones. */
export const getOrdersUnderContract = (contract: Contract, orders: Order[]) =>
  orders.filter(order => order.contract === contract && !ended.includes(order.status));

export const summariseOrder = ({
  time,
  status,
  amount,
  lines,
  contract,
  supName,
  refuseReason,
  reached,
  ...order
}: Order) => ({
  ...order,
  orderTime: formatToMinutes(time),
  orderTotalAmount: amount,
  orderStatus: status,
  orderStatusMessage: orderStatuses[status],
});

export function getOrderDetail(order: Order, orders: Order[], { user }: Account) {
  const { contract, projectName, lines } = order;
  const others = contract ? getOrdersUnderContract(contract, orders) : [order];
  return {
    ...summariseOrder(order),
    supName: order.supName,
    orderTime: Date.parse(order.time),
    cumulativeAmount: sumOrderAmounts(others.filter(({ time }) => time <= order.time)),
    priceTaxSepType: Number(order.orderNo) % 5 === 2 ? 'NOT_PRICE_TAX_SEP' : 'PRICE_TAX_SEP',
    contractInfo: contract
      ? {
          contractCustomNo: contract.customNo,
          contractName: contract.name,
          // Contracts signed on paper have no executed amount.
          contractExeAmount: contract.signWay === 'OFFLINE' ? undefined : sumOrderAmounts(others),
          currencyName: '人民币',
        }
      : null,
    orderReceiveInfo: {
      projectName,
      address: `${projectName}施工现场东门材料堆场`,
      receiverName: '何志远',
      receiverPhone: '13900000021',
      approachTime: Date.parse(order.time) + 7 * 86_400_000,
      remark: `进场前一天请与材料员联系，车辆限行时段为7:00至9:00。供货联系人：${user.name}。`,
    },
    // Orders with more than ten items are split into two lists, as if for two delivery addresses.
    orderListDetails:
      lines.length > 10
        ? [{ orderProductDetailList: lines.slice(0, 8) }, { orderProductDetailList: lines.slice(8) }]
        : [{ orderProductDetailList: lines }],
  };
}
