/*
 * Draws a pressable card for one way of verification, with a picture, two lines of text and an
 * arrow. The method selects the contents from a fixed table, and the press is left to the parent.
 */
import { Colors } from '@pelloq/look';
import { Gradient } from '@pelloq/ui-kit/gradient';
import { Glyph, Icon } from '@pelloq/ui-kit/icon';
import { Text } from '@pelloq/ui-kit/text';
import { Touchable } from '@pelloq/ui-kit/touchable';
import { StyleSheet, View } from 'react-native';
import { authGlyphs } from '../look/authGlyphs';
import type { AuthMethod } from '../routes';

/**
 * `as const` keeps the picture names as literal types, so they can index `authGlyphs`. A new
 * method needs an entry here, or the lookup below finds nothing to destructure.
 */
const methods = {
  face: { picture: 'will_head', title: '人脸认证', subtitle: '仅支持大陆人士' },
  phone: { picture: 'will_mobile', title: '手机认证', subtitle: '需要使用大陆手机号' },
} as const;

export function AuthMethodCard({ method, onPress }: { method: AuthMethod; onPress: () => void }) {
  const { picture, title, subtitle } = methods[method];

  return (
    <Touchable onPress={onPress}>
      <Gradient colors={['#35A8FF', '#2075FF']} direction="vertical" style={styles.card}>
        <View style={styles.picture}>
          <Glyph path={authGlyphs[picture]} size={52} color={Colors.White} />
        </View>
        <View style={styles.texts}>
          <Text style={styles.title}>{title}</Text>
          <Text style={styles.subtitle}>{subtitle}</Text>
        </View>
        <Icon name="icnavigation_arrow_right" size={20} color={Colors.White} />
      </Gradient>
    </Touchable>
  );
}

/**
 * `texts` takes the width left by the picture and the arrow, which pushes the arrow to the right
 * edge.
 */
const styles = StyleSheet.create({
  card: { flexDirection: 'row', alignItems: 'center', height: 109, paddingRight: 20, borderRadius: 8 },
  picture: { width: 90, alignItems: 'center' },
  texts: { flex: 1, gap: 10 },
  title: { fontSize: 22, fontWeight: '500', color: Colors.White },
  subtitle: { fontSize: 14, color: Colors.White },
});
