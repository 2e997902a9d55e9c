/*
 * Checks `saveAndSubmitForApproval` with save functions that call `next` directly, in a callback
 * or not at all, and with submissions that fail. The delays from `later` make the order of the
 * steps observable.
 */
import type { ApprovalSubmitRequest } from '../routes';
import { type SubmitAction, saveAndSubmitForApproval } from './saveAndSubmitForApproval';

const request: ApprovalSubmitRequest = { instance: { requestType: 0 } };
const later = () => new Promise(resolve => setTimeout(resolve, 5));

/**
 * The save function that continues in a callback returns undefined rather than a promise, so its
 * result can come from `send` alone.
 */
const cases: { name: string; save: SubmitAction; sent: boolean }[] = [
  { name: 'saves and continues', save: async (body, next) => void next({ ...body, businessSysNo: '7' }), sent: true },
  { name: 'continues in a callback', save: (body, next) => void later().then(() => next(body)), sent: true },
  { name: "can't save", save: async () => {}, sent: false },
  { name: 'fails', save: () => Promise.reject(new Error('已告知用户')), sent: false },
];

test.each(cases)('handles a save function that $name', async ({ save, sent }) => {
  const send = jest.fn(async () => void (await later()));
  expect(await saveAndSubmitForApproval(save, request, send)).toBe(sent);
  expect(send).toHaveBeenCalledTimes(sent ? 1 : 0);
});

test('rejects a failed submission after the save function has been notified and has finished', async () => {
  const send = () => later().then(() => Promise.reject(new Error('该业务已在审批中')));
  const ended = jest.fn();
  const save: SubmitAction = async (body, next) => {
    const hasBegun = await next(body);
    await later();
    ended(hasBegun);
  };
  // `ended` is called 5 ms after `next` has resolved, so the check after this line holds only if
  // the rejection waited for `save`.
  await expect(saveAndSubmitForApproval(save, request, send)).rejects.toThrow('该业务已在审批中');
  expect(ended).toHaveBeenCalledWith(false);
});

test('counts a submission with a lost response as sent if the save function confirms that it arrived', async () => {
  const send = () => Promise.reject(new Error('网络错误'));
  // `next` resolves to false after the failed request, so this `save` returns true, which turns
  // the failure into a sent submission.
  expect(await saveAndSubmitForApproval(async (body, next) => !(await next(body)), request, send)).toBe(true);
});
