import { minutesFromNow } from './dates';

/** A record that goes from status to status. A sample begins somewhere on the way, without the moments before. */
export type Moving<Status extends string> = { status: Status; reached?: { [Each in Status]?: string } };

export function moveTo<Status extends string>(record: Moving<Status>, status: Status) {
  Object.assign(record, { status, reached: { ...record.reached, [status]: minutesFromNow(0) } });
}
