import { useState } from 'react';
import { View } from 'react-native';
import type { WebViewProps } from './types';
import { WebPageIframe } from './WebPageIframe';

export const canPageRunBeforeGlobals = () => false;

/** Plain web view. `@pelloq/webview` adds the bridge to the app, a progress bar and an error page. */
export function WebView({ style, ...props }: WebViewProps) {
  const [loads, setLoads] = useState(0);
  const { source } = props;
  return (
    <View style={style}>
      <WebPageIframe
        {...props}
        key={`${loads} ${'uri' in source ? source.uri : source.html}`}
        onReload={() => setLoads(loads + 1)}
      />
    </View>
  );
}
