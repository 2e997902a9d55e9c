/*
 * Gives a page a callable version of decimal.js that is backed by its own constructor `Own`.
 * Arguments are unwrapped before the library sees them and results are wrapped before the page
 * does, both through the same set of wrappers. Settings end up in `Own`, and `clone` repeats the
 * whole setup for a new constructor.
 */
import Decimal from 'decimal.js';
import { isObjectOrFunction } from '../schema/records';
import { grantPageCodeFullAccess } from './allowlist';
import { createLibraryWrappers } from './libraryWrappers';

/** Creates a restricted version of the library decimal.js for one page. Its settings don't affect other pages. */
export function createPageDecimal(Own = Decimal.clone()) {
  const { prototype, wrapResult, unwrapArgument, isWrapper } = createLibraryWrappers(new Own(0), given =>
    isObjectOrFunction(given) ? String(given) : given,
  );

  function PageDecimal(value: unknown) {
    return wrapResult(new Own(unwrapArgument(value) as Decimal.Value));
  }
  const members = Object.entries(Own).map(([name, member]) => [
    name,
    typeof member === 'function'
      ? (...args: unknown[]) => wrapResult(Reflect.apply(member, Own, args.map(unwrapArgument)))
      : member,
  ]);
  function set(settings: Decimal.Config) {
    Own.set({ ...settings });
    return PageDecimal;
  }
  const statics = {
    prototype,
    set,
    config: set,
    clone: (settings?: Decimal.Config) => createPageDecimal(Own.clone({ ...settings })),
    isDecimal: isWrapper,
  };
  // `statics` comes last, so that its `set`, `config`, `clone` and `isDecimal` replace the generic
  // versions in `members`.
  return grantPageCodeFullAccess(Object.assign(PageDecimal, Object.fromEntries(members), statics));
}
