/*
 * Draws a star from the tender it is given and passes presses to the shared toggle with the code,
 * source and state shown. It keeps no state of its own, so the star changes when the parent passes
 * an updated record.
 */
import { Touchable } from '@pelloq/ui-kit/touchable';
import { Image, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { Images } from '../images';
import { useToggleFavourite } from './favouriteState';
import type { TenderRecord } from './tender';

type CollectStarProps = { tender: TenderRecord; style?: StyleProp<ViewStyle> };

/**
 * A record without isCollected is drawn unchecked and passes false to the toggle.
 */
export function FavouriteStar({ tender: { tenderCode, source, isCollected = false }, style }: CollectStarProps) {
  const toggle = useToggleFavourite();

  return (
    <Touchable
      role="checkbox"
      aria-checked={isCollected}
      aria-label="收藏"
      hitSlop={14}
      onPress={() => toggle(tenderCode, source, isCollected)}
      style={style}
    >
      <Image source={isCollected ? Images.ic_collect_checked : Images.ic_collect_unchecked} style={styles.star} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  star: { width: 16, height: 16 },
});
