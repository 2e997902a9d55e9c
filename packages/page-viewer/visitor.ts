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

/** Hooks with which a host customizes the viewer. A hook that is missing or throws counts as returning undefined. */
export type Visitor = {
  /**
   * Loads elements, with a function per stage. A single function only provides the placeholder of the "start" stage.
   */
  onLoadComponent?: LoadComponent | Partial<Record<Stage, LoadComponent>>;
  onLoadStyle?: (node: SchemaNode, style: Values) => StyleProp<ElementStyle>;
  onGetNodeWrap?: (node: SchemaNode) => Wrapper | undefined;
  onGetViewerWrap?: () => Wrapper | undefined;
  /** Functions with which page code shows messages. */
  onCodeContext?: () => PageCodeContext['custom'];
  onCode?: () => CodeConstructor;
  onCache?: () => ElementCache;
  /** Can add elements to a new cache before loading starts. */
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
