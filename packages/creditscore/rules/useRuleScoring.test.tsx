/*
 * Runs the scoring hook against a test network whose responses are sent by hand, so they can
 * arrive in any order. The hook's updates go into React state, which the checks read. Requests are
 * indexed in sending order, so each step depends on the earlier ones.
 */
import { ApplicationContext, type ApplicationValue } from '@pelloq/application';
import { createTestNetwork } from '@pelloq/http/testing';
import { act, renderHook } from '@testing-library/react';
import { useState } from 'react';
import type { RuleDetail } from '../service/ruleRecords';
import { isRuleFormComplete, type RuleFormState, useRuleScoring } from './useRuleScoring';

const ruleWith = (dynamicValue?: string) =>
  ({
    id: 7,
    attrs: [
      { attrCode: 'rate', attrType: 20, attrValueType: 20, attrAcquireType: 20, attrMandatoryFlag: 1, dynamicValue },
    ],
  }) as RuleDetail;

const scored = (value: number) => ({
  code: 200,
  data: [{ ruleSubtypeCode: 12, score: [{ tableTypeCode: 2, typeCode: 20, value }] }],
});

test('keeps only the score for the latest values', async () => {
  const { requests, wrapper: Network } = createTestNetwork();
  const { result } = renderHook(
    () => {
      const [formState, setFormState] = useState<RuleFormState>({});
      // The rule ID is ignored, because the test has only one rule.
      return { formState, ...useRuleScoring((_, next) => setFormState(next)) };
    },
    {
      wrapper: ({ children }) => (
        <ApplicationContext value={{ config: {} } as ApplicationValue}>
          <Network>{children}</Network>
        </ApplicationContext>
      ),
    },
  );
  const enter = (text: string) => act(async () => void result.current.changeRuleDetail(ruleWith(text)));
  const score = () => result.current.formState.ruleScore?.[0].score[0].value;

  await enter('8');
  await enter('80');
  await act(async () => requests[1].respond(scored(80)));
  // The answer for 8 arrives last but is dropped, because entering 80 started a newer request.
  await act(async () => requests[0].respond(scored(8)));
  expect(score()).toBe(80);
  expect(isRuleFormComplete(result.current.formState)).toBe(true);

  await enter('90');
  // The score of 80 is still in the state here; `isScoring` alone makes the form incomplete.
  expect(isRuleFormComplete(result.current.formState)).toBe(false);
  await act(async () => requests[2].respond(undefined, 500));
  expect(result.current.formState).toMatchObject({ ruleScore: undefined, warning: '得分计算失败' });

  await act(async () => result.current.formState.retry?.());
  // "-" sends no request, but still outdates the retry, so its score of 90 is ignored.
  await enter('-');
  await act(async () => requests[3].respond(scored(90)));
  expect(isRuleFormComplete(result.current.formState)).toBe(false);
  expect(score()).toBeUndefined();
});
