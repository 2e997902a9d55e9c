const listeners = new Set<() => void>();

export function subscribeToRecordReloads(listener: () => void) {
  listeners.add(listener);
  return () => void listeners.delete(listener);
}

let writeCount = 0;

/**
 * Marks all loaded records as outdated and reloads those on the screen. Rows of lists can't be pressed until they have
 * been reloaded.
 *
 * Call this after changing data on the server. `useWrite` already does it.
 */
export function invalidateRecords() {
  writeCount += 1;
  reloadRecords();
}

/**
 * Reloads the records on the screen. Their rows can still be pressed meanwhile, unlike after `invalidateRecords`. Use
 * this if other people may have changed records, or if a change doesn't affect what happens when a row is pressed.
 */
export function reloadRecords() {
  for (const listener of listeners) listener();
}

/**
 * Returns how many changes of server data have been announced since the app started. Records that were requested when
 * this number was lower are outdated.
 */
export const getServerWriteCount = () => writeCount;

/**
 * Sends a request. If the app changes data on the server meanwhile, sends the request again, since the response may
 * contain the old data.
 */
export async function repeatRequestIfDataChanged<Response>(request: () => Promise<Response>): Promise<Response> {
  const countBefore = writeCount;
  const response = await request();
  return countBefore === writeCount ? response : repeatRequestIfDataChanged(request);
}
