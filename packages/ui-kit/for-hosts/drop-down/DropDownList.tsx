/*
 * Builds drop-down panels that hold an optional title and a list. The two simple variants turn
 * their choice options into list props through a list controller and pass these to `DropDownList`,
 * which wraps them in a panel controller. They are plain functions that return a controller, so
 * nothing appears until its `show` is called.
 */
import { StyleSheet, View } from 'react-native';
import { Text, type TextProps } from '../../text';
import { Palette } from '../../theme';
import { createPanelController, type PanelController } from './createPanelController';
import { type ListProps, ListView } from './ListView';
import {
  type GroupedChoiceProps,
  ListController,
  MutilpleChooseListController,
  type SingleChoiceProps,
} from './listControllers';

type PanelProps = {
  title?: string;
  titleProps?: TextProps;
  onCloseRequest?: () => void;
};

export type DropDownListProps<Value> = PanelProps & ListProps<Value>;

/** Creates a controller that shows and hides a panel with a title and a list. */
export function DropDownList<Value>({ onCloseRequest, ...list }: DropDownListProps<Value>): PanelController {
  // The title serves twice, as the visible heading and as the accessibility label of the panel.
  // `onCloseRequest` goes to the controller and doesn't reach the list.
  return createPanelController(() => <TitledList {...list} />, onCloseRequest, list.title);
}

export function SimpleDropDownList<Value>(props: PanelProps & SingleChoiceProps<Value>) {
  return DropDownList(ListController(props));
}

export function SimpleMutipleChooseDropDownList<Value>(props: PanelProps & GroupedChoiceProps<Value>) {
  return DropDownList(MutilpleChooseListController(props));
}

/**
 * An empty title renders no heading, so the list starts at the top of the panel.
 */
function TitledList<Value>({ title, titleProps, ...list }: Omit<DropDownListProps<Value>, 'onCloseRequest'>) {
  return (
    <View style={styles.panel}>
      {title ? (
        <Text {...titleProps} style={[styles.title, titleProps?.style]}>
          {title}
        </Text>
      ) : null}
      <ListView {...list} />
    </View>
  );
}

/**
 * `flexShrink` lets the panel get shorter than its content, so a long list scrolls instead of
 * running off the screen.
 */
const styles = StyleSheet.create({
  panel: { flexShrink: 1, backgroundColor: Palette.Theme.White },
  title: { padding: 16, fontSize: 16, fontWeight: 'bold', color: Palette.Text.Primary },
});
