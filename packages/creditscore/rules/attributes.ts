import { ParamTypeEnum } from '../service/codes';
import type { RuleAttr, RuleDetail, RuleParamDto } from '../service/ruleRecords';

/** Value of `attrAcquireType` for attributes that the purchaser enters. */
const ENTERED_BY_PURCHASER = 20;

/** Values of `attrValueType` for numeric attributes. */
const numericTypes = [20, 30, 70];

const hasValue = ({ dynamicValue }: RuleAttr) => dynamicValue !== undefined && dynamicValue !== '';

export const isEnteredByPurchaser = ({ attrAcquireType }: RuleAttr) => attrAcquireType === ENTERED_BY_PURCHASER;

/** Whether the purchaser has entered at least one value. */
export const hasPurchaserInput = (attrs: RuleAttr[] = []) =>
  attrs.some(attr => isEnteredByPurchaser(attr) && hasValue(attr));

/** Whether the purchaser has only entered the minus sign of a number so far. */
const isIncompleteNumber = ({ attrType, dynamicValue }: RuleAttr) =>
  attrType !== ParamTypeEnum._text && dynamicValue === '-';

/** Whether the purchaser has entered all required values of the rule. */
export const verificationRuleAttr = (attrs: RuleAttr[] = []) =>
  attrs.every(
    attr => !isEnteredByPurchaser(attr) || (!isIncompleteNumber(attr) && (!attr.attrMandatoryFlag || hasValue(attr))),
  );

/**
 * Returns the attribute values for the score calculation. A number that was never entered is null, and one that was
 * deleted is 0.
 */
export function getScoreCalculationInput(attrs: RuleAttr[] = []) {
  return Object.fromEntries(
    attrs.map(({ attrCode, attrValueType, dynamicValue }) => [
      attrCode,
      numericTypes.includes(attrValueType) ? (dynamicValue === undefined ? null : Number(dynamicValue)) : dynamicValue,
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

/** Returns the rule's attributes, filled with the values that are stored with an assessment. */
export function ruleParamDto2ruleAttr({ attrs }: RuleDetail, stored?: RuleParamDto[]) {
  return attrs?.map(attr => {
    const storedValue = stored?.find(({ attrValueKey }) => attrValueKey === attr.attrCode);
    return storedValue ? { ...attr, dynamicValue: storedValue.attrValueInput } : attr;
  });
}

export type AttrOption = { label: string; value: string | number };

/** Parses the options of a dropdown attribute. Returns an empty list if the service has sent invalid JSON. */
export function parseAttrOptions({ attrValueScope }: RuleAttr): AttrOption[] {
  try {
    const options = JSON.parse(attrValueScope ?? '');
    return Array.isArray(options) ? options : [];
  } catch {
    return [];
  }
}

/** Returns the value of an attribute as display text. */
export function calcRuleAttrValue(attr: RuleAttr) {
  const { attrType, dynamicValue } = attr;
  if (attrType === ParamTypeEnum._pullDown) {
    return parseAttrOptions(attr).find(({ value }) => String(value) === String(dynamicValue))?.label ?? '';
  }
  const isKnownType = Object.values<number>(ParamTypeEnum).includes(attrType);
  return isKnownType ? dynamicValue : dynamicValue || '--';
}
