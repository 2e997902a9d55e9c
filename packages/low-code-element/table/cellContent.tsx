import type { Values } from '@pelloq/low-code-core';
import { Text } from '@pelloq/ui-kit/text';
import { Palette } from '@pelloq/ui-kit/theme';
import type { ReactNode } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { toDisplayText } from '../element';
import { toNativeStyle } from '../native-style';

/**
 * Table cell content created by page code. Consists of plain objects, since React elements would give page code access
 * to the app's components.
 */
export type CellContent = string | number | boolean | null | undefined | CellContent[] | Drawn;
type Drawn = { type: string; props: Values; children: CellContent[] };

/** Replaces `React` in page code that renders table cells. Creates plain objects instead of React elements. */
export const cellElementFactory = {
  Fragment: 'fragment',
  createElement: (type: unknown, props: Values | null, ...children: CellContent[]): CellContent => {
    if (typeof type === 'function') return type({ ...props, children });
    return { type: String(type), props: props ?? {}, children };
  },
};

/** Whether a cell's content was created with `createElement`. Plain data can also have a `type` field. */
const isDrawn = (drawing: CellContent): drawing is Drawn =>
  typeof drawing === 'object' && drawing !== null && 'type' in drawing && drawing.props instanceof Object;

export function renderCellContent(drawing: CellContent, isInText = false): ReactNode {
  if (Array.isArray(drawing))
    return drawing.map((part, index) => <Part key={index} drawing={part} isInText={isInText} />);
  if (drawing === null || drawing === undefined || typeof drawing === 'boolean') return null;
  if (!isDrawn(drawing))
    return isInText ? toDisplayText(drawing) : <Text style={styles.text}>{toDisplayText(drawing)}</Text>;

  const { type, props, children } = drawing;
  const css = typeof props.style === 'object' && props.style !== null ? (props.style as Values) : {};
  if (type === 'img') {
    const size = {
      width: Number.parseFloat(String(props.width)) || 0,
      height: Number.parseFloat(String(props.height)) || 0,
    };
    return <Image source={{ uri: String(props.src ?? '') }} style={size} />;
  }
  if (type === 'div' && !isInText) return <View style={toNativeStyle(css)}>{renderCellContent(children)}</View>;
  return (
    <Text style={[!isInText && styles.text, toNativeStyle(css, 'text')]}>{renderCellContent(children, true)}</Text>
  );
}

const Part = ({ drawing, isInText }: { drawing: CellContent; isInText: boolean }) =>
  renderCellContent(drawing, isInText);

const styles = StyleSheet.create({
  text: { fontSize: 12, color: Palette.Text.Primary },
});
