/*
 * Turns a contract into the detail response that a purchaser sees, together with its attachments
 * and the list of statuses. getContractDetail joins the parts built by the describe functions
 * below it: basics, terms, documents and disclosure. What is included depends on the contract's
 * status, its password and whether this account has confirmed the disclosure. Order totals and
 * file addresses are handed in by the caller, so nothing here reads orders or the request.
 */
import type { Account } from '../../accounts';
import { formatToSeconds, getDateFromToday } from '../../dates';
import { projects, suppliers } from '../../samples/companies';
import { getRegionName } from '../../samples/regions';
import { type Contract, contractStatuses, getContractDates } from '../contracts/data';

/**
 * Receives a path that starts with a slash, such as /documents/contract.pdf, and returns the
 * address that goes into the response.
 */
export type GetFileUrl = (path: string) => string;

/** Ordered and settled amount under a contract, in units of 10,000 yuan. */
export type ExecutedAmounts = { ordered: number; settled: number };

export function getContractDetail(
  contract: Contract,
  executed: ExecutedAmounts,
  account: Account,
  getFileUrl: GetFileUrl,
) {
  // A password keeps the attachment lists out of the response, while the other terms are still
  // sent along with passwordRequired. getAttachments is exported, so the lists can also be built
  // apart from the detail. The prompt to confirm a disclosure depends on the login: it shows until
  // that login has an entry in confirmedAt.
  const { source, isFramework, disclosure, status, password } = contract;
  // Contracts in preparation only have basic data.
  if (status === 'PREPARATION')
    return { contractSource: source, purchaserAppContractBasicVO: describeBasics(contract) };
  return {
    contractSource: source,
    passwordRequired: password !== undefined,
    showConfirmPresentation: disclosure !== undefined && !disclosure.confirmedAt[account.loginName],
    purchaserAppTenderVO: {
      tenderOrgName: contract.partyAName,
      tenderName: contract.tenderName,
      tenderSupplierName: contract.partyBName,
      tenderCategoryName: contract.contractCategoryName,
    },
    purchaserAppFrameworkVO: isFramework
      ? {
          tenderOrgName: contract.partyAName,
          frameworkName: '2026年度主要建筑材料集中采购框架协议',
          tenderName: contract.tenderName,
          frameworkPartyBName: contract.partyBName,
          frameworkPartyAName: contract.partyAName,
          firstCategoryName: contract.sysNo % 2 ? '钢材' : undefined,
          tenderCategoryName: contract.contractCategoryName,
        }
      : undefined,
    purchaserAppContractBasicVO: {
      ...describeBasics(contract),
      ...describeTerms(contract, executed, account.user),
      ...describeDocuments(contract),
      ...(password ? {} : getAttachments(contract, getFileUrl)),
    },
    purchaserAppPresentationVO: disclosure && describeDisclosure(contract, account, getFileUrl),
    customField:
      contract.sysNo % 3 === 0
        ? {
            customFieldValues: {
              是否甲供: '否',
              结算周期: '按月结算',
              现场联系人: '赵建国 13900000021',
              备用金比例: 0,
              质保期: null,
            },
          }
        : undefined,
  };
}

/**
 * The only contract data sent for a contract in preparation, so it must not rely on anything that
 * is settled later. Framework agreements show that as their type instead of their category.
 */
const describeBasics = ({
  sysNo,
  name,
  status,
  isFramework,
  contractCategoryName,
  customNo,
  partyAName,
}: Contract) => ({
  sysNo,
  name,
  status,
  contractTypeName: isFramework ? '框架协议' : contractCategoryName,
  customNo,
  signOrgName: partyAName,
  partyAName,
});

/**
 * Matches by company name. If the supplier is not in the samples, the contact's name and phone are
 * undefined and drop out of the JSON.
 */
const findContact = ({ partyBName }: Contract) => suppliers.find(({ name }) => name === partyBName)?.contact;
/**
 * Multiplying by the whole percentage and dividing by 100 after rounding leaves two decimals: 10%
 * of 1234.56 is 12345.6, rounded to 12346, giving 123.46. A contract without an amount gives 0.
 */
const getPartialAmount = ({ amount = 0 }: Contract, percent: number) => Math.round(amount * percent) / 100;

/**
 * Mixes contract data with fixed sample terms. The ordered and settled totals arrive in units of
 * 10,000 yuan and are passed on unchanged; the ordered total also serves as the executed amount.
 * The given account's user appears as both creator and party A's manager. The two payments of 60%
 * and 40% add up to the contract amount, apart from rounding.
 */
const describeTerms = (contract: Contract, { ordered, settled }: ExecutedAmounts, user: Account['user']) => ({
  orgNames: [contract.partyAName, 'Merridan钢结构有限公司'],
  projectList: [{ projectName: contract.projectName }],
  areaList: [{ areaName: getRegionName(projects.find(({ name }) => name === contract.projectName)?.city ?? '') }],
  currency: '人民币',
  amount: contract.amount,
  advancePaymentAmount: getPartialAmount(contract, 10),
  advancePaymentPercent: 10,
  paymentProportion: 80,
  paymentMethod: '银行转账',
  paymentTypeAndMemo: '货到验收合格后30日内支付80%，结算后付至97%',
  ...getContractDates(contract),
  createTime: formatToSeconds(contract.askedAt),
  createName: user.name,
  partyAManager: user.name,
  partyAPhone: user.mobile,
  partyBName: contract.partyBName,
  partyBContact: findContact(contract)?.name,
  partyBPhone: findContact(contract)?.phone,
  orderAmount: ordered,
  settlementAmount: settled,
  executedAmount: ordered,
  bizType: '工程采购',
  settlementAfterInspection: true,
  remark: '',
  presentationStatus: contract.disclosure ? '交底中' : undefined,
  bondPeriodList: [
    {
      bondType: '预付款',
      bondPeriod: '合同签订后7日内',
      bondTerm: '收到等额保函',
      bondPercent: '10%',
      bondAmount: getPartialAmount(contract, 10),
    },
    { bondType: '进度款', bondPeriod: '每月25日', bondTerm: '验收合格', bondPercent: '70%', remark: '扣除质保金' },
  ],
  paymentList: [
    { paymentType: '银行转账', paymentPercent: 60, paymentAmount: getPartialAmount(contract, 60) },
    { paymentType: '供应链票据', paymentPercent: 40, paymentAmount: getPartialAmount(contract, 40) },
  ],
});

/**
 * The headings for the three groups of attachments differ by the system the contract comes from.
 * getAttachments does not look at the source and fills the lists for both sets of headings.
 */
const describeDocuments = ({ source, signWay, changelog }: Contract) => ({
  signWay,
  changelog,
  displayAttachmentsTypeName:
    source === 'CENTRALIZED_PURCHASING_V1'
      ? ['采购商合同附件', '供应商合同附件', '盖章合同附件']
      : ['待签章合同附件', '其他说明附件', '已签章合同附件'],
});

export function getAttachments({ customNo, status }: Contract, getFileUrl: GetFileUrl) {
  const contract = { fileName: `${customNo}采购合同.pdf`, ossUrl: getFileUrl('/documents/contract.pdf') };
  // Same file as the unsigned contract; only the name shown differs.
  const sealed = { ...contract, fileName: `${customNo}采购合同（双方盖章）.pdf` };
  const prices = { fileName: '供货清单及单价明细.xlsx', ossUrl: getFileUrl('/documents/prices.xlsx') };
  // Signing moves the contract from the pending list to the stamped and signed lists, so it is
  // never pending and signed at once.
  const isSigned = status === 'SIGNATURE_COMPLETED' || status === 'ARCHIVED';
  return {
    frameworkAttachmentList: [],
    purchaserAttachmentList: [contract, prices],
    supplierAttachmentList: [contract],
    stampAttachmentList: isSigned ? [sealed] : [],
    pendingSignAttachmentList: isSigned ? [] : [contract],
    otherAttachmentList: [prices],
    signedAttachmentList: isSigned ? [sealed] : [],
    terminatedAttachmentList: [],
  };
}

function describeDisclosure({ disclosure, source }: Contract, { loginName, user }: Account, getFileUrl: GetFileUrl) {
  if (!disclosure) return undefined;
  // Confirmations are kept per login, so two accounts can see different states of the same
  // disclosure.
  const confirmedAt = disclosure.confirmedAt[loginName];
  // A fixed colleague who has always confirmed, so the list shows a finished entry next to the
  // reader's own.
  const listener = {
    presentedUserAccount: 'zhaojg',
    presentedUserName: '赵建国',
    presentedUserPosition: '项目材料员',
    presentedUserOrganization: user.companyName,
    confirmationTime: formatToSeconds(getDateFromToday(-2, '11:05')),
    confirmationStatus: 'CONFIRMED',
  };
  // Stands for the given account. Until it confirms, the time stays undefined and the status is
  // UNCONFIRMED.
  const reader = {
    presentedUserAccount: loginName,
    presentedUserName: user.name,
    presentedUserPosition: user.position,
    presentedUserOrganization: user.companyName,
    confirmationTime: confirmedAt && formatToSeconds(confirmedAt),
    confirmationStatus: confirmedAt ? 'CONFIRMED' : 'UNCONFIRMED',
  };
  const text = '重点条款：货到现场三日内验收；不合格品两日内更换；逾期交货按日千分之一支付违约金。';
  // For V1 contracts info is HTML, for others plain text, so whoever displays it has to handle
  // both.
  return {
    presentationId: disclosure.id,
    createTime: formatToSeconds(getDateFromToday(-3, '09:30')),
    type: disclosure.type,
    info: source === 'CENTRALIZED_PURCHASING_V1' ? page(text) : text,
    attachmentList: [{ fileName: '合同交底书.pdf', ossUrl: getFileUrl('/documents/contract.pdf') }],
    presentedUserList: [listener, reader],
  };
}

/**
 * Inserts the text into the markup as it is, so a < in it would be read as a tag.
 */
const page = (text: string) => `<h3>合同交底</h3><p>${text}</p>
  <table><tr><th>条款</th><th>内容</th></tr><tr><td>付款</td><td>验收后30日内支付80%</td></tr>
  <tr><td>质保</td><td>三年，质量保证金3%</td></tr></table>`;

/**
 * Uses the purchaser's wording of each status and keeps the order in which contractStatuses
 * declares them.
 */
export const statusList = Object.entries(contractStatuses).map(([statusValue, { purchaser }]) => ({
  statusName: purchaser,
  statusValue,
}));
