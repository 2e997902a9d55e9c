/*
 * Shows a license plate editor in a modal: a row of character cells, a confirm button and a
 * keyboard. One plate state holds the characters and the selected cell; cell presses and keys
 * replace it, and both the row and the keyboard draw from it. The parent controls visibility, and
 * nothing here closes the modal after `onSurePress`, so the parent has to do that itself.
 */
import { Colors } from '@pelloq/look';
import { Button } from '@pelloq/ui-kit/button';
import { Icon } from '@pelloq/ui-kit/icon';
import { ModalWindow } from '@pelloq/ui-kit/modal';
import { Text } from '@pelloq/ui-kit/text';
import { Palette } from '@pelloq/ui-kit/theme';
import { Toast } from '@pelloq/ui-kit/toast';
import { Touchable } from '@pelloq/ui-kit/touchable';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { PlateInputRow } from './PlateInputRow';
import { PlateKeyGrid } from './PlateKeyGrid';
import { applyPlateKey, createLicensePlateInput, isPlateComplete } from './plate';

export type CarNumberKeyBoardProps = {
  modalVisible: boolean;
  /** Called when the user closes the sheet with its close button, the backdrop or the back key. */
  closeModal: () => void;
  /**
   * Background of the confirm button, also handed to the cells and the keyboard.
   */
  primaryColor: string;
  /** Initial characters of the plate. */
  inputDefault?: string[];
  /** Called with the eight characters of the plate. The last one is empty for plates with seven characters. */
  onSurePress: (inputs: string[]) => void;
};

/** Modal with a keyboard for entering a license plate number. Keeps the input while it is closed. */
export function CarNumberKeyBoard({
  modalVisible,
  closeModal,
  primaryColor,
  inputDefault = [],
  onSurePress,
}: CarNumberKeyBoardProps) {
  const [plate, setPlate] = useState(() => createLicensePlateInput(inputDefault));
  // Concerns the keyboard alone; the card stays visible without it.
  const [showKeyBord, setShowKeyBord] = useState(true);

  // Compares the default by content, because callers may pass a new array on each render, as the
  // `[]` fallback does. ['A', 'B'] gives "A,B" every time.
  const defaultText = inputDefault.join();
  const [lastDefaultText, setLastDefaultText] = useState(defaultText);
  // Setting state during rendering makes React render again at once, before the old plate is
  // shown. Storing the new text first ends the repetition. A changed default discards what the
  // user has entered.
  if (defaultText !== lastDefaultText) {
    setLastDefaultText(defaultText);
    setPlate(createLicensePlateInput(inputDefault));
  }

  // Has to stay below the hooks, which React requires in the same order on every render. The
  // component remains mounted while it returns null, and that preserves the input.
  if (!modalVisible) return null;

  const complete = isPlateComplete(plate);
  // The backdrop lies behind the card area, whose "box-none" lets presses beside the card fall
  // through to it and close the modal.
  return (
    <ModalWindow aria-label="车牌号" onBackPress={closeModal}>
      <Touchable
        accessible={false}
        pressedStyle={null}
        onPress={closeModal}
        style={[StyleSheet.absoluteFill, styles.backdrop]}
      />
      <View style={styles.cardArea} pointerEvents="box-none">
        <View style={styles.card}>
          <View style={styles.header}>
            <Touchable aria-label="关闭" hitSlop={20} onPress={closeModal} style={styles.close}>
              <Icon name="icnavigation_close" size={20} />
            </Touchable>
            <Text style={styles.title}>车牌号</Text>
          </View>
          <PlateInputRow
            plate={plate}
            primaryColor={primaryColor}
            onPress={inputIndex => {
              // Moves only the selection and keeps the characters. The keyboard must come back as
              // well, since its confirm key may have hidden it.
              setPlate({ ...plate, inputIndex });
              setShowKeyBord(true);
            }}
          />
          <Button
            style={[styles.sure, { backgroundColor: primaryColor }]}
            textStyle={styles.sureText}
            onPress={() => (complete ? onSurePress(plate.inputs) : Toast.fail('车牌号格式错误'))}
          >
            确定
          </Button>
        </View>
      </View>
      {showKeyBord && (
        <PlateKeyGrid
          inputIndex={plate.inputIndex}
          complete={complete}
          primaryColor={primaryColor}
          onPress={key => {
            // The confirm key edits nothing and doesn't report the plate; it hides the keyboard
            // once the plate is complete. Only the button in the card calls `onSurePress`.
            if (key.kind !== 'confirm') setPlate(applyPlateKey(plate, key));
            else if (complete) setShowKeyBord(false);
          }}
        />
      )}
    </ModalWindow>
  );
}

const styles = StyleSheet.create({
  backdrop: { backgroundColor: Palette.Ribs.Mask, cursor: 'auto' },
  cardArea: { flex: 1, justifyContent: 'center', paddingHorizontal: 40 },
  card: { padding: 20, borderRadius: 8, backgroundColor: Colors.White },
  header: { alignItems: 'center', justifyContent: 'center', height: 24 },
  close: { position: 'absolute', left: 0 },
  title: { fontSize: 16, fontWeight: 'bold', color: Palette.Text.Primary },
  sure: { alignSelf: 'stretch', height: 44, marginTop: 12, borderRadius: 8 },
  sureText: { fontSize: 16, color: Colors.White },
});
