import type {
  CacheCompsConstructor,
  CodeConstructor,
  PageCodeContext,
  SchemaNode,
  Values,
} from '@pelloq/low-code-core';
import type { ElementStyle, PageElement } from '@pelloq/low-code-element';
import type { ComponentType, ReactNode } from 'react';
import type { StyleProp } from 'react-native';

export type ElementCache = CacheCompsConstructor<PageElement>;

export const LoadCompLife = { start: 'start', load: 'load', end: 'end', error: 'error' } as const;
type Stage = keyof typeof LoadCompLife;

type Loaded = PageElement | null | undefined;
type LoadComponent = (node: Pick<SchemaNode, 'id' | 'component'>, element?: Loaded) => Loaded | Promise<Loaded>;
type Wrapper = ComponentType<{ children: ReactNode; style?: StyleProp<ElementStyle> }>;

/**
 * Functions with which a host app customizes how low-code pages are rendered. If one is missing or throws an error, the
 * default behavior applies.
 */
export type Visitor = {
  /**
   * Loads the component of an element, with one function for each stage of loading. If a single function is passed
   * instead, it only provides the placeholder that is shown while loading.
   */
  onLoadComponent?: LoadComponent | Partial<Record<Stage, LoadComponent>>;
  onLoadStyle?: (node: SchemaNode, style: Values) => StyleProp<ElementStyle>;
  onGetNodeWrap?: (node: SchemaNode) => Wrapper | undefined;
  onGetViewerWrap?: () => Wrapper | undefined;
  /** Returns the functions with which page code can show messages. */
  onCodeContext?: () => PageCodeContext['custom'];
  onCode?: () => CodeConstructor;
  onCache?: () => ElementCache;
  /** Adds the host app's own element components to the cache. Called before the page's elements are loaded. */
  initLocalComp?: (cache: ElementCache) => void;
};

export type RenderHook = keyof Visitor;
type Hook<Name extends RenderHook> = Extract<Visitor[Name], (...args: never[]) => unknown>;

export function execVisitor<Name extends RenderHook>(
  visitor: Visitor | undefined,
  name: Name,
  ...args: Parameters<Hook<Name>>
): ReturnType<Hook<Name>> | undefined {
  try {
    return (visitor?.[name] as ((...given: unknown[]) => ReturnType<Hook<Name>>) | undefined)?.(...args);
  } catch {
    return undefined;
  }
}

export function execLoadComp(visitor: Visitor | undefined, stage: Stage, ...args: Parameters<LoadComponent>) {
  try {
    const load = visitor?.onLoadComponent;
    if (typeof load === 'function') return stage === 'start' ? load(...args) : undefined;
    return load?.[stage]?.(...args);
  } catch {
    return undefined;
  }
}
