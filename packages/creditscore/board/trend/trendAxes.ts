import type { ScoreTrendPoint } from '../boardRecords';

/** Days of the points, thinned to at most six. */
export function dayLabels(points: ScoreTrendPoint[]) {
  const days = points.map(({ timeScale }) => timeScale.slice(5, 10));
  if (days.length <= 5) return days;
  let step = Math.floor(days.length / 5);
  while (Math.ceil(days.length / step) > 6) step += 1;
  return days.map((day, index) => (index % step === 0 ? day : ''));
}

const steps = [1, 2, 5, 10, 20, 50, 100, 200, 500];

/** Five marks, evenly apart and whole, that all values lie between. */
export function scoreMarks(values: number[]) {
  const lowest = Math.min(...values);
  const highest = Math.max(...values);
  const startOf = (step: number) => Math.floor(lowest / step) * step;
  const step = steps.find(each => startOf(each) + 4 * each >= highest) ?? Math.ceil(highest);
  return [0, 1, 2, 3, 4].map(place => startOf(step) + place * step);
}

/** What stands below a chart without points: the days of its month up to today, or the months of its year. */
export function emptyLabels(year: number, month: number | undefined, today = new Date()) {
  const isThisYear = year === today.getFullYear();
  if (month === undefined) return spread(1, isThisYear ? today.getMonth() + 1 : 12, place => `${twoDigits(place)}-01`);

  const isThisMonth = isThisYear && month === today.getMonth();
  const lastDay = isThisMonth ? today.getDate() : new Date(year, month + 1, 0).getDate();
  return spread(1, lastDay, day => `${twoDigits(month + 1)}-${twoDigits(day)}`);
}

/** First, middle and last with room between; two neighbours have no middle. */
function spread(first: number, last: number, write: (place: number) => string) {
  const middle = last - first === 1 ? '' : write(Math.floor((last - first) / 2 + first));
  return [write(first), '', middle, '', write(last)];
}

const twoDigits = (number: number) => String(number).padStart(2, '0');
