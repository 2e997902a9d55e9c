import { Colors } from '@pelloq/look';
import { Glyph } from '@pelloq/ui-kit/icon';
import { treeGlyphs } from './treeGlyphs';

/** A small tree: the sign for a row whose children can be shown. */
export function ExpandIcon({ color = Colors.PrimaryColor }: { color?: string }) {
  return <Glyph path={treeGlyphs.tree} size={20} color={color} />;
}
