import { type DependencyList, type EffectCallback, useEffect, useRef } from 'react';

/** Runs the effect when a dependency changes, but not on the first display. */
export function useSkipFirst(effect: EffectCallback, dependencies: DependencyList) {
  const previous = useRef(dependencies);

  useEffect(() => {
    if (dependencies.every((value, index) => Object.is(value, previous.current[index]))) return;
    previous.current = dependencies;
    return effect();
    // biome-ignore lint/correctness/useExhaustiveDependencies: the caller names the dependencies of its own effect
  }, dependencies);
}
