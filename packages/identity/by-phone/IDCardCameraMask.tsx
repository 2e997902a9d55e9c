/*
 * Covers the camera image with shaded areas around a clear, bordered frame, and shows a hint and
 * an outline that depend on the side of the card. The frame's place follows from the fixed height
 * of the top band, and the exported center is computed from the same two constants, so both move
 * together.
 */
import { Colors } from '@pelloq/look';
import { Glyph } from '@pelloq/ui-kit/icon';
import { Text } from '@pelloq/ui-kit/text';
import { StyleSheet, View } from 'react-native';
import { authGlyphs } from '../look/authGlyphs';
import type { IDCardSide } from './idCardSide';

/**
 * The center lies at 178 + 220 / 2 = 288 from the top of the mask.
 */
const frameTop = 178;
const frameHeight = 220;

/** Vertical center of the ID card's frame on the camera screen. */
export const idCardFrameCenterY = frameTop + frameHeight / 2;

/**
 * `place` is measured from the inside of the frame's border, as the outline is positioned
 * absolutely within the frame.
 */
const outlines = {
  front: { hint: '请将身份证人像面放入框内', path: authGlyphs.idCardHead, size: 129, place: { top: 33, right: 18 } },
  back: { hint: '请将身份证国徽面放入框内', path: authGlyphs.idCardBack, size: 65, place: { top: 23, left: 22 } },
};

/** Overlay on the camera image with a frame for the ID card. */
export function IDCardCameraMask({ cardSide }: { cardSide: IDCardSide }) {
  const { hint, path, size, place } = outlines[cardSide];

  return (
    <View style={styles.mask}>
      <View style={[styles.shade, styles.top]}>
        <Text style={styles.hint}>{hint}</Text>
      </View>
      <View style={styles.row}>
        <View style={[styles.shade, styles.rest]} />
        <View style={styles.frame}>
          <Glyph path={path} size={size} color={Colors.White} style={[styles.outline, place]} />
        </View>
        <View style={[styles.shade, styles.rest]} />
      </View>
      <View style={[styles.shade, styles.rest]} />
    </View>
  );
}

/**
 * The mask ignores touches so that they reach the camera controls beneath it. The side areas share
 * the width that the frame leaves: 15 each on a screen 375 wide.
 */
const styles = StyleSheet.create({
  mask: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
  shade: { backgroundColor: 'rgba(1, 1, 1, 0.4)' },
  top: { height: frameTop, justifyContent: 'flex-end', paddingBottom: 40 },
  hint: { fontSize: 16, fontWeight: 'bold', textAlign: 'center', color: Colors.White },
  row: { flexDirection: 'row' },
  rest: { flex: 1 },
  frame: { width: 345, height: frameHeight, borderWidth: 2, borderColor: 'rgba(255, 149, 0, 1)' },
  outline: { position: 'absolute' },
});
