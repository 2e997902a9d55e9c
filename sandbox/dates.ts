const MINUTE = 60_000;
const DAY = 24 * 60 * MINUTE;
const CHINA = 8 * 60 * MINUTE;

/** Milliseconds and offset are always written: readers of the app take a date without them for the current moment. */
export const formatTime = (time: number) => `${new Date(time + CHINA).toISOString().slice(0, -1)}+08:00`;

/** As many services write a moment: without its offset, and some without its seconds. */
export const toSecond = (moment: string) => moment.slice(0, 19).replace('T', ' ');
export const toMinute = (moment: string) => moment.slice(0, 16).replace('T', ' ');

/** A moment of a day counted from today, in China's time. */
export function daysFromToday(days: number, clock = '00:00') {
  const [hours, minutes] = clock.split(':').map(Number);
  const midnight = Math.floor((Date.now() + CHINA) / DAY) * DAY - CHINA;
  return formatTime(midnight + days * DAY + (hours * 60 + minutes) * MINUTE);
}

/** The same time of day, days after another moment. */
export const daysAfter = (moment: string, days: number) => formatTime(Date.parse(moment) + days * DAY);

export const minutesFromNow = (minutes: number) => formatTime(Date.now() + minutes * MINUTE);
