/*
 * Draws a tab's picture, with a badge at its top right corner for a positive count.
 */
import { Colors } from '@pelloq/look';
import { Badge } from '@pelloq/ui-kit/badge';
import { Image, type ImageSourcePropType, StyleSheet, View } from 'react-native';

type TabIconProps = { source: ImageSourcePropType; count?: number };

export function TabIcon({ source, count = 0 }: TabIconProps) {
  // The comparison yields `false` for 0. A bare `count &&` would yield the number, which React
  // Native can't render outside a text element.
  return (
    <View>
      <Image source={source} style={styles.icon} />
      {count > 0 && (
        <Badge
          content={count}
          maxCount={99}
          position="top-right"
          countStyle={styles.count}
          color={Colors.DangerColor}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  icon: { width: 24, height: 24 },
  count: { fontSize: 9 },
});
