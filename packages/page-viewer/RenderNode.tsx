import { ScreenBoundary } from '@pelloq/error-report/screen-boundary';
import {
  guid,
  type HandleHolder,
  type LoopContext,
  LoopPrefix,
  MossletBury,
  parseCustomStyle,
  type RuleCheckerCon,
  type RuntimeUtils,
  type SchemaNode,
  type Values,
} from '@pelloq/low-code-core';
import type { ElementEnv, ElementStyle } from '@pelloq/low-code-element';
import { type Context, Fragment, type ReactNode, use, useEffect, useState } from 'react';
import type { StyleProp } from 'react-native';
import { getClassName, injectCss, replaceCss, unMountCss } from './css';
import { ElementError } from './ElementError';
import type { GlobleStateContext } from './page-state';
import { type ElementCache, execLoadComp, execVisitor, type PageElement, type Visitor } from './visitor';

export type RenderNodeProps = {
  nodeData: SchemaNode;
  util: RuntimeUtils;
  env: ElementEnv;
  ruler: RuleCheckerCon;
  Visitor?: Visitor;
  cacheComponents: ElementCache;
  GlobleStateContext: typeof GlobleStateContext;
  /** Takes the style sheets of the nodes, where the host has one. */
  doc?: Document;
  /** For the element of the page node. */
  eleRef?: unknown;
  customChild?: ReactNode;
};

/** One node of a page, and through its element all those below it. */
export function RenderNode({ nodeData, ...page }: RenderNodeProps) {
  // What the runtime reads changes while the properties stay.
  'use no memo';
  const { util, env, Visitor: visitor } = page;
  use(page.GlobleStateContext as Context<unknown>);

  const isHidden = util.getSchemaValue(nodeData, 'render') === false && env.source !== 'canvas';
  if (isHidden) return null;

  const Wrapper = execVisitor(visitor, 'onGetNodeWrap', nodeData) ?? Fragment;
  return (
    <Wrapper>
      <ShownNode nodeData={nodeData} {...page} />
    </Wrapper>
  );
}

function ShownNode({ nodeData, ...page }: RenderNodeProps) {
  'use no memo';
  const { util, env, Visitor: visitor, doc, eleRef, customChild } = page;
  const { globleState } = use(page.GlobleStateContext);
  const Element = useElement(nodeData, page);
  const [loopKey] = useState(() => guid(LoopPrefix));
  const [holder] = useState<HandleHolder>(() => ({ current: {} }));

  const customCss = nodeData.props?._customClass;
  useEffect(() => {
    if (typeof customCss === 'string' && customCss.includes(':main')) injectCss(doc, getClassName(nodeData), customCss);
  }, [doc, nodeData, customCss]);
  useEffect(
    () => () => {
      unMountCss(doc, nodeData);
      util.unMountEle(nodeData);
    },
    [doc, nodeData, util],
  );

  if (!Element) return null;

  const { eleRef: _, customChild: __, ...shared } = page;
  const draw = (ownUtil: RuntimeUtils, key: string | number) => {
    const children = nodeData.children?.map(child => (
      <RenderNode key={child.id} {...shared} nodeData={child} util={ownUtil} />
    ));
    const given = {
      eleRef,
      customChild,
      ...nodeData.props,
      _data: globleState[nodeData.id],
      state: globleState.common ?? {},
      util: ownUtil,
      style: styleOf(nodeData, ownUtil, visitor),
      className: classNameOf(nodeData, ownUtil),
      nodeData,
      mountEle(handle: object = {}) {
        holder.current = handle;
        util.mountEle(nodeData, holder);
      },
      env,
      ruler: page.ruler,
      doc,
    };
    return (
      <ScreenBoundary key={key} renderError={retry => <ElementError onRetry={retry} />}>
        <Element {...given}>{children}</Element>
      </ScreenBoundary>
    );
  };

  const items = itemsOf(util.getSchemaValue(nodeData, 'loop'), env);
  if (!items) return draw(util, 0);
  return items.map((item, index) =>
    draw(withLoop(util, loopOf(nodeData, item, index)), `${loopKey}_${nodeData.id}${index}`),
  );
}

/** The node's element: from the page's cache at once, or loaded after the node is on screen. */
function useElement({ id, component }: SchemaNode, page: Omit<RenderNodeProps, 'nodeData'>) {
  const { cacheComponents, Visitor: visitor } = page;
  const [element, setElement] = useState<PageElement | undefined>(() => cacheComponents.get(component));

  // biome-ignore lint/correctness/useExhaustiveDependencies: a node loads its element once
  useEffect(() => {
    const node = { id, component };
    if (element) {
      execLoadComp(visitor, 'end', node, element);
      return;
    }
    let isShown = true;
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
      .finally(() => component && new MossletBury('prd').extention({ type: 1, url: component, count: 1 }));
    return () => {
      isShown = false;
    };
  }, []);

  return element;
}

/** Undefined for a node that is drawn once. The canvas also shows a node whose items aren't known there. */
function itemsOf(loop: unknown, { source }: ElementEnv): unknown[] | undefined {
  if (source === 'canvas') {
    const isUnknown = typeof loop === 'object' && loop !== null && 'type' in loop;
    if (isUnknown || (Array.isArray(loop) && !loop.length)) return [{}];
  }
  return Array.isArray(loop) ? loop : undefined;
}

function loopOf({ loop, loopKey = 'item', loopIdx = 'index' }: SchemaNode, item: unknown, index: number): LoopContext {
  return { [loopKey]: item, [loopIdx]: index, _loop: { value: loop, loopKey, loopIdx } };
}

/** Lets a copy of a looped node, and all nodes below it, know the item. */
function withLoop(util: RuntimeUtils, loop: LoopContext): RuntimeUtils {
  const merged = (own?: Values) => ({ ...loop, ...own });
  return {
    ...util,
    setState: (node, values, own) => util.setState(node, values, merged(own)),
    getValue: (node, names, own) => util.getValue(node, names, merged(own)),
    getSchemaValue: (node, names, own) => util.getSchemaValue(node, names, merged(own)),
    execEvents: (node, event, payload, own) => util.execEvents(node, event, payload, merged(own)),
  };
}

function styleOf(node: SchemaNode, util: RuntimeUtils, visitor?: Visitor): StyleProp<ElementStyle> {
  const { style, _customStyle } = node.props ?? {};
  const bound = util.getValue(node, '_bindStyle');
  const merged = { ...style, ...parseCustomStyle(_customStyle), ...(typeof bound === 'object' ? bound : undefined) };
  return execVisitor(visitor, 'onLoadStyle', node, merged) ?? (merged as ElementStyle);
}

function classNameOf(node: SchemaNode, util: RuntimeUtils) {
  const own = util.getValue(node, '_className');
  const name = getClassName(node);
  return `${name} ${replaceCss(typeof own === 'string' ? own : '', name)}`;
}
