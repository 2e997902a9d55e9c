/*
 * Renders a fixed row of pictures, each with a failure mark in its corner and a caption below. It
 * has no props or state, so the row changes only with the `tips` table.
 */
import { LightBackgroundColors } from '@pelloq/look';
import { Glyph, Icon } from '@pelloq/ui-kit/icon';
import { Text } from '@pelloq/ui-kit/text';
import { Palette } from '@pelloq/ui-kit/theme';
import { StyleSheet, View } from 'react-native';
import { authGlyphs } from '../look/authGlyphs';

/**
 * `as const` keeps the picture names as literal types, so they can index `authGlyphs`. They also
 * serve as React keys and must be unique.
 */
const tips = [
  { picture: 'will_promote_eye', text: '不要遮挡眼睛' },
  { picture: 'will_promote_hat', text: '不要戴帽' },
  { picture: 'will_promote_dark', text: '光线不要太暗' },
] as const;

/** Illustrated tips on what to avoid during a face check. */
export const FaceCheckTips = () => (
  <View style={styles.row}>
    {tips.map(({ picture, text }) => (
      <View key={picture} style={styles.tip}>
        <View style={styles.picture}>
          <Glyph path={authGlyphs[picture]} size={52} color={Palette.Theme.Primary} />
          <Icon name="ictoasts_fail_c" size={22} color={Palette.Theme.Warning} style={styles.mark} />
        </View>
        <Text style={styles.text}>{text}</Text>
      </View>
    ))}
  </View>
);

/**
 * Tips share the width equally. In a 345 wide row, two gaps of 12 leave 321, so each picture is
 * 107 wide, just under its limit of 108.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 12 },
  tip: { flex: 1, alignItems: 'center', gap: 10 },
  picture: {
    width: '100%',
    maxWidth: 108,
    aspectRatio: 1,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 12,
    backgroundColor: LightBackgroundColors.blue,
  },
  mark: { position: 'absolute', right: 8, bottom: 8 },
  text: { fontSize: 13, color: Palette.Text.Subordinate },
});
