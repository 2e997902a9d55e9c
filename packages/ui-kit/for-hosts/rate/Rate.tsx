/*
 * Draws a row of stars and keeps the current rating in state. Each star gets its own position,
 * counted from 1, and the shared rating. A press stores a new rating, and so does a change of
 * `defaultRating`.
 */
import { useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Star, type StarStyleProps } from './Star';

export type RateProps = StarStyleProps & {
  /**
   * Starts at 3 if null or omitted.
   */
  defaultRating?: number | null;
  /** Number of stars. */
  count?: number | null;
  disabled?: boolean;
  onFinishRating?: (rating: number) => void;
  starContainerStyle?: StyleProp<ViewStyle>;
};

/** Star rating from 1 to `count`. */
export function Rate({
  defaultRating,
  count = 5,
  disabled = false,
  onFinishRating,
  starContainerStyle,
  ...look
}: RateProps) {
  const initialRating = defaultRating ?? 3;
  const [rating, setRating] = useState(initialRating);
  const [previousInitialRating, setPreviousInitialRating] = useState(initialRating);
  // Updating during render avoids showing the old rating first. The previous value must change
  // too, or this condition would stay true on each render. After a press on 5, a default that
  // stays 3 keeps the 5, while a change to 4 shows 4.
  if (initialRating !== previousInitialRating) {
    setPreviousInitialRating(initialRating);
    setRating(initialRating);
  }

  // A `count` of null draws no stars, because the default of 5 replaces only undefined.
  return (
    <View role="radiogroup" style={[styles.row, starContainerStyle]}>
      {Array.from({ length: count ?? 0 }, (_, index) => (
        <Star
          key={index}
          {...look}
          testID={`star_${index}`}
          position={index + 1}
          rating={rating}
          disabled={disabled}
          onPress={() => {
            // Runs on each press, even if the rating stays the same.
            onFinishRating?.(index + 1);
            setRating(index + 1);
          }}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
});
