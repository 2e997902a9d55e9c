import { createContext, use } from 'react';
import { StyleSheet } from 'react-native';
import { Palette } from '../theme';
import { Touchable } from '../touchable';

type Outdated = {
  isDimmed: boolean;
  /** Loads the rows anew; none while that is under way. */
  retry?: () => void;
};

/** Around a list whose rows are out of date. */
export const OutdatedRows = createContext<Outdated | undefined>(undefined);

/** Lies over a row that is out of date and takes its presses. When no newer ones could be loaded, each tries again. */
export function OutdatedCover() {
  const outdated = use(OutdatedRows);
  if (!outdated) return null;
  return (
    <Touchable
      accessible={false}
      pressedStyle={null}
      onPress={outdated.retry}
      style={[StyleSheet.absoluteFill, outdated.isDimmed && styles.veil]}
    />
  );
}

const styles = StyleSheet.create({
  veil: { backgroundColor: Palette.Theme.White, opacity: 0.5 },
});
