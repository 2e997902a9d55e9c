import {
  CacheCompsConstructor,
  CodeConstructor,
  normalizeSchema,
  type PageCodeContext,
  type PageSchema,
  type PageState,
  RuleCheckerCon,
  type Values,
} from '@pelloq/low-code-core';
import type { ElementEnv, ElementStyle, PageElement } from '@pelloq/low-code-element';
import { Query } from '@pelloq/ui-kit/query';
import { type ReactNode, type Ref, useImperativeHandle, useReducer, useState } from 'react';
import type { StyleProp } from 'react-native';
import { ElementBoundary } from './ElementBoundary';
import {
  GlobleStateContext,
  GlobleStateProvider,
  SchemaProvider,
  type SetGlobleState,
  useGlobleState,
} from './page-state';
import { RenderNode } from './RenderNode';
import { usePageLifecycle } from './usePageLifecycle';
import { initApi, initFormId, type ViewerHandle } from './viewerHandle';
import { type ElementCache, execVisitor, type Visitor } from './visitor';

export type ViewerCoreProps = {
  ref?: Ref<ViewerHandle>;
  schema?: PageSchema;
  state?: PageState;
  env?: Partial<ElementEnv>;
  Visitor?: Visitor;
  /** Data that page code can read as `props`. */
  customPropsData?: Values;
  /** Headers for the page's requests to trusted origins. */
  axiosHeaders?: Record<string, string>;
  transformer?: (source: string) => string;
  pageRef?: unknown;
  doc?: Document;
  style?: StyleProp<ElementStyle>;
  children?: ReactNode;
};

/**
 * Parses the schema again only when its content changes. The parsed schema also stores user input in loops over a fixed
 * list. The input would get lost if a new but equal schema were parsed on each render.
 */
function useReadSchema(given?: PageSchema) {
  const text = JSON.stringify(given);
  const [read, setRead] = useState(() => ({ text, schema: normalizeSchema(given) }));
  if (read.text !== text) setRead({ text, schema: normalizeSchema(given) });
  return read.schema;
}

/** Shows a low-code page. The page's code is only initialized on mount, so each page needs its own viewer. */
export function ViewerCore(page: ViewerCoreProps) {
  const [opening, reopen] = useReducer((count: number) => count + 1, 0);
  return <OpenPage key={opening} {...page} onReopen={reopen} />;
}

type OpenPageProps = ViewerCoreProps & { onReopen: () => void };

function OpenPage({ schema: given, state: initialState = {}, Visitor: visitor, onReopen, ...host }: OpenPageProps) {
  const schema = useReadSchema(given);
  const { code, ruler, cache } = useInitRef(visitor);
  const [, setGlobleState, pageState] = useGlobleState(initialState, code);

  const [handle] = useState(() => {
    code.setTransformer(host.transformer);
    const page = schema ?? ({} as PageSchema);
    initCode(page, setGlobleState, code, host.customPropsData, execVisitor(visitor, 'onCodeContext'));
    code.setDefaultAxiosHeaders(host.axiosHeaders);
    return initApi({ schema: page, setGlobleState, code, ruler, formIds: initFormId(schema) });
  });
  useImperativeHandle(host.ref, () => handle, [handle]);

  const data = usePageLifecycle(schema, code, onReopen);
  if (data.loading || data.error) return <Query queryResult={data} />;
  if (!schema || !Object.keys(schema).length) return null;
  const Wrapper = execVisitor(visitor, 'onGetViewerWrap');
  const page = (
    <RenderNode
      key={schema.id}
      nodeData={schema}
      cacheComponents={cache}
      ruler={ruler}
      util={code.getUtils()}
      Visitor={visitor}
      GlobleStateContext={GlobleStateContext}
      env={{ source: 'viewer', ...host.env }}
      eleRef={host.pageRef}
      customChild={host.children}
      doc={host.doc}
    />
  );

  return (
    <SchemaProvider value={{ schema }}>
      <GlobleStateProvider value={pageState}>
        <ElementBoundary>{Wrapper ? <Wrapper style={host.style}>{page}</Wrapper> : page}</ElementBoundary>
      </GlobleStateProvider>
    </SchemaProvider>
  );
}

/** Creates the objects that a page uses while it is open: its runtime, form validator and cache of elements. */
export function useInitRef(visitor?: Visitor) {
  const [objects] = useState(() => {
    const cache: ElementCache = execVisitor(visitor, 'onCache') ?? new CacheCompsConstructor<PageElement>();
    execVisitor(visitor, 'initLocalComp', cache);
    return { code: execVisitor(visitor, 'onCode') ?? new CodeConstructor(), ruler: new RuleCheckerCon(), cache };
  });
  return objects;
}

/** Connects the page's runtime to its state, runs the page's action code and loads the data sources. */
export function initCode(
  schema: PageSchema,
  setGlobleState: SetGlobleState,
  code: CodeConstructor,
  props: Values = {},
  custom?: PageCodeContext['custom'],
) {
  code.updateSchema(schema);
  code.setContext({
    setState: values =>
      setGlobleState({ id: 'common' }, (typeof values === 'function' ? values(code.state.common ?? {}) : values) ?? {}),
    setCompState: values => {
      const [[id, local] = []] = Object.entries(values);
      if (id) setGlobleState({ id }, local);
    },
    props,
    ...(custom && { custom }),
  });
  code.initActionCode(schema.actions?.init);
  code.initCommonState();
}
