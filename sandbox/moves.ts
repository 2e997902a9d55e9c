import { minutesFromNow } from './dates';

/** A record that goes from status to status. A sample begins somewhere on the way, without the moments before. */
export type Moving<Status extends string> = { status: Status; reached?: { [Each in Status]?: string } };

export function moveTo<Status extends string>(record: Moving<Status>, status: Status) {
  Object.assign(record, { status, reached: { ...record.reached, [status]: minutesFromNow(0) } });
}

/** The next status of a record whose next step is taken outside the app. */
export type OutsideTheApp<Status extends string> = { [Each in Status]?: Status };

/** Takes that step, and gives the status that the record has come to; undefined when it waits for the app. */
export function proceed<Status extends string>(record: Moving<Status>, steps: OutsideTheApp<Status>) {
  const next = steps[record.status];
  if (next) moveTo(record, next);
  return next;
}
