import { isPlainRecord, setObjByPath } from '@pelloq/low-code-core';
import type { ComponentType } from 'react';
import type { ElementProps } from './element';

/**
 * `reads` names the properties by which the page's state shows in the element: it is drawn again only when one of them
 * has changed. An element without it is drawn with every change of the state.
 */
export type PageElement<Props extends ElementProps = ElementProps> = ComponentType<Props> & {
  watchedProps?: readonly string[];
};

/** Page code changes data in place, and a compiled element tells it apart by its identity. */
function copy(value: unknown): unknown {
  if (Array.isArray(value)) return [...value].map(item => (item instanceof Date ? copy(item) : item));
  if (value instanceof Date) return new Date(value);
  return isPlainRecord(value) ? { ...value } : value;
}

/** An element finds what has been chosen among its options by the same identity. */
const copySelection = (value: unknown) => (Array.isArray(value) ? [...value] : value);

/** Gives an element the current values of those properties that may be bound to the page's state. */
export function wrapElement<Props extends ElementProps>(
  paths: readonly string[],
  Element: ComponentType<Props>,
  { readsState = false } = {},
): PageElement<Props> {
  function ResolvedElement(props: Props) {
    // The runtime's answers change while its identity stays.
    'use no memo';
    const resolved = {};
    for (const path of paths) {
      const value = props.util?.getValue(props.nodeData, path);
      const isChosen = path === 'value' && 'options' in props;
      setObjByPath(resolved, path, isChosen ? copySelection(value) : copy(value));
    }
    // What is null counts as missing, so that the element's defaults catch it; a value can be an option that is null.
    const given = Object.entries({ ...props, ...resolved }).filter(
      ([name, value]) => value !== null || name === 'value',
    );
    return <Element {...(Object.fromEntries(given) as Props)} />;
  }

  return Object.assign(ResolvedElement, { watchedProps: readsState ? undefined : paths });
}
