import { EventEmitter } from '../EventEmitter';
import { compileCode, createGlobals } from '../page-code';
import type { RuntimeUtils } from '../runtime/CodeConstructor';
import { isRecord } from '../schema/records';
import { CodeValueType, FormItemType, type ValidateRule } from '../schema/types';
import { checkFuncs, type Rule, type RuleSet } from './rules';

export const EventName = {
  /** Asks form items to check themselves: those of a list of node ids, or all. */
  FORM_ITEM_CHECK: 'formItemCheck',
} as const;

export type CheckResult = { isPass: boolean; tips?: string };

export class RuleCheckerCon extends EventEmitter {
  rulesMap = new Map<string, RuleSet>();
  /** False once an item has failed since the last check of the whole form began. */
  fetchAllResult = true;

  constructor() {
    super();
    this.initMap(checkFuncs);
  }

  initMap(table: Partial<Record<string, RuleSet>>) {
    for (const [type, rules] of Object.entries(table)) if (rules) this.rulesMap.set(type, rules);
  }

  /** The rules that a page's designer can choose from. */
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
      // A number is typed as a text, and designers limit its length too.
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

/** For hosts that need no checker for each page. */
export const ruleChecker = new RuleCheckerCon();

function runCustomRule(
  text: string,
  value: unknown,
  param: unknown,
  util?: Pick<RuntimeUtils, 'runCode'>,
): CheckResult {
  if (!util) {
    const page = createGlobals();
    try {
      return { isPass: Boolean(compileCode('function', text, page)(undefined, value, param)) };
    } finally {
      // Nobody else would stop what the rule has left running.
      page.stop();
    }
  }

  const answer = util.runCode({ type: CodeValueType.Function, value: text }, undefined, undefined, value);
  if (answer === undefined || answer === null) throw new Error('The rule has no answer');
  // The runtime gives back the text of a function that can't run.
  if (answer === text) return { isPass: false };
  return isRecord(answer) && Object.keys(answer).length
    ? { isPass: Boolean(answer.isPass), tips: answer.tips as string | undefined }
    : { isPass: Boolean(answer) };
}
