import { useState } from 'react';
import { View } from 'react-native';
import { PageFrame } from './PageFrame';
import type { WebViewProps } from './types';

export const areGlobalsLate = () => false;

/** The bare web page; `@pelloq/webview` adds the app's bridge, progress and failures to it. */
export function WebView({ style, ...props }: WebViewProps) {
  const [loads, setLoads] = useState(0);
  const { source } = props;
  return (
    <View style={style}>
      <PageFrame
        {...props}
        key={`${loads} ${'uri' in source ? source.uri : source.html}`}
        onReload={() => setLoads(loads + 1)}
      />
    </View>
  );
}
