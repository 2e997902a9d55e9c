import { boundData, correctBindPath, getObjByPath } from '../schema/paths';
import type { CodeValue } from '../schema/types';

const isBlank = (value: unknown) =>
  value === undefined || value === null || value === '' || (Array.isArray(value) && !value.length);

/** The data sources that were refused what they asked for, with what their code made of that. */
export class Refusals {
  private readonly sources = new Map<string, { reason: string; given: unknown }>();

  note(name: string, reason: string | undefined, given: unknown) {
    if (reason) this.sources.set(name, { reason, given });
    else this.sources.delete(name);
  }

  /** Why a source has nothing for any of these bindings to it, if it was refused. */
  of(bindings: unknown[]) {
    for (const [name, { reason, given }] of this.sources) {
      const own = bindings.filter(binding => boundData(binding) === name) as CodeValue[];
      const read = ({ value }: CodeValue) => getObjByPath({ state: { [name]: given } }, correctBindPath(value));
      if (own.length && own.map(read).every(isBlank)) return reason;
    }
    return undefined;
  }
}
