import type { Account } from '../../accounts';
import { daysFromToday } from '../../dates';
import { createRandom } from '../../random';
import { projects } from '../../samples/cast';
import { amountOf, categories, createLines, type Line } from './goods';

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

export type Order = {
  orderNo: string;
  orderNoView: string;
  orderName: string;
  orgName: string;
  supOrgCode: string;
  supName: string;
  projectName: string;
  time: string;
  status: OrderStatus;
  refuseReason?: string;
  lines: Line[];
  amount: number;
  contract?: { contractCustomNo: string; contractName: string; contractExeAmount?: number; currencyName: string };
};

/** How many orders of each status the first supplier has. */
const shares: [OrderStatus, number][] = [
  ['WAIT_CONFIRM', 6],
  ['WAIT_DELIVER', 5],
  ['PROCESSING', 4],
  ['RECEIVED', 7],
  ['COMPLETED', 13],
  ['REFUSED', 2],
];

const names = Object.keys(categories);

/** The orders that purchasers have placed with a supplier, the newest first. */
export function createOrders({ user }: Account, count: number): Order[] {
  const { whole } = createRandom(`orders ${user.companyId}`);
  const statuses = shares.flatMap(([status, share]) => Array<OrderStatus>(share).fill(status));

  return Array.from({ length: count }, (_, index): Order => {
    const category = names[index % names.length];
    const project = projects[(index * 5) % projects.length];
    const time = daysFromToday(-index - 1, `${String(whole(9, 17)).padStart(2, '0')}:${whole(10, 59)}`);
    const number = `${time.slice(0, 10).replaceAll('-', '')}${String(index + 1).padStart(3, '0')}`;
    const lines = createLines(category, index % 4 === 0 ? 13 : (index % 4) + 1, `order ${index}`);
    const amount = amountOf(lines);
    // A branch of the company has orders of its own, which only its staff may answer.
    const isOfBranch = index === 3;

    return {
      orderNo: String(730_000_000 + index),
      orderNoView: `DD-${number}`,
      orderName: `${project.name}${category}采购订单（第${(index % 5) + 1}批）`,
      orgName: project.purchaser,
      supOrgCode: isOfBranch ? `${user.orgCode}01` : user.orgCode,
      supName: isOfBranch ? `${user.companyName}第一分公司` : user.companyName,
      projectName: project.name,
      time,
      status: statuses[index % statuses.length],
      lines,
      amount,
      contract:
        index % 6 === 5
          ? undefined
          : {
              contractCustomNo: `HT-${time.slice(0, 4)}-${1208 + index}`,
              contractName: `${project.name}${category}年度框架采购合同`,
              contractExeAmount: index % 6 === 4 ? undefined : Math.round(amount * 420) / 100,
              currencyName: '人民币',
            },
    };
  });
}

export const summarise = ({ time, status, amount, lines, contract, supName, refuseReason, ...order }: Order) => ({
  ...order,
  orderTime: time.slice(0, 16).replace('T', ' '),
  orderTotalAmount: amount,
  orderStatus: status,
  orderStatusMessage: orderStatuses[status],
});

export const detailOf = (order: Order, { user }: Account) => ({
  ...summarise(order),
  supName: order.supName,
  orderTime: Date.parse(order.time),
  cumulativeAmount: Math.round(order.amount * 260) / 100,
  priceTaxSepType: Number(order.orderNo) % 5 === 2 ? 'NOT_PRICE_TAX_SEP' : 'PRICE_TAX_SEP',
  contractInfo: order.contract ?? null,
  orderReceiveInfo: {
    projectName: order.projectName,
    address: `${order.projectName}施工现场东门材料堆场`,
    receiverName: '何志远',
    receiverPhone: '13900000021',
    approachTime: Date.parse(order.time) + 7 * 86_400_000,
    remark: `进场前一天请与材料员联系，车辆限行时段为7:00至9:00。供货联系人：${user.name}。`,
  },
  // An order for two places is carried out as two.
  orderListDetails:
    order.lines.length > 10
      ? [{ orderProductDetailList: order.lines.slice(0, 8) }, { orderProductDetailList: order.lines.slice(8) }]
      : [{ orderProductDetailList: order.lines }],
});
