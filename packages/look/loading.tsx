import { useApplicationContext } from '@pelloq/application';
import { Loading, type LoadingProps, useDelayedSpinner, useMarkSpinnerVisible } from '@pelloq/ui-kit/loading';
import { StyleSheet } from 'react-native';
import { Colors } from './colors';

type PrimaryLoadingProps = Omit<LoadingProps, 'color'> & {
  /** Shows the spinner immediately, as feedback for a press. By default, it only appears after a short delay. */
  atOnce?: boolean;
};

/** Loading overlay in the screen's primary color, with a background that separates it from the content below. */
export function PrimaryLoading({ atOnce = false, ...props }: PrimaryLoadingProps) {
  const { primaryColor } = useApplicationContext();
  const isLong = useDelayedSpinner();
  useMarkSpinnerVisible();
  return (
    (atOnce || isLong) && (
      <Loading
        backgroundStyle={styles.ground}
        loadingTextStyle={{ color: primaryColor }}
        {...props}
        color={primaryColor}
      />
    )
  );
}

const styles = StyleSheet.create({
  ground: { backgroundColor: Colors.White, boxShadow: `0 2px 12px ${Colors.DisabledColor}` },
});
