/*
 * Puts a tree select into a modal and passes one set of props to both. Except for `title` and
 * `height`, each prop reaches both components, so a name that both know affects both.
 */
import { StyleSheet, useWindowDimensions } from 'react-native';
import { useLocaleConsumer } from '../locale';
import { Modal, type ModalProps } from '../modal';
import { Text } from '../text';
import { Palette } from '../theme';
import { TreeSelect, type TreeSelectProps } from './TreeSelect';

export type TreeSelectPickerProps = TreeSelectProps & Omit<ModalProps, 'children'> & { title?: string };

/** Bottom sheet with a title and a tree select. */
export function TreeSelectPicker({ title, height, ...props }: TreeSelectPickerProps) {
  const { componentLocal } = useLocaleConsumer('TreeSelect');
  const { height: windowHeight } = useWindowDimensions();

  const name = title ?? componentLocal.title;

  // A label in the props wins over the title, since the spread follows it. The height defaults to
  // 60% of the window, such as 480 of 800.
  return (
    <Modal aria-label={name} {...props} height={height ?? windowHeight * 0.6}>
      <Text style={styles.title}>{name}</Text>
      <TreeSelect {...props} />
    </Modal>
  );
}

const styles = StyleSheet.create({
  title: { paddingVertical: 10, fontSize: 16, textAlign: 'center', color: Palette.Text.Primary },
});
