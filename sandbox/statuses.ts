import { getTimeFromNow } from './dates';

/**
 * A record that moves through a series of statuses. `reached` holds the time of each status. For sample records it
 * lacks the earlier ones.
 */
export type WithStatusHistory<Status extends string> = { status: Status; reached?: { [Each in Status]?: string } };

export function setStatus<Status extends string>(record: WithStatusHistory<Status>, status: Status) {
  Object.assign(record, { status, reached: { ...record.reached, [status]: getTimeFromNow(0) } });
}

/** Next status for each status that is left outside the app, for example by the purchaser. */
export type NextStatuses<Status extends string> = { [Each in Status]?: Status };

/**
 * Moves a record to its next status outside the app and returns that status. Returns undefined if the next step is
 * taken in the app.
 */
export function advanceStatus<Status extends string>(record: WithStatusHistory<Status>, steps: NextStatuses<Status>) {
  const next = steps[record.status];
  if (next) setStatus(record, next);
  return next;
}
