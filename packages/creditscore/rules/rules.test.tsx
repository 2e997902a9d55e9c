/*
 * Tests the path of a rule from its attributes to the submitted score. The table covers the pure
 * score functions, the second test runs the engine hook against a fake network that is answered by
 * hand, and the last one operates the rendered attribute list with a fake clock.
 */
import { ApplicationContext, type ApplicationValue } from '@pelloq/application';
import { createTestNetwork } from '@pelloq/http/testing';
import { act, fireEvent, render, renderHook, screen } from '@testing-library/react';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import type { AssessDetail } from '../service/assessments';
import type { RuleDetail, RuleScore } from '../service/ruleRecords';
import { verificationRuleAttr } from './attributes';
import { RuleAttrInputList } from './RuleAttrInputList';
import {
  calcRuleScoreInputValue,
  ruleSocre2submitCreditResultVo,
  updateRuleScore,
  verificationRuleSocre,
} from './score';
import { useRuleEngine } from './useRuleEngine';

const WARNING = 22;
/**
 * The warning entry comes first and its item looks just like a fixed score of 1. A lookup that
 * ignored `ruleSubtypeCode` would therefore return 1 instead of the score under test.
 */
const createScores = (typeCode: number, value: string | number): RuleScore[] => [
  { ruleSubtypeCode: WARNING, score: [{ tableTypeCode: 2, typeCode: 20, value: 1 }] },
  { ruleSubtypeCode: 12, score: [{ tableTypeCode: 2, typeCode, value }] },
];

// Columns: description, calculated scores, the user's input if there is any, and the score to
// submit, or false if the score is invalid.
test.each([
  ['computed', createScores(10, 88.5), undefined, 88.5],
  ['fixed', createScores(20, 60), undefined, 60],
  ['not chosen yet', createScores(30, '60,80'), undefined, false],
  ['chosen', createScores(30, '60,80'), '80', '80'],
  ['at the upper bound', createScores(40, '100至60'), '100', '100'],
  ['at the lower bound', createScores(40, '60至100'), '60', '60'],
  ['above both', createScores(40, '60至100'), '100.5', false],
  ['below zero, within the bounds', createScores(40, '-5至-30'), '-12', '-12'],
  ['no number', createScores(40, '60至100'), '八十', false],
  ['of warnings only', createScores(20, 60).slice(0, 1), undefined, false],
])('validates a score that is %s', (_, scores, typed, submitted) => {
  const entered = typed === undefined ? scores : updateRuleScore(scores, typed);
  // Scores that the rule determines stay numbers, such as 88.5, while selected or entered ones
  // stay strings, such as '80'.
  expect(verificationRuleSocre(entered) && calcRuleScoreInputValue(entered)).toBe(submitted);
});

test('recalculates the score of a stored assessment and keeps the selected score', async () => {
  const { requests, wrapper: Network } = createTestNetwork();
  const { result } = renderHook(useRuleEngine, {
    wrapper: ({ children }) => (
      <ApplicationContext value={{ config: {} } as ApplicationValue}>
        <Network>{children}</Network>
      </ApplicationContext>
    ),
  });
  const attribute = (attrCode: string, attrValueType: number) => ({ attrCode, attrValueType, attrAcquireType: 20 });
  // Value types 70 and 20 are numeric and 10 is not, which decides how a missing value is sent.
  const rule = { id: 7, attrs: [attribute('rate', 70), attribute('batches', 20), attribute('remark', 10)] };
  // Only `rate` has a stored value, so `batches` and `remark` come back without one.
  const stored = { ruleId: 7, score: 70, ruleParamDtos: [{ ruleId: 7, attrValueKey: 'rate', attrValueInput: '82.5' }] };

  const restoring = result.current.assessDetail2RuleDetailAndRuleScore(stored as AssessDetail);
  // Lets the hook send its first request, which loads the rule. The score is requested only after
  // that response, so the order of these steps matters.
  await act(async () => {});
  await act(async () => requests[0].respond({ code: 200, data: rule }));
  // The stored text '82.5' is sent as a number. `batches` was never entered, so it is null and not
  // 0.
  expect(requests[1]).toMatchObject({ url: '/rule/v1/calculateRule?ruleId=7', body: { rate: 82.5, batches: null } });
  expect(requests[1].body).not.toHaveProperty('remark');

  const behaviour = { tableTypeCode: 3, value: '101', ruleComment: '延期' };
  // The new options still include 70, so the stored choice can be restored.
  const [warning, judgement] = createScores(30, '60,70');
  await act(async () =>
    requests[1].respond({ code: 200, data: [warning, { ...judgement, score: [...judgement.score, behaviour] }] }),
  );
  const { ruleDetail, ruleScore } = await restoring;
  expect(calcRuleScoreInputValue(ruleScore)).toBe('70');
  expect(ruleSocre2submitCreditResultVo(ruleScore)).toEqual([{ creditType: 101, ruleComment: '延期' }]);
  // With all attributes mandatory, the empty `batches` and `remark` make the form incomplete. If
  // the attributes had been lost, the result would be true, because an empty list counts as
  // complete.
  expect(verificationRuleAttr(ruleDetail.attrs?.map(attr => ({ ...attr, attrMandatoryFlag: true })))).toBe(false);
});

test('opens a date picker on the current day, even if the form was rendered the day before', () => {
  jest.useFakeTimers({ now: new Date(2027, 0, 31, 23, 50) });
  const attr = { attrCode: 'day', attrName: '抽检日期', attrType: 40, attrAcquireType: 20 };
  const change = jest.fn();
  render(
    <SafeAreaInsetsContext value={{ top: 0, bottom: 0, left: 0, right: 0 }}>
      <RuleAttrInputList ruleDetail={{ id: 7, attrs: [attr] } as RuleDetail} onChangeRuleDetail={change} />
    </SafeAreaInsetsContext>,
  );
  // Passes midnight after rendering but before the picker opens. A default day computed during
  // rendering would give January 31.
  jest.setSystemTime(new Date(2027, 1, 1, 0, 10));
  fireEvent.click(screen.getByRole('button', { name: '抽检日期 请选择' }));
  act(() => jest.advanceTimersByTime(1000));
  fireEvent.click(screen.getByText('确定'));
  expect(change.mock.lastCall).toMatchObject([{ attrs: [{ dynamicValue: '2027-02-01' }] }]);
  jest.useRealTimers();
});
