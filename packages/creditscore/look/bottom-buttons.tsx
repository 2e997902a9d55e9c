import { AppButton } from '@pelloq/forms/app-button';
import { BottomBar } from '@pelloq/forms/bottom-bar';

type BottomButton = {
  title: string;
  themeColor?: string;
  disabled?: boolean;
  loading?: boolean;
  onPress?: () => void;
};

/** Stands in a bar of its caller's. */
export const SingleBottomActionBtn = ({ title, disabled, ...button }: BottomButton & { plain?: boolean }) => (
  <AppButton {...button} text={title} aria-label={title} disable={disabled} />
);

/** The foot of a screen with two things to do, the likelier one on the right. */
export const TwoBottomActionBtn = ({ leftBtn, rightBtn }: { leftBtn: BottomButton; rightBtn: BottomButton }) => (
  <BottomBar>
    <SingleBottomActionBtn plain {...leftBtn} />
    <SingleBottomActionBtn {...rightBtn} />
  </BottomBar>
);
