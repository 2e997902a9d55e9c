import { EventEmitter } from '../EventEmitter';
import { compilePageCode, createPageGlobals } from '../page-code';
import type { RuntimeUtils } from '../runtime/CodeConstructor';
import { isRecord } from '../schema/records';
import { CodeValueType, FormItemType, type ValidateRule } from '../schema/types';
import { checkFuncs, type Rule, type RuleSet } from './rules';

export const EventName = {
  /** Makes form items validate themselves. Emitted with a list of node ids, or undefined for all items. */
  FORM_ITEM_CHECK: 'formItemCheck',
} as const;

export type CheckResult = { isPass: boolean; tips?: string };

export class RuleCheckerCon extends EventEmitter {
  rulesMap = new Map<string, RuleSet>();
  /** Result of the current form check: false as soon as one item fails. */
  fetchAllResult = true;

  constructor() {
    super();
    this.initMap(checkFuncs);
  }

  initMap(table: Partial<Record<string, RuleSet>>) {
    for (const [type, rules] of Object.entries(table)) if (rules) this.rulesMap.set(type, rules);
  }

  /** Returns the rules that the page designer offers for an item type. */
  getFuncList(type: string) {
    const all = { ...this.rulesMap.get(FormItemType.Common), ...this.rulesMap.get(type) };
    return Object.entries(all).flatMap(([key, rule]) => (rule ? [{ type: key, funcTemple: rule.fucTemple }] : []));
  }

  getRuleInfo(type: string, key: string): Rule | undefined {
    return this.rulesMap.get(type)?.[key] ?? this.rulesMap.get(FormItemType.Common)?.[key];
  }

  fetchAllCheck(ids?: string[]) {
    this.fetchAllResult = true;
    this.emit(EventName.FORM_ITEM_CHECK, ids);
    return this.fetchAllResult;
  }

  isRequire(rules?: ValidateRule[]) {
    return Boolean(rules?.some(({ type, isChecked }) => type === 'notNull' && isChecked === true));
  }

  doCheck(
    type: string,
    rules: ValidateRule[] | undefined,
    value: unknown,
    notCheck?: boolean,
    util?: Pick<RuntimeUtils, 'runCode'>,
  ): CheckResult {
    if (notCheck) return { isPass: true };
    for (const entry of rules ?? []) {
      if (!entry.isChecked) continue;
      let rule = this.getRuleInfo(type, entry.type);
      // Number inputs also support the rules of text inputs, such as a maximum length.
      if (type === FormItemType.InputNumber) rule ??= this.getRuleInfo(FormItemType.Input, entry.type);
      let result: CheckResult;
      try {
        result = entry.func
          ? runCustomRule(entry.func, value, entry.param, util)
          : { isPass: rule?.checkFun?.(value, entry.param) ?? true };
      } catch {
        return this.fail('自定义函数解析错误');
      }
      if (!result.isPass) return this.fail(result.tips || entry.tips || rule?.defaultTips);
    }
    return { isPass: true };
  }

  private fail(tips?: string): CheckResult {
    this.fetchAllResult = false;
    return { isPass: false, tips };
  }
}

/** Default form validator, for callers that don't need a separate one for each page. */
export const ruleChecker = new RuleCheckerCon();

function runCustomRule(
  text: string,
  value: unknown,
  param: unknown,
  util?: Pick<RuntimeUtils, 'runCode'>,
): CheckResult {
  if (!util) {
    const page = createPageGlobals();
    try {
      return { isPass: Boolean(compilePageCode('function', text, page)(undefined, value, param)) };
    } finally {
      // Stops timers that the rule's code may have started.
      page.stop();
    }
  }

  const answer = util.runCode({ type: CodeValueType.Function, value: text }, undefined, undefined, value);
  if (answer === undefined || answer === null) throw new Error('The rule has no answer');
  // If the rule's code fails, `runCode` returns the source of the rule.
  if (answer === text) return { isPass: false };
  return isRecord(answer) && Object.keys(answer).length
    ? { isPass: Boolean(answer.isPass), tips: answer.tips as string | undefined }
    : { isPass: Boolean(answer) };
}
