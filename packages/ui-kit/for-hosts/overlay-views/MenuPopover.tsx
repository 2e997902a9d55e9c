/*
 * Shows a list of actions as a menu inside a Popover, with dividers between the rows. The Popover
 * draws the trigger, finds its position and reports close requests, while this component only
 * reports the selected action. It holds no state, so the caller opens and closes the menu through
 * `visible`.
 */
import { Fragment, isValidElement, type ReactElement } from 'react';
import { Image, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Divider } from '../../divider';
import { Text } from '../../text';
import { Palette } from '../../theme';
import { Touchable } from '../../touchable';
import { Popover, type PopoverProps } from './Popover';

export type MenuAction = {
  text: string;
  /** Icon element or image URL. */
  icon?: ReactElement | string;
  /**
   * Turns off presses and changes the text color. The icon looks the same.
   */
  disabled?: boolean;
  /**
   * Applied after the default row style, so it can override it.
   */
  style?: StyleProp<ViewStyle>;
};

/**
 * `children` is left out because the menu rows fill the bubble.
 */
export type MenuPopoverProps = Omit<PopoverProps, 'children'> & {
  actions?: MenuAction[];
  /** Called with the selected action. The menu stays open until the caller closes it. */
  onSelect?: (action: MenuAction, index: number) => void;
};

export function MenuPopover({ actions = [], onSelect, ...popover }: MenuPopoverProps) {
  // The label stands before the spread props, so a caller can replace it. Rows are keyed by index,
  // which allows two actions with the same text. An icon that is neither a string nor an element
  // is skipped.
  return (
    <Popover aria-label="菜单" {...popover}>
      <View role="menu">
        {actions.map((action, index) => (
          <Fragment key={index}>
            {index > 0 && <Divider />}
            <Touchable
              role="menuitem"
              disabled={action.disabled}
              style={[styles.row, action.style]}
              onPress={() => onSelect?.(action, index)}
            >
              {typeof action.icon === 'string' ? (
                <Image source={{ uri: action.icon }} style={styles.picture} />
              ) : (
                isValidElement(action.icon) && <View style={styles.icon}>{action.icon}</View>
              )}
              <Text style={action.disabled ? styles.disabled : styles.text}>{action.text}</Text>
            </Touchable>
          </Fragment>
        ))}
      </View>
    </Popover>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', marginHorizontal: 10, paddingVertical: 16, paddingHorizontal: 14 },
  icon: { marginRight: 10 },
  picture: { width: 18, height: 18, marginRight: 10 },
  text: { color: Palette.Text.Primary },
  disabled: { color: Palette.Text.Tip },
});
