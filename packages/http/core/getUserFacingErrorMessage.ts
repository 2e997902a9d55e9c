import { wasErrorShown } from './errorKinds';

/**
 * Returns the message to show for an error, or an empty string if the user has already been notified. Messages without
 * Chinese characters are meant for developers and replaced by the fallback.
 */
export function getUserFacingErrorMessage(error: unknown, fallback = '系统错误') {
  if (wasErrorShown(error)) return '';
  const message = String((error as Error | undefined)?.message ?? error);
  return /[\u4e00-\u9fff]/.test(message) ? message : fallback;
}
