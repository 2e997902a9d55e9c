import { AppButton } from '@pelloq/forms/app-button';
import { BottomActionBar } from '@pelloq/forms/bottom-action-bar';

type BottomButton = {
  title: string;
  themeColor?: string;
  disabled?: boolean;
  loading?: boolean;
  onPress?: () => void;
};

/** Button for the bottom of a screen. The caller has to wrap it in a `BottomActionBar`. */
export const SingleBottomActionBtn = ({ title, disabled, ...button }: BottomButton & { plain?: boolean }) => (
  <AppButton {...button} text={title} aria-label={title} disable={disabled} />
);

/** Bar with two buttons at the bottom of a screen. The primary action is on the right. */
export const TwoBottomActionBtn = ({ leftBtn, rightBtn }: { leftBtn: BottomButton; rightBtn: BottomButton }) => (
  <BottomActionBar>
    <SingleBottomActionBtn plain {...leftBtn} />
    <SingleBottomActionBtn {...rightBtn} />
  </BottomActionBar>
);
