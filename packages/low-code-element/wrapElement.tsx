import { setObjByPath } from '@pelloq/low-code-core';
import type { ComponentType } from 'react';
import type { ElementProps } from './element';

/** Gives an element the current values of those properties that may be bound to the page's state. */
export function wrapElement<Props extends ElementProps>(
  paths: readonly string[],
  Element: ComponentType<Props>,
): ComponentType<Props> {
  return function ResolvedElement(props) {
    // The runtime's answers change while its identity stays.
    'use no memo';
    const resolved = {};
    for (const path of paths) setObjByPath(resolved, path, props.util?.getValue(props.nodeData, path));
    return <Element {...props} {...resolved} />;
  };
}
