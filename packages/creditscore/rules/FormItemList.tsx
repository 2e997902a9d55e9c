import { Text } from '@pelloq/ui-kit/text';
import { Touchable } from '@pelloq/ui-kit/touchable';
import { isValidElement, type ReactNode } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { Colors, DivideBorderStyles } from '../look';

export type FormItem = {
  /** Whether to mark the field as required with an asterisk. */
  must?: boolean | number;
  title: string;
  /** React elements are rendered as they are. Other values are rendered as text. */
  value: ReactNode;
  /** Action of the button in `value`. Pressing the rest of the row triggers it as well. */
  onPress?: () => void;
};

type FormItemListProps = { items: FormItem[]; titleStyle?: StyleProp<TextStyle>; valueStyle?: StyleProp<TextStyle> };

/** List of rows with a title and a value or input field. Used in forms and on read-only pages. */
export const FormItemList = ({ items, titleStyle, valueStyle }: FormItemListProps) => (
  <View style={styles.list}>
    {items.map((item, index) => (
      // Includes the index, because several rows may have the same title.
      <FormRow key={`${index}_${item.title}`} onPress={item.onPress}>
        <FormItemTitle must={item.must} title={item.title} titleStyle={titleStyle} />
        {isValidElement(item.value) ? (
          <View style={styles.side}>{item.value}</View>
        ) : (
          <Text style={[styles.value, valueStyle]}>{item.value}</Text>
        )}
      </FormRow>
    ))}
  </View>
);

const FormRow = ({ onPress, children }: { onPress?: () => void; children: ReactNode }) =>
  onPress ? (
    <Touchable accessible={false} onPress={onPress} style={[styles.row, DivideBorderStyles.bottom]}>
      {children}
    </Touchable>
  ) : (
    <View style={[styles.row, DivideBorderStyles.bottom]}>{children}</View>
  );

type FormItemTitleProps = Pick<FormItem, 'must' | 'title'> & {
  style?: StyleProp<ViewStyle>;
  titleStyle?: StyleProp<TextStyle>;
};

export const FormItemTitle = ({ must, title, style, titleStyle }: FormItemTitleProps) => (
  <View style={[styles.titleSide, style]}>
    {Boolean(must) && <Text style={styles.star}>*</Text>}
    <Text numberOfLines={1} style={[styles.title, titleStyle]}>
      {title}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  list: { marginHorizontal: 15 },
  row: { flexDirection: 'row', alignItems: 'flex-start', minHeight: 50, paddingBottom: 14 },
  titleSide: { maxWidth: '50%', marginRight: 10, marginTop: 14 },
  star: { position: 'absolute', left: -10, fontSize: 15, lineHeight: 22, color: Colors.DangerColor },
  title: { fontSize: 15, lineHeight: 22, color: Colors.PrimaryFontColor },
  side: { flex: 1 },
  value: { flex: 1, marginTop: 14, fontSize: 15, lineHeight: 22, textAlign: 'right', color: Colors.SecondaryFontColor },
});
