import { ParamTypeEnum } from '../service/codes';
import type { RuleAttr, RuleDetail, RuleParamDto } from '../service/ruleRecords';

/** `attrAcquireType` of what the purchaser enters. */
const ENTERED = 20;

/** `attrValueType` of what the engine takes as a number. */
const numeric = [20, 30, 70];

const hasValue = ({ dynamicValue }: RuleAttr) => dynamicValue !== undefined && dynamicValue !== '';

export const isEntered = ({ attrAcquireType }: RuleAttr) => attrAcquireType === ENTERED;

/** Whether anything has been entered. */
export const isFilledIn = (attrs: RuleAttr[] = []) => attrs.some(attr => isEntered(attr) && hasValue(attr));

/** A number of which only the sign has been typed. */
const isBegun = ({ attrType, dynamicValue }: RuleAttr) => attrType !== ParamTypeEnum._text && dynamicValue === '-';

/** Whether everything that the rule requires has been entered. */
export const verificationRuleAttr = (attrs: RuleAttr[] = []) =>
  attrs.every(attr => !isEntered(attr) || (!isBegun(attr) && (!attr.attrMandatoryFlag || hasValue(attr))));

/** What the engine calculates with: a number that was never entered is null, one that was deleted is 0. */
export function engineInput(attrs: RuleAttr[] = []) {
  return Object.fromEntries(
    attrs.map(({ attrCode, attrValueType, dynamicValue }) => [
      attrCode,
      numeric.includes(attrValueType) ? (dynamicValue === undefined ? null : Number(dynamicValue)) : dynamicValue,
    ]),
  );
}

export const ruleAttr2ruleParamDto = (attrs?: RuleAttr[]) =>
  attrs?.filter(hasValue).map(
    ({ ruleId, attrCode, dynamicValue = '' }): RuleParamDto => ({
      ruleId,
      attrValueKey: attrCode,
      attrValueInput: dynamicValue,
    }),
  );

/** The rule's attributes with the values that an assessment has kept. */
export function ruleParamDto2ruleAttr({ attrs }: RuleDetail, stored?: RuleParamDto[]) {
  return attrs?.map(attr => {
    const kept = stored?.find(({ attrValueKey }) => attrValueKey === attr.attrCode);
    return kept ? { ...attr, dynamicValue: kept.attrValueInput } : attr;
  });
}

export type AttrOption = { label: string; value: string | number };

/** What a pull-down offers; nothing when the service wrote it in a way that can't be read. */
export function optionsOf({ attrValueScope }: RuleAttr): AttrOption[] {
  try {
    const options = JSON.parse(attrValueScope ?? '');
    return Array.isArray(options) ? options : [];
  } catch {
    return [];
  }
}

/** The value as users read it. */
export function calcRuleAttrValue(attr: RuleAttr) {
  const { attrType, dynamicValue } = attr;
  if (attrType === ParamTypeEnum._pullDown) {
    return optionsOf(attr).find(({ value }) => String(value) === String(dynamicValue))?.label ?? '';
  }
  const isKnownType = Object.values<number>(ParamTypeEnum).includes(attrType);
  return isKnownType ? dynamicValue : dynamicValue || '--';
}
