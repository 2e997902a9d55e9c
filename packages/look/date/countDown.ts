import { momentOf } from './date';

/** The time left until a moment. Past moments count as completed, with negative parts. */
export function countDown(target: string | number | Date) {
  const left = momentOf(target).diff();
  const whole = (unit: number, of = Number.POSITIVE_INFINITY) => Math.trunc(left / unit) % of;
  return {
    days: whole(86_400_000),
    hours: whole(3_600_000, 24),
    minutes: whole(60_000, 60),
    seconds: whole(1000, 60),
    completed: left < 1000,
  };
}
