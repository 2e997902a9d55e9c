import { Text as KitText } from '@pelloq/ui-kit/text';
import { Palette } from '@pelloq/ui-kit/theme';
import { HtmlView, withoutStyles } from '@pelloq/webview/html-view';
import { StyleSheet } from 'react-native';
import { type ElementProps, toPositive, toText } from '../element';
import { linkColor } from '../styles';
import { useOpenUrl } from '../useOpenUrl';

export function Text({ value, maxLines, style }: ElementProps & { value?: unknown; maxLines?: unknown }) {
  return (
    <KitText numberOfLines={toPositive(maxLines)} style={[styles.text, style]}>
      {toText(value)}
    </KitText>
  );
}

export function Link({ value, jumpUrl, style }: ElementProps & { value?: unknown; jumpUrl?: string }) {
  const openUrl = useOpenUrl();
  return (
    <KitText role="link" onPress={() => openUrl(jumpUrl)} style={[styles.link, style]}>
      {toText(value)}
    </KitText>
  );
}

export function HtmlBlock({ value, style }: ElementProps & { value?: unknown }) {
  return <HtmlView html={withoutStyles(toText(value))} style={style} />;
}

const styles = StyleSheet.create({
  text: { fontSize: 13, color: Palette.Text.Normal },
  link: { color: linkColor },
});
