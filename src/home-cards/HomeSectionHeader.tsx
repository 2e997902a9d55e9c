import { Colors } from '@pelloq/look';
import { Text } from '@pelloq/ui-kit/text';
import { Touchable } from '@pelloq/ui-kit/touchable';
import { useNavigation } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { Image, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Images } from '../images';
import type { RootRoutes } from '../routes';

type HomeSectionHeaderProps = {
  title: string;
  /** Shows a "更多" (more) link at the right end instead of `rightItem`. */
  more?: boolean;
  rightItem?: ReactNode;
  /** Called when the right end of the header is pressed. By default, this opens the screen `link`. */
  onPress?: () => void;
  link?: keyof RootRoutes;
  style?: StyleProp<ViewStyle>;
};

export function HomeSectionHeader({ title, more = false, rightItem, onPress, link, style }: HomeSectionHeaderProps) {
  const navigation = useNavigation();
  const press = onPress ?? (link && (() => navigation.navigate(link as never)));

  return (
    <View style={[styles.header, style]}>
      <Text role="heading" style={styles.title}>
        {title}
      </Text>
      {(more || rightItem) && (
        <Touchable hitSlop={hitSlop} onPress={press} style={styles.right}>
          {more ? (
            <>
              <Text style={styles.more}>更多</Text>
              <Image source={Images.ic_arrow_right} style={styles.arrow} />
            </>
          ) : (
            rightItem
          )}
        </Touchable>
      )}
    </View>
  );
}

/** Extends the press area further up than down, because the tabs below the header have press areas of their own. */
const hitSlop = { top: 20, right: 13, bottom: 13, left: 13 };

const styles = StyleSheet.create({
  header: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', paddingTop: 16 },
  title: { fontSize: 16, fontWeight: 'bold', color: Colors.PrimaryFontColor },
  right: { flexDirection: 'row', alignItems: 'center' },
  more: { fontSize: 13, color: Colors.PlaceholderTextColor },
  arrow: { width: 12, height: 12 },
});
