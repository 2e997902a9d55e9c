/*
 * Lets the user pick at most one status to filter by. The choice is a draft held in the modal:
 * tapping a tag or the reset button only changes this draft, and the parent learns about it when
 * the user confirms. A parent opens the modal through the ref, and each opening starts again from
 * the filter that is in effect.
 */
import { FilterTag, TagModel } from '@pelloq/choosers/filter';
import { listBoxRoleProps } from '@pelloq/ui-kit/list-box';
import { Modal } from '@pelloq/ui-kit/modal';
import { ScrollView } from '@pelloq/ui-kit/scroll-view';
import { Text } from '@pelloq/ui-kit/text';
import { type Ref, useImperativeHandle, useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { Colors } from '../../look';
import { TwoBottomActionBtn } from '../../look/bottom-buttons';
import type { TemplateStatusOption } from './useTemplateStatusList';

export type EvaluationStateHandle = { show: () => void };

type EvaluationStateModelProps = {
  ref: Ref<EvaluationStateHandle>;
  statusData: TemplateStatusOption[];
  /** Code of the status that the list is currently filtered by. */
  value?: number;
  /**
   * Receives undefined if no status is selected, which stands for no filter by status.
   */
  onConfirm: (status?: TemplateStatusOption) => void;
};

/** Modal that slides in from the right, to filter tasks by status. */
export function EvaluationStateModel({ ref, statusData, value, onConfirm }: EvaluationStateModelProps) {
  // The drawer is 335 wide, or as wide as the window if that is narrower.
  const { width } = useWindowDimensions();
  const [visible, setVisible] = useState(false);
  // `value` only sets the first state here; later changes of the prop are picked up by `show`.
  const [chosen, setChosen] = useState(value);
  const close = () => setVisible(false);

  // Without a dependency list the handle is renewed on each render, so `show` sees the current
  // `value`. An empty list would make it go back to the value from the first render.
  useImperativeHandle(ref, () => ({
    show() {
      // Drops a draft that was never confirmed: with a filter of 20, choosing 30 and closing the
      // modal, the next opening shows 20 again.
      setChosen(value);
      setVisible(true);
    },
  }));

  return (
    <Modal
      aria-label="任务状态"
      visible={visible}
      position="right"
      width={Math.min(width, 335)}
      borderRadius={0}
      containerStyle={styles.drawer}
      onRequestClose={close}
    >
      <ScrollView style={styles.body}>
        <Text style={styles.title}>任务状态</Text>
        <View {...listBoxRoleProps} aria-label="任务状态" style={styles.options}>
          {statusData.map(({ code, desc }) => {
            // Decides what a tap does, too: tapping the selected tag clears the draft, and tapping
            // another one replaces it.
            const isChosen = code === chosen;
            return (
              <FilterTag
                key={code}
                title={desc}
                aria-selected={isChosen}
                model={isChosen ? TagModel.active : TagModel.normal}
                onPress={() => setChosen(isChosen ? undefined : code)}
                style={styles.option}
                tagStyle={{ color: isChosen ? Colors.LinkColor : Colors.PrimaryFontColor }}
              />
            );
          })}
        </View>
      </ScrollView>
      <TwoBottomActionBtn
        leftBtn={{ title: '重置', onPress: () => setChosen(undefined) }}
        rightBtn={{
          title: '确认',
          onPress() {
            // Looks up the whole option, because the draft only holds its code. After a reset no
            // code matches, so the parent gets undefined.
            onConfirm(statusData.find(({ code }) => code === chosen));
            close();
          },
        }}
      />
    </Modal>
  );
}

const styles = StyleSheet.create({
  // Needs no bottom padding, because its buttons already leave space for the phone's safe area.
  drawer: { paddingBottom: 0 },
  body: { flex: 1, paddingHorizontal: 10 },
  title: { padding: 5, paddingTop: 20, fontSize: 15, fontWeight: 'bold', color: Colors.PrimaryFontColor },
  options: { flexDirection: 'row', flexWrap: 'wrap' },
  option: { width: 90, height: 30 },
});
