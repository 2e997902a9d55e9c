const MINUTE = 60_000;
const DAY = 24 * 60 * MINUTE;
const CHINA = 8 * 60 * MINUTE;

/**
 * Formats a timestamp in China's time zone. Always includes milliseconds and offset, because the app's date parser
 * reads other strings as the current time.
 */
export const formatTime = (time: number) => `${new Date(time + CHINA).toISOString().slice(0, -1)}+08:00`;

/** Formats used by many services: without the offset, and in some cases without seconds. */
export const formatToSeconds = (moment: string) => moment.slice(0, 19).replace('T', ' ');
export const formatToMinutes = (moment: string) => moment.slice(0, 16).replace('T', ' ');

/** Returns a time on another day, counted from today in China's time zone. `clock` is the time of day. */
export function getDateFromToday(days: number, clock = '00:00') {
  const [hours, minutes] = clock.split(':').map(Number);
  const midnight = Math.floor((Date.now() + CHINA) / DAY) * DAY - CHINA;
  return formatTime(midnight + days * DAY + (hours * 60 + minutes) * MINUTE);
}

/** Adds days to a time and keeps the time of day. */
export const addDays = (moment: string, days: number) => formatTime(Date.parse(moment) + days * DAY);

export const getTimeFromNow = (minutes: number) => formatTime(Date.now() + minutes * MINUTE);
