import { createContext, use } from 'react';
import { StyleSheet } from 'react-native';
import { Palette } from '../theme';
import { Touchable } from '../touchable';

type Outdated = {
  isDimmed: boolean;
  /** Reloads the rows. Missing while they are loading. */
  retry?: () => void;
};

/** Set around a list while its rows are outdated and must not be pressed. */
export const RowCovers = createContext<Outdated | false>(false);

/** Covers an outdated row, so that it can't be pressed. After a failed reload, a press on the cover retries it. */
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
