const listeners = new Set<() => void>();

export function subscribeToWrites(listener: () => void) {
  listeners.add(listener);
  return () => void listeners.delete(listener);
}

let writeCount = 0;

/**
 * Marks all loaded records as outdated and reloads those on the screen. Call it after a write without `useWrite`, which
 * does this itself. List rows can't be pressed until they have been reloaded.
 */
export function announceWrite() {
  writeCount += 1;
  reloadRecords();
}

/**
 * Reloads the records on the screen, whose rows can still be pressed meanwhile. For records that other people may have
 * changed, and for changes that don't affect what the rows do.
 */
export function reloadRecords() {
  for (const listener of listeners) listener();
}

/** Number of writes since the start. Records that were requested at a lower number are outdated. */
export const getWriteCount = () => writeCount;

/** Sends a request, and repeats it if something was written meanwhile, since the response may be older than the write. */
export async function askForLatest<Response>(request: () => Promise<Response>): Promise<Response> {
  const countBefore = writeCount;
  const response = await request();
  return countBefore === writeCount ? response : askForLatest(request);
}
