import { createContext, use } from 'react';
import { StyleSheet } from 'react-native';
import { Palette } from '../theme';
import { Touchable } from '../touchable';

type Outdated = {
  isDimmed: boolean;
  /** Loads the rows anew; none while that is under way. */
  retry?: () => void;
};

/** Around a list whose rows are outdated and can't be pressed. */
export const RowCovers = createContext<Outdated | false>(false);

/** Lies over a row and takes its presses. When no newer rows could be loaded, each tries again. */
export function RowCover() {
  const cover = use(RowCovers);
  if (!cover) return null;
  return (
    <Touchable
      accessible={false}
      pressedStyle={null}
      onPress={cover.retry}
      style={[StyleSheet.absoluteFill, cover.isDimmed && styles.veil]}
    />
  );
}

const styles = StyleSheet.create({
  veil: { backgroundColor: Palette.Theme.White, opacity: 0.5 },
});
