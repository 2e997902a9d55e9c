/*
 * Follows a failed mini program launch from the link handler to the toast that `OverlayHost`
 * renders.
 */
import { createTestNetwork } from '@pelloq/http/testing';
import { weChat } from '@pelloq/platform/wechat';
import { OverlayHost } from '@pelloq/ui-kit/overlay';
import { act, render, renderHook, screen } from '@testing-library/react';
import { useThirdJump } from './useThirdJump';

test("shows WeChat's own error message when a mini program fails to open", async () => {
  jest.spyOn(weChat, 'launchMiniProgram').mockResolvedValue({ errCode: -1, errStr: 'sendReq failed' });
  render(<OverlayHost />);
  const { result } = renderHook(useThirdJump, { wrapper: createTestNetwork().wrapper });
  // Without `ticketFlag` the link skips the binding lookup and goes straight to command parsing,
  // whose failure `reportFailure` turns into the alert.
  await act(() => result.current.handleAPPJump({ innerAppKey: '', jumpUrl: 'app?a=OPEN_MINAPP' }));
  expect(screen.getByRole('alert').textContent).toBe('sendReq failed');
});
