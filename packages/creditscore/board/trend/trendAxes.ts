import type { ScoreTrendPoint } from '../boardRecords';

/** Returns the date labels of the points. At most six points have a label, the others an empty string. */
export function getDateAxisLabels(points: ScoreTrendPoint[]) {
  const days = points.map(({ timeScale }) => timeScale.slice(5, 10));
  if (days.length <= 5) return days;
  let step = Math.floor(days.length / 5);
  while (Math.ceil(days.length / step) > 6) step += 1;
  return days.map((day, index) => (index % step === 0 ? day : ''));
}

const steps = [1, 2, 5, 10, 20, 50, 100, 200, 500];

/** Returns the labels of the score axis: five evenly spaced whole numbers whose range includes all values. */
export function getScoreAxisLabels(values: number[]) {
  const lowest = Math.min(...values);
  const highest = Math.max(...values);
  const getStart = (step: number) => Math.floor(lowest / step) * step;
  const step = steps.find(each => getStart(each) + 4 * each >= highest) ?? Math.ceil(highest);
  return [0, 1, 2, 3, 4].map(place => getStart(step) + place * step);
}

/** Returns the date labels of a chart without data: the days of a month up to today, or the months of a year. */
export function getEmptyChartDateLabels(year: number, month: number | undefined, today = new Date()) {
  const isThisYear = year === today.getFullYear();
  if (month === undefined) return spread(1, isThisYear ? today.getMonth() + 1 : 12, place => `${twoDigits(place)}-01`);

  const isThisMonth = isThisYear && month === today.getMonth();
  const lastDay = isThisMonth ? today.getDate() : new Date(year, month + 1, 0).getDate();
  return spread(1, lastDay, day => `${twoDigits(month + 1)}-${twoDigits(day)}`);
}

/**
 * Returns labels for the first, middle and last position, separated by empty ones. If there are only two positions, the
 * middle label is empty as well.
 */
function spread(first: number, last: number, format: (place: number) => string) {
  const middle = last - first === 1 ? '' : format(Math.floor((last - first) / 2 + first));
  return [format(first), '', middle, '', format(last)];
}

const twoDigits = (number: number) => String(number).padStart(2, '0');
