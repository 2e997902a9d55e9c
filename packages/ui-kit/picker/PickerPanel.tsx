/*
 * Keeps the picker's selection while the user turns the wheels, and hands it over on confirm.
 * `PickerView` reports each change, the panel stores it in `choice` and passes the values back as
 * `defaultValues`. A touch on the views above or below the wheels settles them first, so that the
 * press that follows finds the centered rows in `choice`.
 */
import { type ReactNode, useRef, useState } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View } from 'react-native';
import { Divider } from '../divider';
import { useLocaleConsumer } from '../locale';
import { Text } from '../text';
import { Touchable } from '../touchable';
import { type PickerReport, PickerView, type PickerViewHandle, type PickerViewProps } from './PickerView';
import type { PickerValue } from './selection';

type HeaderStyles = { cancle?: StyleProp<TextStyle>; title?: StyleProp<TextStyle>; confirm?: StyleProp<TextStyle> };

/**
 * `ref` and `defaultValues` are left out because the panel sets them itself, to settle the wheels
 * and to control their selection.
 */
export type PickerPanelProps<Item extends object> = Omit<
  PickerViewProps<Item>,
  'ref' | 'defaultValues' | 'containerStyle'
> & {
  /** Initially selected values. They are also restored after a cancel. */
  values?: PickerValue[];
  /**
   * Called by both default buttons. The panel doesn't hide itself, so the parent has to do it.
   */
  onRequestClose?: () => void;
  /** Called with the selected values, after `onRequestClose`. */
  onConfirm?: (values: PickerValue[], report: PickerReport<Item>) => void;
  title?: string;
  cancleText?: string;
  confirmText?: string;
  textStyles?: HeaderStyles;
  /**
   * Like the texts and their styles, these only apply to the default header and are ignored with
   * `renderTopView`.
   */
  testIDs?: { cancleBtn?: string; titleTxt?: string; confirmBtn?: string };
  /** Replaces the header. */
  renderTopView?: (getValues: () => PickerValue[]) => ReactNode;
  renderBottomView?: (getValues: () => PickerValue[]) => ReactNode;
};

/**
 * Content of a picker modal: a header with two buttons, and the wheels. Manages the selection until it is confirmed.
 */
export function PickerPanel<Item extends object>({
  values = [],
  onChange,
  onRequestClose,
  onConfirm,
  title,
  cancleText,
  confirmText,
  textStyles = {},
  testIDs = {},
  renderTopView,
  renderBottomView,
  ...wheels
}: PickerPanelProps<Item>) {
  const { componentLocal } = useLocaleConsumer('Picker');
  // `values` is read here on mount only. A later change of the prop reaches the selection only
  // through a cancel. The report stays empty until the wheels send their first one.
  const [choice, setChoice] = useState<{ values: PickerValue[]; report: PickerReport<Item> }>({
    values,
    report: { columns: [], items: [] },
  });
  // Belongs to one render. A custom view should call the function it received last, since an older
  // one returns older values.
  const getValues = () => choice.values;
  const view = useRef<PickerViewHandle>(null);

  /** Stops the wheels before the press is handled, so that it uses the rows that are currently centered. */
  const settle = () => {
    view.current?.settle();
    // Leaves the touch to the button under the finger. With true, this view would become the
    // responder and the button would get no press.
    return false;
  };

  function cancel() {
    // Matters if the panel stays mounted after closing: the next opening then starts from `values`
    // and not from the abandoned choice.
    setChoice({ ...choice, values });
    onRequestClose?.();
  }

  function confirm() {
    onRequestClose?.();
    onConfirm?.(choice.values, choice.report);
  }

  return (
    <>
      <View onStartShouldSetResponderCapture={settle}>
        {renderTopView ? (
          renderTopView(getValues)
        ) : (
          <>
            <View style={styles.header}>
              <Touchable style={styles.button} onPress={cancel} testID={testIDs.cancleBtn}>
                <Text style={[styles.action, textStyles.cancle]}>{cancleText ?? componentLocal.cancleText}</Text>
              </Touchable>
              <Text numberOfLines={1} style={[styles.title, textStyles.title]} testID={testIDs.titleTxt}>
                {title ?? componentLocal.titleTxt}
              </Text>
              <Touchable style={styles.button} onPress={confirm} testID={testIDs.confirmBtn}>
                <Text style={[styles.action, textStyles.confirm]}>{confirmText ?? componentLocal.confirmText}</Text>
              </Touchable>
            </View>
            <Divider />
          </>
        )}
      </View>
      <PickerView
        {...wheels}
        ref={view}
        defaultValues={choice.values}
        onChange={(next, report) => {
          setChoice({ values: next, report });
          onChange?.(next, report);
        }}
      />
      {renderBottomView && <View onStartShouldSetResponderCapture={settle}>{renderBottomView(getValues)}</View>}
    </>
  );
}

/**
 * The equal button widths keep the title centered, and a long title is cut between them.
 */
const styles = StyleSheet.create({
  header: { flexDirection: 'row', alignItems: 'center', height: 44 },
  button: { width: 80, height: 44, alignItems: 'center', justifyContent: 'center' },
  action: { fontSize: 16 },
  title: { flex: 1, fontSize: 18, textAlign: 'center' },
});
