/*
 * Lets the user choose on which side of their own decision the added approvers come, and explains
 * the consequence below the choice. Both looks draw from the same `positions` list: the buttons
 * work with the enum value, the check boxes with the index in the list. When `orSign` is set,
 * neither look is rendered and a fixed explanation takes the place of the tip.
 */
import { LightBackgroundColors } from '@pelloq/look';
import { CheckBoxGroupModel, MultipleCheckBox } from '@pelloq/ui-kit/checkbox';
import { Text } from '@pelloq/ui-kit/text';
import { Touchable } from '@pelloq/ui-kit/touchable';
import { StyleSheet, View } from 'react-native';
import { AddSignType } from '../../codes';
import { Colors } from '../../colors';

type AddSignPositionProps = {
  /**
   * Whether the decision of one approver is enough at the current node. Additional approvers then join this node, so
   * the user can't select whether they decide before or after.
   */
  orSign: boolean;
  /**
   * Keeps its value when `orSign` hides the choice. The countersign operation passes a position on
   * in either case, which is ADD_SIGN_BEFORE in the empty form.
   */
  value: AddSignType;
  onChange: (position: AddSignType) => void;
  /**
   * The sheet uses 'buttons' with the longer titles, the screen uses 'boxes' with the labels.
   */
  look: 'buttons' | 'boxes';
};

/**
 * The check boxes identify an option by its index here, so their data and the lookup in the change
 * handler have to use this same order.
 */
const positions = [
  {
    at: AddSignType.ADD_SIGN_BEFORE,
    title: '前加签',
    label: '在我之前',
    tip: '前加签代表加签审批人审批通过后，再次流转至您进行审批',
  },
  {
    at: AddSignType.ADD_SIGN_AFTER,
    title: '后加签',
    label: '在我之后',
    tip: '后加签代表您审批同意，审批流程会流转至加签审批人审批',
  },
];

/** Selection of whether additional approvers decide before or after the user. */
export function AddSignPosition({ orSign, value, onChange, look }: AddSignPositionProps) {
  // Index of the selected entry, used for both the initial check box and the tip. With
  // ADD_SIGN_AFTER it is 1, so the second box starts checked and the second tip is displayed. The
  // value has to be one of the listed positions, because an index of -1 has no tip to read.
  const chosen = positions.findIndex(({ at }) => at === value);

  return (
    <View style={styles.card}>
      <Text style={styles.title}>选择加签类型</Text>
      {!orSign && look === 'buttons' && (
        <View role="radiogroup" style={styles.buttons}>
          {positions.map(({ at, title }) => (
            <Touchable
              key={at}
              role="radio"
              aria-checked={at === value}
              onPress={() => onChange(at)}
              style={[styles.button, at === value && styles.chosen]}
            >
              <Text style={[styles.buttonTitle, at === value && styles.chosenTitle]}>{title}</Text>
            </Touchable>
          ))}
        </View>
      )}
      {!orSign && look === 'boxes' && (
        <MultipleCheckBox
          model={CheckBoxGroupModel.Single}
          shape="square"
          data={positions.map(({ label }) => label)}
          initSelectIndexs={[chosen]}
          onItemSelectIndexs={([index]) => onChange(positions[index].at)}
          container={styles.boxes}
        />
      )}
      <Text style={styles.tip}>
        {orSign ? '当前审批人层级为多人或签，加签审批人会增加至当前层级' : positions[chosen].tip}
      </Text>
    </View>
  );
}

/**
 * `chosen` and `chosenTitle` come after the base style in the style arrays, so their colors
 * override those of an unselected button.
 */
const styles = StyleSheet.create({
  card: { gap: 12, padding: 12, borderRadius: 4, backgroundColor: Colors.White },
  title: { fontSize: 16, fontWeight: 'bold', color: Colors.Text },
  buttons: { flexDirection: 'row', gap: 12 },
  button: {
    flex: 1,
    height: 36,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 4,
    backgroundColor: Colors.Grey,
  },
  chosen: { backgroundColor: LightBackgroundColors.blue },
  buttonTitle: { fontSize: 14, color: Colors.Text },
  chosenTitle: { color: Colors.PrimaryColor },
  boxes: { paddingHorizontal: 0, paddingBottom: 0 },
  tip: { fontSize: 13, lineHeight: 18, color: Colors.Label },
});
