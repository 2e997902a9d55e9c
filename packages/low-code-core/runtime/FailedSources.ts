import { correctBindPath, getBoundSourceName, getObjByPath } from '../schema/paths';
import type { CodeValue } from '../schema/types';

const isBlank = (value: unknown) =>
  value === undefined || value === null || value === '' || (Array.isArray(value) && !value.length);

/**
 * Data sources of a page that failed to load, each with the error message and the value that its `onError` code
 * returned.
 */
export class FailedSources {
  private readonly failures = new Map<string, { reason: string; data: unknown }>();

  set(name: string, reason: string | undefined, data: unknown) {
    if (reason) this.failures.set(name, { reason, data });
    else this.failures.delete(name);
  }

  /** Returns the error message of a failed data source if none of its given bindings has a value. */
  getError(bindings: unknown[]) {
    for (const [name, { reason, data }] of this.failures) {
      const own = bindings.filter(binding => getBoundSourceName(binding) === name) as CodeValue[];
      const read = ({ value }: CodeValue) => getObjByPath({ state: { [name]: data } }, correctBindPath(value));
      if (own.length && own.map(read).every(isBlank)) return reason;
    }
    return undefined;
  }
}
