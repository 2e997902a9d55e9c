/*
 * Draws one star of a rating as a pressable radio button. The star keeps no state: it compares its
 * `position` with the `rating` it is given and reports a press through `onPress`, so its look
 * changes when the caller passes a new `rating`.
 */
import { Image, type ImageSourcePropType, type ImageStyle, type StyleProp, StyleSheet } from 'react-native';
import { Touchable } from '../../touchable';
import { STAR_IMAGE, STAR_SELECTED_IMAGE, STAR_SIZE } from './starImages';

export type StarStyleProps = {
  starImage?: ImageSourcePropType;
  starSelectedImage?: ImageSourcePropType;
  /** Color of filled stars. If set, filled stars are a tinted `starImage` instead of `starSelectedImage`. */
  selectedColor?: string;
  unSelectedColor?: string;
  size?: number;
  starStyle?: StyleProp<ImageStyle>;
};

type StarProps = StarStyleProps & {
  position: number;
  rating: number;
  disabled: boolean;
  onPress: () => void;
  testID: string;
};

export function Star({
  position,
  rating,
  disabled,
  onPress,
  testID,
  starImage = { uri: STAR_IMAGE },
  starSelectedImage = { uri: STAR_SELECTED_IMAGE },
  selectedColor,
  unSelectedColor,
  size = STAR_SIZE,
  starStyle,
}: StarProps) {
  // Positions count as filled up to the rating, but `aria-checked` below needs an exact match.
  // With a rating of 3, stars 1 to 3 are filled and star 3 alone is checked, as a radio group
  // expects.
  const isFilled = rating >= position;

  // `starStyle` comes last, so it can override the margin, size and tint.
  return (
    <Touchable
      testID={testID}
      role="radio"
      action="rate"
      aria-label={`${position}星`}
      aria-checked={rating === position}
      disabled={disabled}
      onPress={onPress}
    >
      <Image
        source={isFilled && !selectedColor ? starSelectedImage : starImage}
        resizeMode="contain"
        style={[
          styles.picture,
          { width: size, height: size, tintColor: isFilled && selectedColor ? selectedColor : unSelectedColor },
          starStyle,
        ]}
      />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  picture: { margin: 3 },
});
