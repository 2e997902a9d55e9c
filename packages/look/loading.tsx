import { useApplicationContext } from '@pelloq/application';
import { Loading, type LoadingProps, useLongWait, useWaitingSign } from '@pelloq/ui-kit/loading';
import { StyleSheet } from 'react-native';
import { Colors } from './colors';

type PrimaryLoadingProps = Omit<LoadingProps, 'color'> & {
  /** Shows at once that a press has been heard; a short wait shows no sign otherwise. */
  atOnce?: boolean;
};

/** The kit's waiting box in the screen's own colour, on a ground that keeps it apart from what lies below. */
export function PrimaryLoading({ atOnce = false, ...props }: PrimaryLoadingProps) {
  const { primaryColor } = useApplicationContext();
  const isLong = useLongWait();
  useWaitingSign();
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
