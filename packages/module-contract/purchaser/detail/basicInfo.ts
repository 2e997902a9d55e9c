/*
 * Turns the contract's basic data into an ordered list of titles and values for the detail
 * renderer. Small helpers bind the contract and choose the right formatter, and then one of two
 * fixed lists is returned, depending on `isV1`. The order of the entries is the order on the
 * screen, and `endGroup` marks the last row of each group.
 */
import type { PurchaserContractBasics } from '../records';
import type { DetailRow } from './DetailRenderer';
import { getList, getListValue, getTimeValue, getValue } from './values';

/** Returns the rows of the basic information tab. `isV1` is true for contracts of the older purchasing system. */
export function getContractInfoRows(contract: PurchaserContractBasics, isV1: boolean): DetailRow[] {
  const value = (title: string, field: keyof PurchaserContractBasics) => ({ title, value: getValue(contract, field) });
  // Cuts off the time of day, so '2026-12-20 09:30:00' becomes '2026-12-20'.
  const date = (title: string, field: keyof PurchaserContractBasics) => ({
    title,
    value: getTimeValue(contract, field, true),
  });
  // Returns a marked copy of a row. When rows are moved, the mark has to stay on the last one of
  // its group.
  const endGroup = (row: DetailRow) => ({ ...row, endsGroup: true });
  const organizations = (title: string) => ({ title, value: getList(contract, 'orgNames') });
  // Without a list, projects and areas give an empty string, whereas organizations give '--'.
  const projects = (title: string) => ({ title, value: getListValue(contract, 'projectList', 'projectName') });
  const areas = (title: string) => ({ title, value: getListValue(contract, 'areaList', 'areaName') });

  if (isV1) {
    // Forms groups of 5, 8 and 6 rows. The creation date is the one date here that keeps its time
    // of day, which is why it doesn't use `date`.
    return [
      value('合同编号', 'customNo'),
      value('甲方', 'signOrgName'),
      organizations('使用单位'),
      projects('使用项目'),
      endGroup(areas('采购地区')),
      value('币种', 'currency'),
      value('合同总金额 (万元）', 'amount'),
      value('预付款金额 (万元）', 'advancePaymentAmount'),
      value('支付比例(%)', 'paymentProportion'),
      value('支付方式', 'paymentMethod'),
      date('合同生效日期', 'effectiveStartTime'),
      date('合同终止日期', 'effectiveEndTime'),
      endGroup(date('合同签订日期', 'signTime')),
      value('付款方式', 'paymentTypeAndMemo'),
      value('合同经办人', 'partyAManager'),
      { title: '创建日期', value: getTimeValue(contract, 'createTime') },
      value('乙方', 'partyBName'),
      value('乙方联系人', 'partyBContact'),
      value('乙方联系电话', 'partyBPhone'),
    ];
  }

  // Contracts are recognized as framework agreements by the text of their type name. A missing
  // name counts as not being one.
  const isFramework = contract.contractTypeName?.includes('框架协议');
  // Starts with groups of 2, 3, 3 and 6 rows, and the rest form the last one. Framework agreements
  // label the same `orgNames` differently and have one more row, the executed amount. Settlement
  // after inspection reads as '是' only if the field is exactly true, so a missing value reads as
  // '否'.
  return [
    value('合同编号', 'customNo'),
    endGroup(value('签署组织', 'signOrgName')),
    value('甲方 (合同组织）', 'partyAName'),
    value('甲方经办人', 'partyAManager'),
    endGroup(value('甲方联系电话', 'partyAPhone')),
    value('乙方', 'partyBName'),
    value('乙方联系人', 'partyBContact'),
    endGroup(value('乙方联系电话', 'partyBPhone')),
    value('合同金额 (含税/万元）', 'amount'),
    value('预付款比例 (%)', 'advancePaymentPercent'),
    value('预付款金额 (万元）', 'advancePaymentAmount'),
    date('合同开始日期', 'effectiveStartTime'),
    date('合同结束日期', 'effectiveEndTime'),
    endGroup(date('合同签订日期', 'signTime')),
    projects('所属项目'),
    areas('所属区域'),
    value('订单总金额', 'orderAmount'),
    value('结算总金额', 'settlementAmount'),
    value('合同业务类型', 'bizType'),
    value('币种', 'currency'),
    ...(isFramework
      ? [organizations('执行合同使用单位'), value('执行合同总金额', 'executedAmount')]
      : [organizations('订单结算使用单位')]),
    { title: '是否收验货后结算', value: contract.settlementAfterInspection === true ? '是' : '否' },
    value('备注', 'remark'),
    value('合同创建人', 'createName'),
    date('合同创建日期', 'createTime'),
    value('交底状态', 'presentationStatus'),
  ];
}
