import {
  type ElementHandleRef,
  getObjByPath,
  parseCustomStyle,
  type RuleCheckerCon,
  type RuntimeUtils,
  type SchemaNode,
  type Values,
} from '@pelloq/low-code-core';
import type { ElementEnv, ElementProps, ElementStyle, PageElement } from '@pelloq/low-code-element';
import { Fragment, memo, type ReactNode, useEffect, useMemo, useState } from 'react';
import { getClassName, injectCss, replaceCss, unMountCss } from './css';
import { ElementBoundary } from './ElementBoundary';
import { addLoopContext, createLoopContext, createLoopItemKeyAssigner, getLoopItems } from './loop';
import { type GlobleStateContext, type PageStateStore, useRerenderOnPageStateChange } from './page-state';
import { useElementComponent } from './useElementComponent';
import { type ElementCache, execVisitor, type Visitor } from './visitor';

export type RenderNodeProps = {
  nodeData: SchemaNode;
  util: RuntimeUtils;
  env: ElementEnv;
  ruler: RuleCheckerCon;
  Visitor?: Visitor;
  cacheComponents: ElementCache;
  GlobleStateContext: typeof GlobleStateContext;
  /** Document that receives the nodes' style sheets. Not available on phones. */
  doc?: Document;
  /** Passed to the element of the page's root node only. */
  eleRef?: unknown;
  customChild?: ReactNode;
};

/** Renders a node of a page with its child nodes. Re-renders only when values that the node reads have changed. */
export const RenderNode = memo(function RenderNode({ nodeData, ...page }: RenderNodeProps) {
  // Disables React Compiler's memoization, since `util` returns new values while the props stay the same.
  'use no memo';
  const { util, env, Visitor: visitor } = page;
  useRerenderOnPageStateChange(page.GlobleStateContext, () => readVisibility(nodeData, util), [nodeData, util]);

  const isHidden = util.getSchemaValue(nodeData, 'render') === false && env.source !== 'canvas';
  if (isHidden) return null;

  const Wrapper = execVisitor(visitor, 'onGetNodeWrap', nodeData) ?? Fragment;
  return (
    <Wrapper>
      <VisibleNode nodeData={nodeData} {...page} />
    </Wrapper>
  );
});

/** Returns the values that determine how often a node is rendered: whether it is hidden, and the items of its loop. */
function readVisibility(node: SchemaNode, util: RuntimeUtils) {
  const loop = util.getSchemaValue(node, 'loop');
  return [util.getSchemaValue(node, 'render') === false, ...(Array.isArray(loop) ? ['loop', ...loop] : [])];
}

function VisibleNode({ nodeData, ...page }: RenderNodeProps) {
  'use no memo';
  const { util, env, doc } = page;
  const Element = useElementComponent(nodeData, page.cacheComponents, page.Visitor);
  const [getKeys] = useState(createLoopItemKeyAssigner);
  const [mountEle] = useState(() => {
    const holder: ElementHandleRef = { current: {} };
    return (handle: object = {}) => {
      holder.current = handle;
      util.mountEle(nodeData, holder);
    };
  });

  const customCss = nodeData.props?._customClass;
  useEffect(() => {
    if (typeof customCss === 'string' && customCss.includes(':main')) injectCss(doc, getClassName(nodeData), customCss);
  }, [doc, nodeData, customCss]);
  // Inside a loop, `util` changes with each new item. The effect only depends on this function, which stays the same.
  const { unMountEle } = util;
  useEffect(
    () => () => {
      unMountCss(doc, nodeData);
      unMountEle(nodeData);
    },
    [doc, nodeData, unMountEle],
  );

  if (!Element) return null;

  const shared = { ...page, nodeData, Element, mountEle };
  const items = getLoopItems(util.getSchemaValue(nodeData, 'loop'), env);
  if (!items) return <NodeInstance {...shared} />;
  const keys = getKeys(items);
  return items.map((item, index) => <NodeInstance key={keys[index]} {...shared} loopItem={{ item, index }} />);
}

type NodeInstanceProps = RenderNodeProps & {
  Element: PageElement;
  mountEle: (handle?: object) => void;
  /** Item of the node's loop for which the element is rendered. Undefined if the node has no loop. */
  loopItem?: { item: unknown; index: number };
};

/** Renders a node with its style and children. A node with a loop is rendered once for each item. */
function NodeInstance({ Element, mountEle, loopItem, nodeData, eleRef, customChild, ...page }: NodeInstanceProps) {
  'use no memo';
  const { env, ruler, doc, Visitor: visitor } = page;
  const item = loopItem?.item;
  const index = loopItem?.index;
  const util = useMemo(
    () => (index === undefined ? page.util : addLoopContext(page.util, createLoopContext(nodeData, item, index))),
    [page.util, nodeData, item, index],
  );
  useRerenderOnPageStateChange(page.GlobleStateContext, state => readValues(nodeData, util, state, styleProps), [
    nodeData,
    util,
  ]);
  const css = getMergedStyle(nodeData, util);
  // biome-ignore lint/correctness/useExhaustiveDependencies: compares the content, since the object is new on each render
  const style = useMemo(
    () => execVisitor(visitor, 'onLoadStyle', nodeData, css) ?? (css as ElementStyle),
    [JSON.stringify(css)],
  );

  const given = {
    eleRef,
    customChild,
    ...nodeData.props,
    util,
    style,
    className: getClassNames(nodeData, util),
    nodeData,
    mountEle,
    env,
    ruler,
    doc,
  };
  return (
    <ElementBoundary>
      <StatefulElement Element={Element} given={given} GlobleStateContext={page.GlobleStateContext}>
        {nodeData.children?.map(child => (
          <RenderNode key={child.id} {...page} nodeData={child} util={util} />
        ))}
      </StatefulElement>
    </ElementBoundary>
  );
}

type StatefulElementProps = Pick<RenderNodeProps, 'GlobleStateContext'> & {
  Element: PageElement;
  given: ElementProps & Pick<RenderNodeProps, 'nodeData' | 'util'>;
  children?: ReactNode;
};

/**
 * Renders an element and re-renders it when the state that it uses has changed. The node around it re-renders less
 * often.
 */
function StatefulElement({ Element, given, GlobleStateContext, children }: StatefulElementProps) {
  'use no memo';
  const { nodeData, util } = given;
  const { common = emptyState, [nodeData.id]: local } = useRerenderOnPageStateChange(
    GlobleStateContext,
    state => (Element.watchedProps ? readValues(nodeData, util, state, Element.watchedProps) : [{}]),
    [nodeData, util, Element],
  );
  const shared = { _data: local, state: common };
  return (
    <Element {...given} {...shared}>
      {children}
    </Element>
  );
}

const emptyState = {};

const styleProps = ['_bindStyle', '_className'];

function readValues(node: SchemaNode, util: RuntimeUtils, { serialize }: PageStateStore, paths: readonly string[]) {
  return paths.map(path => {
    const value = util.getValue(node, path);
    const isRecord = typeof value === 'object' && value !== null;
    return isRecord && value !== getObjByPath(node.props, path) ? serialize(value) : value;
  });
}

function getMergedStyle(node: SchemaNode, util: RuntimeUtils): Values {
  const { style, _customStyle } = node.props ?? {};
  return { ...style, ...parseCustomStyle(_customStyle), ...toData(util.getValue(node, '_bindStyle')) };
}

/** Copies an object as plain JSON data. Returns undefined for arrays and for objects that can't be serialized. */
function toData(record: unknown): Values | undefined {
  if (typeof record !== 'object' || Array.isArray(record)) return undefined;
  try {
    return JSON.parse(JSON.stringify(record));
  } catch {
    return undefined;
  }
}

function getClassNames(node: SchemaNode, util: RuntimeUtils) {
  const own = util.getValue(node, '_className');
  const name = getClassName(node);
  return `${name} ${replaceCss(typeof own === 'string' ? own : '', name)}`;
}
