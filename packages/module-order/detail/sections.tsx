/*
 * Lays out the contract, order and receipt parts of a loaded order as titled, collapsible groups
 * of rows. The components hold no state and only read the data passed to them. Without a contract
 * an empty view takes the section's place, whereas missing receipt information still leaves its
 * section and labels on the screen.
 */
import { formatServerDate } from '@pelloq/look/date';
import { EmptyView } from '@pelloq/ui-kit/empty';
import { CollapsibleSection } from '../look/CollapsibleSection';
import { OrderInfoRow } from '../look/OrderInfoRow';
import type { OrderDetail } from '../records';

const formatDay = (moment?: string | number) => formatServerDate(moment, 'yyyy-MM-dd', '-');

export function ContractModule({ data }: { data: OrderDetail['contractInfo'] }) {
  if (!data) return <EmptyView title="暂无数据" />;
  // The amount is compared with undefined further down, so that 0 shows as "0元" and a missing
  // amount as "-" instead of "undefined元".
  const { contractExeAmount: amount } = data;
  return (
    <CollapsibleSection title="合同信息">
      <OrderInfoRow title="合同编号" subTitle={data.contractCustomNo} />
      <OrderInfoRow title="合同名称" subTitle={data.contractName} />
      <OrderInfoRow title="合同执行总金额" subTitle={amount === undefined ? '-' : `${amount}元`} />
      <OrderInfoRow title="币种" subTitle={data.currencyName} />
    </CollapsibleSection>
  );
}

export const OrderModule = ({ data }: { data: OrderDetail }) => (
  <CollapsibleSection title="订单信息">
    <OrderInfoRow title="订单编号" subTitle={data.orderNoView} />
    <OrderInfoRow title="订单名称" subTitle={data.orderName} />
    <OrderInfoRow title="下单时间" subTitle={formatDay(data.orderTime)} />
    <OrderInfoRow title="供应商" subTitle={data.supName} />
  </CollapsibleSection>
);

/**
 * The default object lets the rows read their fields as undefined when the order has no receipt
 * information.
 */
export const ReceiveModule = ({ data = {} }: { data: OrderDetail['orderReceiveInfo'] }) => (
  <CollapsibleSection title="收货信息">
    <OrderInfoRow title="收货项目" subTitle={data.projectName} />
    <OrderInfoRow title="收货地址" subTitle={data.address} />
    <OrderInfoRow title="收货人" subTitle={data.receiverName} />
    <OrderInfoRow title="联系方式" subTitle={data.receiverPhone} />
    <OrderInfoRow title="进场日期" subTitle={formatDay(data.approachTime)} />
    <OrderInfoRow title="备注" subTitle={data.remark} />
  </CollapsibleSection>
);
