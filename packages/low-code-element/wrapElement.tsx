import { getObjByPath, setObjByPath } from '@pelloq/low-code-core';
import { type ComponentType, memo } from 'react';
import type { ElementProps } from './element';

/**
 * Gives an element the current values of those properties that may be bound to the page's state. A page draws all of
 * its nodes with every letter typed, so an element is drawn again only when it may show something else.
 */
export function wrapElement<Props extends ElementProps>(
  paths: readonly string[],
  Element: ComponentType<Props>,
  { readsState = false } = {},
): ComponentType<Props> {
  const Drawn = memo(Element) as unknown as ComponentType<Props>;

  return function ResolvedElement(props) {
    // The runtime's answers change while its identity stays.
    'use no memo';
    const resolved = {};
    let mayHaveChanged = readsState;
    for (const path of paths) {
      const value = props.util?.getValue(props.nodeData, path);
      setObjByPath(resolved, path, value);
      // Page code changes records in place, those written in the schema apart.
      mayHaveChanged ||= typeof value === 'object' && value !== getObjByPath(props.nodeData?.props, path);
    }
    const shared = readsState ? undefined : { state: undefined, _data: undefined };
    return <Drawn {...props} {...resolved} {...shared} drawing={mayHaveChanged ? {} : undefined} />;
  };
}
