/*
 * Runs sample nodes through the three rules behind a step's look: status tag, action and timeline
 * marker. Each row is checked first for a supplier who can participate, and then action and marker
 * are checked again for one who can't.
 */
import type { TenderNode } from '../records';
import { getStepMarker, getStepStatusTag, getTenderStepAction } from './nodeRules';

/**
 * A negative buffer means that the deadline had already passed when the response was created.
 */
const late = { deadLineStampBuffer: -1 };
/**
 * Used by the result rows: while a change is unread, they expect a button and no tag, and once it
 * is read, the reverse.
 */
const unread = { changeInfo: [{ isRead: false }] };
const read = { changeInfo: [{ isRead: true }] };

// The columns are description, node fields, tag title, action and whether the marker is a ring.
// Undefined means that no tag or action is shown.
test.each<[string, Partial<TenderNode>, string | undefined, string | undefined, boolean]>([
  ['an announcement to acknowledge', { nodeCode: 10, success: false }, undefined, 'sign 请签收', false],
  ['a tender file past its deadline', { nodeCode: 80, success: false, ...late }, undefined, 'sign 请签收 off', false],
  ['an acknowledged tender file', { nodeCode: 81, success: true, ...late }, '已签收', 'open 查看文件', true],
  ['a step not reached', { nodeCode: 10, arrive: false, success: true }, undefined, undefined, false],
  ['a sign-up with files', { nodeCode: 30, success: true, hasSubmitAttachment: true }, '已报名', 'open 查看附件', true],
  ['a sign-up without files', { nodeCode: 30, success: true }, '已报名', undefined, true],
  ['a qualification under review', { nodeCode: 60, success: false, releasTimeStamp: 0 }, '审核中', undefined, false],
  ['a failed qualification', { nodeCode: 60, success: false, note: '证书过期' }, '资审不通过', 'sign 请签收', false],
  [
    'a failed qualification past its deadline',
    { nodeCode: 60, success: false, note: '证书过期', ...late },
    '资审不通过',
    'sign 请签收',
    false,
  ],
  ['a qualification without a note', { nodeCode: 60, success: true }, '资审通过', undefined, true],
  ['a qualification with tips', { nodeCode: 60, success: true, tips: '免审' }, undefined, 'tips 免审', true],
  ['no bid', { nodeCode: 100, success: false, hasSubmitAttachment: true }, undefined, undefined, false],
  ['a won tender, unread', { nodeCode: 120, success: true, ...unread }, undefined, 'open 请签收', false],
  ['a lost tender, unread', { nodeCode: 120, success: false, ...unread }, undefined, 'sign 请签收', false],
  ['a won tender', { nodeCode: 120, success: true, ...read }, '已中标', undefined, true],
  ['a lost tender', { nodeCode: 120, success: false, ...read }, '未中标', undefined, true],
])('shows the tag, action and marker of %s', (_, fields, tag, action, isRing) => {
  // Rows start from a step that is reached and released. Their own fields are spread last and
  // override this, as `releasTimeStamp: 0` does for the qualification under review.
  const node = { nodeName: '', arrive: true, releasTimeStamp: 1, ...fields } as TenderNode;
  const shown = getTenderStepAction(node, true);
  const text = shown && (shown.kind === 'tips' ? shown.text : shown.title);
  const off = shown?.kind === 'sign' && shown.disabled ? ' off' : '';

  expect(getStepStatusTag(node)?.title).toBe(tag);
  // The action is flattened to one string, so kind, wording and disabled state are compared
  // together: a disabled sign button gives 'sign 请签收 off'. Without an action, `shown &&` passes
  // undefined through.
  expect(shown && `${shown.kind} ${text}${off}`).toBe(action);
  expect(getStepMarker(node, true).isRing).toBe(isRing);
  // Without participation, the outcome must be the same for every row: no action and a grey marker
  // that isn't a ring.
  expect([getTenderStepAction(node, false), getStepMarker(node, false)]).toEqual([
    undefined,
    { isRing: false, isGrey: true },
  ]);
});
