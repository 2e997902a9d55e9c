import { FormItemType } from '../schema/types';

export const RuleParamType = { Number: 'number', String: 'string' } as const;

export type Rule = {
  name: string;
  paramMsg?: string;
  paramType?: (typeof RuleParamType)[keyof typeof RuleParamType];
  /** Default error message. "${name}" is replaced with the form item's label. */
  defaultTips: string;
  checkFun?: (value: unknown, param?: number) => boolean;
  /** Source code that the page designer shows as a template for a custom rule. */
  fucTemple?: string;
};

/** Validation rules of an element by name. A rule that is undefined isn't offered in the page designer. */
export type RuleSet = Record<string, Rule | undefined>;

const isEmpty = (value: unknown) => value === undefined || value === null || value === '';
const lengthOf = (value: unknown) => (value as { length?: number } | null | undefined)?.length ?? 0;

const required = (checkFun: (value: unknown) => boolean): Rule => ({
  name: '必填',
  // biome-ignore lint/suspicious/noTemplateCurlyInString: filled in by the form item
  defaultTips: '${name}是必填的',
  checkFun,
});

const limit = (name: string, complaint: string, passes: (value: unknown, param: number) => boolean): Rule => ({
  name,
  paramMsg: name,
  paramType: RuleParamType.Number,
  defaultTips: `\${name}${complaint}`,
  checkFun: (value, param) => isEmpty(param) || passes(value, Number(param)),
});

const text: RuleSet = {
  maxLength: limit('最大长度', '不满足最大长度限制', (value, most) => lengthOf(value) <= most),
  minLength: limit('最小长度', '不满足最小长度限制', (value, least) => lengthOf(value) >= least),
};

export const checkFuncs: Partial<Record<FormItemType, RuleSet>> = {
  [FormItemType.Common]: {
    notNull: required(value => !isEmpty(value) && !(Array.isArray(value) && !value.length)),
    customFunc: {
      name: '自定义函数',
      // biome-ignore lint/suspicious/noTemplateCurlyInString: filled in by the form item
      defaultTips: '${name}不满足自定义规则',
      fucTemple: 'function validateRule(value) {\n  return true;\n}',
    },
  },
  [FormItemType.Input]: text,
  [FormItemType.InputNumber]: {
    maxValue: limit('最大值', '不能超过最大值', (value, most) => isEmpty(value) || Number(value) <= most),
    minValue: limit('最小值', '不能小于最小值', (value, least) => isEmpty(value) || Number(value) >= least),
  },
  [FormItemType.DateRangePicker]: {
    notNull: required(value => Array.isArray(value) && Boolean(value[0]) && Boolean(value[1])),
  },
  // An empty rich-text editor has the value "<p><br></p>".
  [FormItemType.Editor]: { notNull: required(value => Boolean(value) && value !== '<p><br></p>') },
  [FormItemType.Detail]: { notNull: undefined },
  [FormItemType.TextArea]: text,
};
