import { Colors } from '@pelloq/look';
import { Glyph } from '@pelloq/ui-kit/icon';
import { treeGlyphs } from './treeGlyphs';

/** Tree-shaped icon for the button that shows a node's children. */
export function ExpandIcon({ color = Colors.PrimaryColor }: { color?: string }) {
  return <Glyph path={treeGlyphs.tree} size={20} color={color} />;
}
