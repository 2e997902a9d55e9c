import { type DependencyList, type EffectCallback, useEffect, useRef } from 'react';

/** Like `useEffect`, but doesn't run on mount, only when a dependency changes. */
export function useSkipFirst(effect: EffectCallback, dependencies: DependencyList) {
  const previous = useRef(dependencies);

  useEffect(() => {
    if (dependencies.every((value, index) => Object.is(value, previous.current[index]))) return;
    previous.current = dependencies;
    return effect();
    // biome-ignore lint/correctness/useExhaustiveDependencies: the caller passes the dependencies of its effect
  }, dependencies);
}
