import { useApplicationContext } from '@pelloq/application';
import {
  CodeConstructor,
  canCompileCode,
  type PageSchema,
  setTrackingServers,
  type Values,
} from '@pelloq/low-code-core';
import { type ElementStyle, pageElements } from '@pelloq/low-code-element';
import { toNativeStyle } from '@pelloq/low-code-element/native-style';
import { EmptyView } from '@pelloq/ui-kit/empty';
import { Toast } from '@pelloq/ui-kit/toast';
import { getTrustedOrigins } from '@pelloq/webview/trusted-origins';
import { type Ref, useState } from 'react';
import type { StyleProp } from 'react-native';
import { ElementBoundary } from './ElementBoundary';
import { ViewerCore } from './ViewerCore';
import type { ViewerHandle } from './viewerHandle';
import type { Visitor } from './visitor';

export type ViewerProps = {
  ref?: Ref<ViewerHandle>;
  schema?: PageSchema;
  /** Name of the environment: "qa", "stg" or "prd". */
  env?: string;
  /**
   * Data that page code can read as `props`. The parameters in the field `_axiosBaseParams` are added to every request
   * of the page.
   */
  customPropsData?: Values;
  /** Converts CSS styles of the schema to React Native styles. Replaces the viewer's own conversion. */
  handleStyle?: (style: Values) => StyleProp<ElementStyle>;
  /** Headers for the page's requests to the platform's own services. */
  axiosHeaders?: Record<string, string>;
};

/** Returns page code unchanged, since the runtime itself compiles it to code that phones support. */
export const transformJS = (source: string) => source;

/** Shows a low-code page, which is defined by a schema. */
export function Viewer({ env, handleStyle, ...page }: ViewerProps) {
  const { config } = useApplicationContext();
  const [visitor] = useState(() => {
    setTrackingServers(config.pageTracking ?? {});
    const { common, webHosts, auditUrl, lowCodeUrls } = config;
    return createVisitor(getTrustedOrigins({ common: { ...common, ...lowCodeUrls, auditUrl }, webHosts }), handleStyle);
  });
  const [canRun] = useState(canCompileCode);

  if (!canRun) return <EmptyView status="error" title="当前设备无法显示此页面，请在电脑端查看" />;
  if (!isReadable(page.schema)) return <EmptyView status="error" title="页面内容无法识别" />;
  return (
    // Also catches errors that occur before the first element renders: page code can change properties so that reading
    // them fails.
    <ElementBoundary>
      <ViewerCore {...page} env={{ envVariable: env }} Visitor={visitor} transformer={transformJS} />
    </ElementBoundary>
  );
}

/** Whether the schema can be shown. A missing or empty schema is valid and results in an empty page. */
function isReadable(schema: unknown) {
  if (schema === undefined || schema === null) return true;
  if (typeof schema !== 'object' || Array.isArray(schema)) return false;
  return !Object.keys(schema).length || 'component' in schema;
}

const createVisitor = (ownOrigins: string[], handleStyle: ViewerProps['handleStyle']): Visitor => ({
  onCode: () => new CodeConstructor(ownOrigins),
  onLoadComponent: {
    load: ({ component }) =>
      component ? (Object.hasOwn(pageElements, component) ? pageElements[component] : undefined) : null,
  },
  onLoadStyle: (_, style) => (handleStyle ? handleStyle(style) : toNativeStyle(style)),
  // Creates new functions, since untrusted page code could otherwise change the functions of `Toast`.
  onCodeContext: () => ({
    warn: text => Toast.info(text),
    ok: text => Toast.success(text),
    error: text => Toast.fail(text),
  }),
});
