/*
 * Shows a sheet with an optional title above one or more horizontally scrolling rows of choices.
 * The caller owns `visible`: the back key and the backdrop report through `onClose`, and a pressed
 * choice goes to `onSelect`, but none of them hides the sheet. `ShareSheet` splits the options
 * into rows according to `type`, and `ChoiceRow` draws each row.
 */
import { Fragment, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Divider } from '../../divider';
import { SheetWindow } from '../../modal';
import { useMouseDragScroll } from '../../mouse-drag';
import { ScrollView } from '../../scroll-view';
import { ShareSheetEnum } from '../../state/enums';
import { Text } from '../../text';
import { Palette, useComponentColors } from '../../theme';
import { Touchable } from '../../touchable';

/**
 * Callers may use a type with more fields. `onSelect` receives the whole object, so those fields
 * are available there.
 */
export type ShareChoice = { name: string };

export type ShareSheetProps<Choice extends ShareChoice> = {
  visible?: boolean;
  title?: string;
  /** One row of options, or a list of rows if `type` is "multiline". */
  options?: (Choice | Choice[])[];
  type?: `${ShareSheetEnum}`;
  /** Whether the back key calls `onClose`. Despite its name, this doesn't affect presses on the backdrop. */
  closeOnClickOverlay?: boolean;
  /** Whether a press on the backdrop calls `onClose`. Despite its name, this doesn't affect the back key. */
  closeOnPopstate?: boolean;
  onSelect?: (choice: Choice) => void;
  /** Called when the sheet should close. The caller has to set `visible` to false. */
  onClose?: () => void;
  color?: string;
  backgroundColor?: string;
};

export function ShareSheet<Choice extends ShareChoice>({
  visible = false,
  title,
  options = [],
  type = ShareSheetEnum.default,
  closeOnClickOverlay = true,
  closeOnPopstate = true,
  onSelect,
  onClose,
  color,
  backgroundColor,
}: ShareSheetProps<Choice>) {
  const colors = useComponentColors('ShareSheet', { color, backgroundColor });
  const insets = useSafeAreaInsets();
  // Together with `visible`, this decides whether the content is opaque. A sheet mounted as
  // visible shows its content at once; on a later opening the content stays transparent until
  // `openListener` fires. Setting `visible` to false hides the content immediately, and
  // `closeListener` resets the state for the next opening. Opacity is used because transparent
  // content still takes up its space in the panel.
  const [isOpen, setIsOpen] = useState(visible);

  return (
    <SheetWindow
      aria-label={title || '分享'}
      visible={visible}
      openTime={500}
      closeTime={300}
      openListener={() => setIsOpen(true)}
      closeListener={() => setIsOpen(false)}
      onBackPress={closeOnClickOverlay ? onClose : undefined}
      onBackdropPress={closeOnPopstate ? onClose : undefined}
      style={[styles.panel, { backgroundColor: colors.backgroundColor }]}
    >
      <View style={[styles.content, !(visible && isOpen) && styles.moving]}>
        {title ? <Text style={[styles.title, { color: colors.color }]}>{title}</Text> : null}
        <ScrollView contentContainerStyle={[styles.rows, { paddingBottom: insets.bottom }]}>
          {type === ShareSheetEnum.multiline ? (
            options.map((row, index) => (
              <Fragment key={index}>
                {index > 0 && <Divider style={styles.divider} />}
                <ChoiceRow choices={Array.isArray(row) ? row : [row]} onSelect={onSelect} />
              </Fragment>
            ))
          ) : (
            <ChoiceRow choices={options} onSelect={onSelect} />
          )}
        </ScrollView>
      </View>
    </SheetWindow>
  );
}

/**
 * An entry can still be an array here, because the default type passes `options` on without
 * unpacking them.
 */
type ChoiceRowProps<Choice extends ShareChoice> = {
  choices: (Choice | Choice[])[];
  onSelect?: (choice: Choice) => void;
};

/**
 * A separate component, because every row needs its own ref and drag hook, and hooks can't be
 * called in a loop over a varying number of rows.
 */
function ChoiceRow<Choice extends ShareChoice>({ choices, onSelect }: ChoiceRowProps<Choice>) {
  const scroller = useRef<ScrollView>(null);
  useMouseDragScroll(scroller);

  // An empty object or a nested array becomes a blank cell as wide as a choice. For example, `[a,
  // {}, b]` leaves a gap of 100 between `a` and `b`.
  return (
    <ScrollView ref={scroller} horizontal showsHorizontalScrollIndicator={false}>
      {choices.map((choice, index) =>
        Array.isArray(choice) || Object.keys(choice).length === 0 ? (
          <View key={index} style={styles.choice} />
        ) : (
          <Touchable key={index} style={styles.choice} onPress={() => onSelect?.(choice)}>
            <Text style={styles.name}>{choice.name}</Text>
          </Touchable>
        ),
      )}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  panel: { padding: 10, borderTopLeftRadius: 8, borderTopRightRadius: 8 },
  content: { flexShrink: 1 },
  moving: { opacity: 0 },
  title: { marginVertical: 10, fontSize: 14, textAlign: 'center' },
  rows: { flexGrow: 1 },
  divider: { marginVertical: 10 },
  choice: { width: 100, alignItems: 'center' },
  name: { marginTop: 3, color: Palette.Text.Primary },
});
