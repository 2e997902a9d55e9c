/*
 * Renders a page's plain text, link and HTML. Each element converts its value with `toDisplayText`
 * first, so a missing value becomes an empty string and an object its JSON.
 */
import { Text as KitText } from '@pelloq/ui-kit/text';
import { Palette } from '@pelloq/ui-kit/theme';
import { HtmlView, stripStyleTags } from '@pelloq/webview/html-view';
import { StyleSheet } from 'react-native';
import { type ElementProps, toDisplayText, toPositiveNumber } from '../element';
import { linkColor } from '../styles';
import { useOpenUrl } from '../useOpenUrl';

/**
 * `maxLines` may be a number or a string: "3" limits the text to 3 lines, while 0 or "abc" gives
 * undefined and so no limit.
 */
export function Text({ value, maxLines, style }: ElementProps & { value?: unknown; maxLines?: unknown }) {
  return (
    <KitText numberOfLines={toPositiveNumber(maxLines)} style={[styles.text, style]}>
      {toDisplayText(value)}
    </KitText>
  );
}

export function Link({ value, jumpUrl, style }: ElementProps & { value?: unknown; jumpUrl?: string }) {
  const openUrl = useOpenUrl();
  return (
    <KitText role="link" onPress={() => openUrl(jumpUrl)} style={[styles.link, style]}>
      {toDisplayText(value)}
    </KitText>
  );
}

export function HtmlBlock({ value, style }: ElementProps & { value?: unknown }) {
  return <HtmlView html={stripStyleTags(toDisplayText(value))} style={style} />;
}

const styles = StyleSheet.create({
  text: { fontSize: 13, color: Palette.Text.Normal },
  link: { color: linkColor },
});
