/*
 * Lays out one or two buttons in a bottom bar and gives both the same height and corner radius.
 */
import { AppButton } from '@pelloq/forms/app-button';
import { BottomActionBar } from '@pelloq/forms/bottom-action-bar';

type FooterOperateProps = {
  primaryTitle: string;
  /**
   * Affects only the primary button. The second one can still be pressed.
   */
  primaryDisable?: boolean;
  onPrimaryPress: () => void;
  /** Title of the second button. Omit to show only the primary button. */
  secondTitle?: string;
  /**
   * Has no effect without `secondTitle`, because the second button isn't rendered then.
   */
  onSecondPress?: () => void;
  height?: number;
  borderRadius?: number;
};

export const FooterOperate = ({
  primaryTitle,
  primaryDisable,
  onPrimaryPress,
  secondTitle,
  onSecondPress,
  height = 40,
  borderRadius = 4,
}: FooterOperateProps) => (
  <BottomActionBar>
    {secondTitle && <AppButton text={secondTitle} plain onPress={onSecondPress} style={{ height, borderRadius }} />}
    <AppButton text={primaryTitle} disable={primaryDisable} onPress={onPrimaryPress} style={{ height, borderRadius }} />
  </BottomActionBar>
);
