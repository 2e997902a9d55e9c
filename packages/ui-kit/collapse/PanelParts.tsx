/*
 * Supplies the header and the content of a collapsible panel, both fed from the same props object.
 * Text is wrapped in the panel's own styles, while React elements pass through untouched, so
 * colors and sizes given as props affect only plain text. Neither part handles presses or keeps
 * state; `isOpen` comes from outside.
 */
import { Children, isValidElement, type ReactElement, type ReactNode } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View } from 'react-native';
import { Icon } from '../icon';
import { Text } from '../text';
import { CollapseLightTheme as colors, Palette } from '../theme';

export type CollapsePanelProps = {
  /** A string gets the panel's text style. An element is rendered as it is. */
  title?: ReactNode;
  subTitle?: ReactNode;
  icon?: ReactElement;
  /** Greys out the texts and disables expanding and collapsing. */
  disabled?: boolean;
  headerBackgroundColor?: string;
  titleColor?: string;
  subTitleColor?: string;
  /** Text color of a disabled panel. */
  discolor?: string;
  /**
   * This color and `contentTextColor` have no effect when the children contain an element.
   */
  contentBackgroundColor?: string;
  contentTextColor?: string;
  titleSize?: number;
  subTitleSize?: number;
  children?: ReactNode;
};

/**
 * `disabled` only switches the text colors here; blocking the press is up to the component around
 * the header. A title passed as an element has to grey itself out. The arrow is turned by 180
 * degrees while the panel is open.
 */
export function PanelHeader({
  title,
  subTitle,
  icon,
  disabled = false,
  headerBackgroundColor = colors.headerBackgroundColor,
  titleColor = colors.titleColor,
  subTitleColor = colors.subTitleColor,
  discolor = colors.disabledColor,
  titleSize = 16,
  subTitleSize = 16,
  isOpen,
}: CollapsePanelProps & { isOpen: boolean }) {
  return (
    <View style={[styles.header, { backgroundColor: headerBackgroundColor }]}>
      {isValidElement(icon) && icon}
      <View style={styles.titles}>
        {renderText(title, [styles.title, { fontSize: titleSize, color: disabled ? discolor : titleColor }])}
        {renderText(subTitle, [
          styles.subTitle,
          { fontSize: subTitleSize, color: disabled ? discolor : subTitleColor },
        ])}
      </View>
      <Icon name="icgeneral_arrow" size={12} color={Palette.Text.Subordinate} style={isOpen && styles.turned} />
    </View>
  );
}

export function PanelContent({
  contentBackgroundColor = colors.contentBackgroundColor,
  contentTextColor = colors.contentTextColor,
  children,
}: CollapsePanelProps) {
  // One element among the children is enough to return all of them without the padded, colored
  // frame. Text mixed with elements then gets no `Text` around it, so such callers have to wrap it
  // themselves. Strings and numbers alone go on to the styled frame.
  if (Children.toArray(children).some(isValidElement)) return children;
  return (
    <View style={[styles.content, { backgroundColor: contentBackgroundColor }]}>
      <Text style={[styles.contentText, { color: contentTextColor }]}>{children}</Text>
    </View>
  );
}

/**
 * Missing content still yields an empty `Text`, so `titles` keeps two children and its
 * space-between layout holds the subtitle at the right edge.
 */
const renderText = (content: ReactNode, style: StyleProp<TextStyle>) =>
  isValidElement(content) ? content : <Text style={style}>{content}</Text>;

const styles = StyleSheet.create({
  header: { flexDirection: 'row', alignItems: 'center', minHeight: 56, paddingHorizontal: 12, borderRadius: 4 },
  titles: { flex: 1, flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  title: { flexShrink: 1 },
  subTitle: { marginRight: 6 },
  turned: { transform: [{ rotate: '180deg' }] },
  content: { paddingVertical: 12, paddingHorizontal: 15 },
  contentText: { fontSize: 14 },
});
