/*
 * Renders a small tag in the purchaser color on light blue unless the caller passes other colors.
 */
import { LightBackgroundColors } from '@pelloq/look';
import { Tag } from '@pelloq/ui-kit/tag';
import { StyleSheet } from 'react-native';
import { PURCHASER_COLOR } from './purchaserColor';

type PALVEXTagProps = { title: string; color?: string; backgroundColor?: string };

export const PALVEXTag = ({
  title,
  color = PURCHASER_COLOR,
  backgroundColor = LightBackgroundColors.blue,
}: PALVEXTagProps) => (
  <Tag title={title} style={[styles.tag, { backgroundColor }]} titleStyle={[styles.title, { color }]} />
);

/**
 * The tag can shrink and takes at most 60% of its parent's width, which leaves room for
 * neighboring content when the title is long.
 */
const styles = StyleSheet.create({
  tag: { flexShrink: 1, maxWidth: '60%', paddingVertical: 3, paddingHorizontal: 8, borderRadius: 2 },
  title: { fontSize: 12, lineHeight: 16 },
});
