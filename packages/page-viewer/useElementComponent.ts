/*
 * Gives a node its component from the shared cache at once, or loads it through the visitor after
 * mounting: first an optional placeholder, then the component itself, which also goes into the
 * cache for nodes that mount later.
 */
import { type SchemaNode, trackElementUsage } from '@pelloq/low-code-core';
import type { PageElement } from '@pelloq/low-code-element';
import { useEffect, useState } from 'react';
import { type ElementCache, execLoadComp, type Visitor } from './visitor';

/** Returns the component for a node. If it isn't cached yet, it is loaded after the node has mounted. */
export function useElementComponent({ id, component }: SchemaNode, cacheComponents: ElementCache, visitor?: Visitor) {
  const [element, setElement] = useState<PageElement | undefined>(() => cacheComponents.get(component));

  // biome-ignore lint/correctness/useExhaustiveDependencies: a node loads its element once
  useEffect(() => {
    const node = { id, component };
    if (element) {
      execLoadComp(visitor, 'end', node, element);
      return;
    }
    let isShown = true;
    // React calls a function passed to a state setter as an updater, so the component has to be
    // wrapped in another function.
    const show = (loaded: PageElement) => isShown && setElement(() => loaded);

    async function load() {
      const placeholder = await execLoadComp(visitor, 'start', node);
      if (placeholder) show(placeholder);
      const loaded = await execLoadComp(visitor, 'load', node);
      execLoadComp(visitor, loaded === undefined ? 'error' : 'end', node, loaded);
      if (loaded) {
        cacheComponents.add(component, loaded);
        show(loaded);
      }
    }
    load()
      .catch(() => {})
      .finally(() => component && trackElementUsage(component));
    // A load that finishes after unmounting still fills the cache, but no longer sets state.
    return () => {
      isShown = false;
    };
  }, []);

  return element;
}
