import {
  type CheckResult,
  EventName,
  type FormItemType,
  type RuleCheckerCon,
  type SchemaNode,
} from '@pelloq/low-code-core';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { type ElementStatus, toDisplayText } from '../element';

type CheckedItem = {
  ruler?: RuleCheckerCon;
  value: unknown;
  /** Name of the form item in error messages. */
  label?: unknown;
  formItemType: FormItemType;
  nodeData?: SchemaNode;
  status?: ElementStatus;
  needCheck: boolean;
};

/** Validates a form item whenever its value changes, and when the whole form is validated. */
export function useChecker({ ruler, value, label, formItemType, nodeData, status = 'normal', needCheck }: CheckedItem) {
  const [result, setResult] = useState<CheckResult>({ isPass: true });
  // Starts as an empty string, so that an empty field isn't validated before the user has typed something.
  const checkedValue = useRef<unknown>('');
  const rules = nodeData?.props?.validate;

  const check = useEffectEvent((ids?: unknown) => {
    if (Array.isArray(ids) && !ids.includes(nodeData?.id)) return;
    if (!ruler || !needCheck || status !== 'normal') return;
    const { isPass, tips } = ruler.doCheck(formItemType, rules, value);
    const name = toDisplayText(label) || '当前项';
    // biome-ignore lint/suspicious/noTemplateCurlyInString: placeholder in the messages of the rules
    setResult({ isPass, tips: toDisplayText(tips).replace('${name}', () => name) });
  });

  // biome-ignore lint/correctness/useExhaustiveDependencies: the value has to be validated again when the rules change
  useEffect(() => {
    if ((value ?? '') === checkedValue.current) return;
    checkedValue.current = value ?? '';
    check();
  }, [value, rules]);

  useEffect(() => {
    const listener = (ids?: unknown) => check(ids);
    ruler?.on(EventName.FORM_ITEM_CHECK, listener);
    return () => ruler?.off(EventName.FORM_ITEM_CHECK, listener);
  }, [ruler]);

  return result;
}
