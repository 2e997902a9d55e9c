/*
 * Builds the labeled fields of the contract detail screen from a contract record. Texts and their
 * order are set here, so the card that draws them needs no knowledge of single fields. Groups that
 * may be absent come back as empty arrays.
 */
import { formatServerDate } from '@pelloq/look/date';
import type { ContractAttachment, ContractDetailRecord } from '../records';

export type DetailField = { title: string; value?: string };
export type AttachmentField = { title: string; attachments: ContractAttachment[] };

/** Converts a contract to the labeled fields of its detail screen, in the groups in which they are displayed. */
export function parseContractDetailsData(contract: ContractDetailRecord) {
  const { amount, changelog } = contract;
  // The amount is shown as is with its unit: 12.5 becomes "12.5万元", and anything that isn't a
  // number becomes "0万元".
  const basics: DetailField[] = [
    { title: '合同编号', value: contract.customNo },
    { title: '甲方', value: contract.partyAName },
    { title: '合同金额', value: typeof amount === 'number' ? `${amount}万元` : '0万元' },
    { title: '合同类型', value: contract.contractCategoryName },
    { title: '招标名称', value: contract.tenderName },
  ];
  // Projects without a name are dropped before joining, because `flatMap` flattens the empty array
  // away: names "A", "" and "B" give "A, B".
  const terms: DetailField[] = [
    { title: '合同开始日期', value: formatDay(contract.effectiveStartTime) },
    { title: '合同结束日期', value: formatDay(contract.effectiveEndTime) },
    { title: '合同签订日期', value: formatDay(contract.signTime) },
    { title: '所属项目', value: contract.projectList?.flatMap(({ projectName }) => projectName || []).join(', ') },
  ];
  // Groups without files are removed, so no title appears without links.
  const attachments: AttachmentField[] = [
    { title: '待签章附件', attachments: contract.pendingSignAttachmentList ?? [] },
    { title: '已签章附件', attachments: contract.signedAttachmentList ?? [] },
    { title: '解除协议附件', attachments: contract.terminatedAttachmentList ?? [] },
    { title: '其他附件', attachments: contract.otherAttachmentList ?? [] },
  ].filter(group => group.attachments.length > 0);
  // A changelog of `null` leaves out the row.
  const changes: DetailField[] = changelog === null ? [] : [{ title: '变更说明', value: changelog }];

  return { basics, terms, attachments, changes };
}

const formatDay = (moment: ContractDetailRecord['signTime']) => formatServerDate(moment, 'yyyy-MM-dd', '');
