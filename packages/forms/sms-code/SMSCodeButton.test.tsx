/*
 * Tests the button through its label and the requests it makes, under fake timers. Each test
 * renders it with `show`, presses it and moves the clock by hand, so the countdown takes no real
 * time.
 */
import { OverlayHost } from '@pelloq/ui-kit/overlay';
import { act, fireEvent, render, screen } from '@testing-library/react';
import { SMSCodeButton } from './SMSCodeButton';
import type { SMSCodeResult } from './useVerifyCode';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const label = () => screen.getByRole('button').textContent;
/**
 * The async variant also lets pending promises settle between timers, and `act` applies the
 * resulting state updates.
 */
const pass = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));

/**
 * `OverlayHost` is rendered too, so that messages can be found on the screen.
 */
function show(requestCode: () => Promise<SMSCodeResult | undefined>, phoneNumber = '13800000001') {
  const button = (number: string) => (
    <>
      <SMSCodeButton phoneNumber={number} requestCode={requestCode} />
      <OverlayHost />
    </>
  );
  const { rerender } = render(button(phoneNumber));
  // Renders the same tree again with another number, so the button keeps its state.
  return { changeNumber: (number: string) => rerender(button(number)) };
}

async function press() {
  fireEvent.click(screen.getByRole('button'));
  // Advances by no time, just to let the promise of `requestCode` settle.
  await pass(0);
}

test('counts down from 59 seconds before another code can be requested', async () => {
  const requestCode = jest.fn(async () => ({ success: true }));
  const { changeNumber } = show(requestCode);
  await press();
  expect(label()).toBe('59秒后重新发送');

  await pass(1000);
  expect(label()).toBe('58秒后重新发送');
  // Another number doesn't end the countdown, so this press requests nothing.
  changeNumber('13800000002');
  await press();
  expect(requestCode).toHaveBeenCalledTimes(1);

  // One of the 59 seconds has passed already, so 58 remain.
  await pass(58_000);
  expect(label()).toBe('获取验证码');
  await press();
  expect(requestCode).toHaveBeenCalledTimes(2);
});

// A number starting with 128 counts as invalid, one starting with 138 as valid.
test('requests no code without a valid phone number', async () => {
  const requestCode = jest.fn(async () => undefined);
  const { changeNumber } = show(requestCode, '12800000001');
  await press();
  expect(requestCode).not.toHaveBeenCalled();
  changeNumber('13800000001');
  await press();
  expect(requestCode).toHaveBeenCalled();
});

// Covers a given message, the fallback text and a rejected promise; none of them may start the
// countdown.
test.each([
  ['an error response', async () => ({ success: false, message: '图形验证码错误' }), '图形验证码错误'],
  ['an error response without a message', async () => ({ success: false }), '发送验证码失败'],
  ['a failed request', () => Promise.reject(new Error('请求超时')), '请求超时'],
])('shows the message of %s and stays enabled', async (_case, requestCode, message) => {
  show(requestCode);
  await press();
  expect(screen.getByRole('alert').textContent).toBe(message);
  expect(label()).toBe('获取验证码');
  expect(screen.getByRole('button').getAttribute('aria-disabled')).not.toBe('true');
  await pass(10_000);
});
