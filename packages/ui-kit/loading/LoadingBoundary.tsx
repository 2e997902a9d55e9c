import { type ComponentType, type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Palette } from '../theme/palette';
import { Loading } from './Loading';
import { type ScreenCounts, ScreenCountsContext, SpinnerHiddenContext } from './screenCounts';
import { useDelayedSpinner } from './useDelayedSpinner';

export type BackInterceptorProps = { hideSpinner: () => void };

type LoadingBoundaryProps = {
  /** Height of the area at the top that is never blocked, such as the header with its back button. */
  top?: number;
  /**
   * Component that is rendered while a form is being submitted. When the user goes back, it has to call `hideSpinner`
   * instead of leaving the screen.
   */
  BackInterceptor?: ComponentType<BackInterceptorProps>;
  children: ReactNode;
};

/**
 * Wraps a screen, and blocks it while the user is waiting for a response. After a moment it also shows a spinner,
 * unless the screen has one itself, such as in a button.
 */
export function LoadingBoundary({ top = 0, BackInterceptor, children }: LoadingBoundaryProps) {
  const [{ waits, spinners, inputs, submissions }, setCounts] = useState<ScreenCounts>(noCounts);
  const [isSpinnerHidden, setSpinnerHidden] = useState(false);
  if (isSpinnerHidden && submissions === 0) setSpinnerHidden(false);

  return (
    <>
      <ScreenCountsContext value={setCounts}>
        <SpinnerHiddenContext value={isSpinnerHidden}>{children}</SpinnerHiddenContext>
      </ScreenCountsContext>
      {BackInterceptor && inputs > 0 && submissions > 0 && !isSpinnerHidden && (
        <BackInterceptor hideSpinner={() => setSpinnerHidden(true)} />
      )}
      {waits > 0 && !isSpinnerHidden && <Cover top={top} hasSpinner={spinners > 0} />}
    </>
  );
}

const noCounts: ScreenCounts = { waits: 0, spinners: 0, inputs: 0, submissions: 0 };

/** Lies over the screen and blocks all presses. */
function Cover({ top, hasSpinner }: { top: number; hasSpinner: boolean }) {
  const isLong = useDelayedSpinner(!hasSpinner);
  return (
    <View collapsable={false} style={[StyleSheet.absoluteFill, { top }]}>
      {isLong && <Loading backgroundStyle={styles.box} />}
    </View>
  );
}

const styles = StyleSheet.create({
  box: { backgroundColor: Palette.Theme.White, boxShadow: `0 2px 12px ${Palette.Ribs.Disable}` },
});
