export { ellipseText } from '@pelloq/look/text';

const SECOND = 1000;
const MINUTE = 60 * SECOND;
const HOUR = 60 * MINUTE;
const DAY = 24 * HOUR;

/**
 * Formats a duration in Chinese, such as "1天0小时5秒" (1 day, 0 hours, 5 seconds). Rounds down to seconds and omits the
 * minutes if they are 0.
 */
export function readableTimeTillMinutesZh(duration: number) {
  const days = Math.floor(duration / DAY);
  const hours = Math.floor((duration % DAY) / HOUR);
  const minutes = Math.floor((duration % HOUR) / MINUTE);
  const seconds = Math.floor((duration % MINUTE) / SECOND);
  return [
    days > 0 && `${days}天`,
    (days > 0 || hours > 0) && `${hours}小时`,
    minutes > 0 && `${minutes}分`,
    `${seconds}秒`,
  ]
    .filter(Boolean)
    .join('');
}
