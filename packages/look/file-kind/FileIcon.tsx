/*
 * Draws the glyph of a file type in that type's own color.
 */
import { Glyph } from '@pelloq/ui-kit/icon';
import type { StyleProp, ViewStyle } from 'react-native';
import { fileGlyphs } from './fileGlyphs';

export type FileIconName = keyof typeof fileGlyphs;

/**
 * The `Record` type makes compilation fail if a glyph is added without a color.
 */
const colors: Record<FileIconName, string> = {
  ic_jpg: '#12A5B8',
  ic_rar: '#8A6FE8',
  ic_pdf: '#E5484D',
  ic_ppt: '#F2792B',
  ic_xls: '#1F9D61',
  ic_doc: '#2F7CF6',
  ic_folder: '#F5B83D',
};

export type FileIconProps = { name: FileIconName; size?: number; style?: StyleProp<ViewStyle> };

export function FileIcon({ name, size = 24, style }: FileIconProps) {
  return <Glyph path={fileGlyphs[name]} color={colors[name]} size={size} style={style} />;
}
