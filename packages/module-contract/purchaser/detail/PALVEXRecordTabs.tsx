/*
 * Holds the tabs that are plain lists of titles and values: tender, framework agreement and custom
 * fields. The first two pick a table of labels by `isV1` and turn it into rows with `getRows`. The
 * custom fields bring their own titles, so they need no table.
 */
import type { PurchaserFramework, PurchaserTender } from '../records';
import { DetailRenderer } from './DetailRenderer';
import { usePALVEXContractContext } from './PALVEXDetailsContext';
import { getValue } from './values';

type Labels<Part> = [title: string, field: keyof Part & string][];

/**
 * Keeps a row for each label even if the record or the field is missing, with '--' as its value.
 */
const getRows = <Part extends object>(labels: Labels<Part>, record?: Part) =>
  labels.map(([title, field]) => ({ title, value: getValue(record, field) }));

const tenderLabels: Record<'V1' | 'V2', Labels<PurchaserTender>> = {
  V1: [
    ['所属组织', 'tenderOrgName'],
    ['招标任务', 'tenderName'],
    ['中标供应商', 'tenderSupplierName'],
  ],
  V2: [
    ['招标名称', 'tenderName'],
    ['中标供应商', 'tenderSupplierName'],
    ['招标组织', 'tenderOrgName'],
    ['招标分类', 'tenderCategoryName'],
  ],
};

export function PALVEXTenderInfoTab() {
  const { isV1, purchaserAppTenderVO: tender } = usePALVEXContractContext();
  return <DetailRenderer data={getRows(tenderLabels[isV1 ? 'V1' : 'V2'], tender)} />;
}

const frameworkLabels: Labels<PurchaserFramework> = [
  ['框架协议名称', 'frameworkName'],
  ['协议乙方', 'frameworkPartyBName'],
  ['协议甲方组织', 'frameworkPartyAName'],
];

export function PALVEXFrameworkTab() {
  const { isV1, purchaserAppFrameworkVO: framework } = usePALVEXContractContext();
  // The origin rows follow the three fixed ones. A framework with `firstCategoryName` has 3 + 1 =
  // 4 rows, and one without it has 3 + 3 = 6.
  const labels = isV1 ? oldFrameworkLabels : [...frameworkLabels, ...getOriginLabels(framework)];
  return <DetailRenderer data={getRows(labels, framework)} />;
}

const oldFrameworkLabels: Labels<PurchaserFramework> = [
  ['所属组织', 'tenderOrgName'],
  ['框架协议', 'frameworkName'],
  ['招标任务', 'tenderName'],
];

/** A framework agreement either covers a category of goods or results from a tender. */
const getOriginLabels = (framework?: PurchaserFramework): Labels<PurchaserFramework> =>
  framework?.firstCategoryName
    ? [['品类', 'firstCategoryName']]
    : [
        ['招标分类', 'tenderCategoryName'],
        ['招标名称', 'tenderName'],
        ['招标组织', 'tenderOrgName'],
      ];

/**
 * The keys of the object are the titles. Their order is that of `Object.keys`: integer-like keys
 * first in ascending order, then the others as they were inserted.
 */
export function PALVEXCustomFieldTab() {
  const values = usePALVEXContractContext().customField?.customFieldValues ?? {};
  return (
    <DetailRenderer
      titleWidth={45}
      data={Object.keys(values).map(title => ({ title, value: getValue(values, title) }))}
    />
  );
}
