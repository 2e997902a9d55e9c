const followers = new Set<() => void>();

export function subscribe(follow: () => void) {
  followers.add(follow);
  return () => void followers.delete(follow);
}

let writes = 0;

/** Tells whatever shows records that some have changed. `useWrite` does so by itself. */
export function announceWrite() {
  writes += 1;
  reloadRecords();
}

/**
 * Loads what is shown anew, while its rows can still be pressed: for when others may have changed some, or when presses on
 * what has changed stay right.
 */
export function reloadRecords() {
  for (const follow of followers) follow();
}

/** How often something has been written: what began to load at a lower count is out of date. */
export const countWrites = () => writes;

/** Asks once more when something has been written meanwhile: the answer may be from before. */
export async function askForLatest<Answer>(ask: () => Promise<Answer>): Promise<Answer> {
  const before = writes;
  const answer = await ask();
  return before === writes ? answer : askForLatest(ask);
}
