import { isPlainObject, setObjByPath } from '@pelloq/low-code-core';
import type { ComponentType } from 'react';
import type { ElementProps } from './element';

/**
 * Component of a low-code element. It re-renders only when the value of one of its `watchedProps` changes. Without
 * `watchedProps`, it re-renders on every state change.
 */
export type PageElement<Props extends ElementProps = ElementProps> = ComponentType<Props> & {
  watchedProps?: readonly string[];
};

/**
 * Copies a value. Page code changes objects in place, but React Compiler's components only re-render for a new object.
 */
function copy(value: unknown): unknown {
  if (Array.isArray(value)) return [...value].map(item => (item instanceof Date ? copy(item) : item));
  if (value instanceof Date) return new Date(value);
  return isPlainObject(value) ? { ...value } : value;
}

/**
 * Copies the list of selected values, but not the values themselves, since elements search them by identity in the
 * options.
 */
const copySelection = (value: unknown) => (Array.isArray(value) ? [...value] : value);

/**
 * Wraps an element so that it receives the current values of its bound properties. `paths` lists the properties that
 * can be bound to the page's state.
 */
export function wrapElement<Props extends ElementProps>(
  paths: readonly string[],
  Element: ComponentType<Props>,
  { readsState = false } = {},
): PageElement<Props> {
  function ResolvedElement(props: Props) {
    // Disables React Compiler's memoization, since `getValue` returns new values while `props.util` stays the same
    // object.
    'use no memo';
    const resolved = {};
    for (const path of paths) {
      const value = props.util?.getValue(props.nodeData, path);
      const isChosen = path === 'value' && 'options' in props;
      setObjByPath(resolved, path, isChosen ? copySelection(value) : copy(value));
    }
    // Removes null properties, so that the element's default values apply. Keeps `value`, since null can be the value
    // of an option.
    const given = Object.entries({ ...props, ...resolved }).filter(
      ([name, value]) => value !== null || name === 'value',
    );
    return <Element {...(Object.fromEntries(given) as Props)} />;
  }

  return Object.assign(ResolvedElement, { watchedProps: readsState ? undefined : paths });
}
