import { Children, isValidElement, type ReactElement, type ReactNode } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View } from 'react-native';
import { Icon } from '../icon';
import { Text } from '../text';
import { CollapseLightTheme as colors, Palette } from '../theme';

export type CollapsePanelProps = {
  /** A text is drawn in the panel's own style, an element as it is. */
  title?: ReactNode;
  subTitle?: ReactNode;
  icon?: ReactElement;
  /** The texts are greyed and the panel can't be opened or closed. */
  disabled?: boolean;
  headerBackgroundColor?: string;
  titleColor?: string;
  subTitleColor?: string;
  /** Of the texts of a disabled panel. */
  discolor?: string;
  contentBackgroundColor?: string;
  contentTextColor?: string;
  titleSize?: number;
  subTitleSize?: number;
  children?: ReactNode;
};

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
        {drawText(title, [styles.title, { fontSize: titleSize, color: disabled ? discolor : titleColor }])}
        {drawText(subTitle, [styles.subTitle, { fontSize: subTitleSize, color: disabled ? discolor : subTitleColor }])}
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
  if (Children.toArray(children).some(isValidElement)) return children;
  return (
    <View style={[styles.content, { backgroundColor: contentBackgroundColor }]}>
      <Text style={[styles.contentText, { color: contentTextColor }]}>{children}</Text>
    </View>
  );
}

const drawText = (content: ReactNode, style: StyleProp<TextStyle>) =>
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
