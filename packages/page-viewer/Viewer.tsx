import { useApplicationContext } from '@pelloq/application';
import { CodeConstructor, canRunCode, type PageSchema, setBuryServers, type Values } from '@pelloq/low-code-core';
import { type ElementStyle, elements } from '@pelloq/low-code-element';
import { toNativeStyle } from '@pelloq/low-code-element/native-style';
import { EmptyView } from '@pelloq/ui-kit/empty';
import { Toast } from '@pelloq/ui-kit/toast';
import { trustedOrigins } from '@pelloq/webview/trusted-origins';
import { type Ref, useState } from 'react';
import type { StyleProp } from 'react-native';
import { ElementBoundary } from './ElementBoundary';
import { ViewerCore } from './ViewerCore';
import type { ViewerHandle } from './viewerHandle';
import type { Visitor } from './visitor';

export type ViewerProps = {
  ref?: Ref<ViewerHandle>;
  schema?: PageSchema;
  /** "qa", "stg" or "prd". */
  env?: string;
  /** What page code finds as its `props`; the record `_axiosBaseParams` in it goes with every request. */
  customPropsData?: Values;
  /** Turns the styles of the schema into those of the phone, in place of the viewer's own reading. */
  handleStyle?: (style: Values) => StyleProp<ElementStyle>;
  /** Sent with the page's requests to the app's own services. */
  axiosHeaders?: Record<string, string>;
};

/** The runtime itself writes the pages' code anew, in forms that the engines of phones know too. */
export const transformJS = (source: string) => source;

/** Shows a page that the platform describes by a schema. */
export function Viewer({ env, handleStyle, ...page }: ViewerProps) {
  const { config } = useApplicationContext();
  const [visitor] = useState(() => {
    setBuryServers(config.pageTracking ?? {});
    const { common, webHosts, auditUrl, lowCodeUrls } = config;
    return createVisitor(trustedOrigins({ common: { ...common, ...lowCodeUrls, auditUrl }, webHosts }), handleStyle);
  });
  const [canRun] = useState(canRunCode);

  if (!canRun) return <EmptyView status="error" title="当前设备无法显示此页面，请在电脑端查看" />;
  if (!isReadable(page.schema)) return <EmptyView status="error" title="页面内容无法识别" />;
  return (
    // Page code can change properties that are read before anything is drawn.
    <ElementBoundary>
      <ViewerCore {...page} env={{ envVariable: env }} Visitor={visitor} transformer={transformJS} />
    </ElementBoundary>
  );
}

/** An absent or empty schema is a page without content. */
function isReadable(schema: unknown) {
  if (schema === undefined || schema === null) return true;
  if (typeof schema !== 'object' || Array.isArray(schema)) return false;
  return !Object.keys(schema).length || 'component' in schema;
}

const createVisitor = (ownOrigins: string[], handleStyle: ViewerProps['handleStyle']): Visitor => ({
  onCode: () => new CodeConstructor(ownOrigins),
  onLoadComponent: {
    load: ({ component }) =>
      component ? (Object.hasOwn(elements, component) ? elements[component] : undefined) : null,
  },
  onLoadStyle: (_, style) => (handleStyle ? handleStyle(style) : toNativeStyle(style)),
  // Page code can change the functions that it is given, so it gets none of the app's.
  onCodeContext: () => ({
    warn: text => Toast.info(text),
    ok: text => Toast.success(text),
    error: text => Toast.fail(text),
  }),
});
