import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { Text, type TextProps } from '../../text';
import { Palette } from '../../theme';
import { Touchable } from '../../touchable';
import type { SwipeableHandle } from './SwipeableView';

export type SwipeButton = {
  text?: string;
  /** Background color of the button. */
  color?: string;
  onPress?: () => void;
  /** Renders the button's content instead of the text. */
  renderItem?: () => ReactNode;
};

type SwipeButtons = { leftButtons?: SwipeButton[]; rightButtons?: SwipeButton[] };

/**
 * Creates the controller of a `SwipeCell`. It provides the cell's buttons, and the caller can open and close the cell
 * through `getHolder()`. This function isn't a hook, so components may call it anywhere. If a render creates a new
 * controller, the cell connects to the new one.
 */
export function SwipeCellController({
  leftButtons = [],
  rightButtons = [],
  children,
}: SwipeButtons & { children?: ReactNode }) {
  let holder: SwipeableHandle | undefined;

  return {
    leftButtons: leftButtons.map((button, index) => renderButton(button, index, styles.left)),
    rightButtons: rightButtons.map((button, index) => renderButton(button, index, styles.right)),
    children,
    setHolder(handle: SwipeableHandle | undefined) {
      holder = handle;
    },
    getHolder: () => holder,
  };
}

export type SwipeCellControllerRecord = ReturnType<typeof SwipeCellController>;

/** Creates the controller of a `SwipeCell` that contains only text. */
export function TextSwipeCellController({
  content,
  contentProps,
  ...buttons
}: SwipeButtons & { content: string; contentProps?: TextProps }) {
  return SwipeCellController({ ...buttons, children: renderTextRow(content, contentProps) });
}

function renderTextRow(content: string, props?: TextProps) {
  return (
    <Text {...props} style={[styles.row, props?.style]}>
      {content}
    </Text>
  );
}

function renderButton({ text, color, onPress, renderItem }: SwipeButton, key: number, textStyle: TextProps['style']) {
  return (
    <Touchable key={key} onPress={onPress} style={[styles.button, { backgroundColor: color }]}>
      {renderItem ? renderItem() : <Text style={[styles.text, textStyle]}>{text}</Text>}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  button: { flex: 1, justifyContent: 'center' },
  text: { fontSize: 16, color: Palette.Text.White },
  left: { marginRight: 24, textAlign: 'right' },
  right: { marginLeft: 24 },
  row: {
    height: 48,
    paddingLeft: 16,
    fontSize: 16,
    lineHeight: 48,
    color: Palette.Text.Primary,
    backgroundColor: Palette.Theme.White,
  },
});
