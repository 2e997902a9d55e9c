/*
 * Derives the icon, the label and part of the key from the same `nameOf` result, so callers can
 * pass attachments of any shape without converting them.
 */
import { Text } from '@pelloq/ui-kit/text';
import { Touchable } from '@pelloq/ui-kit/touchable';
import { StyleSheet, View } from 'react-native';
import { Colors } from '../colors';
import { FileIcon } from './FileIcon';
import { getFileImage } from './fileKind';

/**
 * `File` is a type parameter here and hides the global type of that name.
 */
type FileChipsProps<File> = {
  files: File[];
  nameOf: (file: File) => string | undefined;
  /** Text color of the filenames. */
  color?: string;
  /**
   * `index` is the position in `files`, which tells apart attachments with equal names.
   */
  onPress: (file: File, index: number) => void;
};

/** Wrapping row of attachments, each with an icon for its file type. Pressing one calls `onPress`. */
export const FileLinkRow = <File,>({ files, nameOf, color, onPress }: FileChipsProps<File>) => (
  <View style={styles.files}>
    {files.map((file, index) => (
      <Touchable key={`${index} ${nameOf(file)}`} onPress={() => onPress(file, index)} style={styles.file}>
        <FileIcon name={getFileImage(nameOf(file))} size={16} />
        <Text numberOfLines={1} ellipsizeMode="middle" style={[styles.name, color !== undefined && { color }]}>
          {nameOf(file)}
        </Text>
      </Touchable>
    ))}
  </View>
);

/**
 * `maxWidth` and the shrinking `name` keep a long filename within the row. It's shortened in the
 * middle, so its extension stays visible.
 */
const styles = StyleSheet.create({
  files: { flexShrink: 1, flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  file: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    maxWidth: '100%',
    padding: 8,
    borderRadius: 4,
    backgroundColor: Colors.PrimaryBgColor,
  },
  name: { flexShrink: 1, fontSize: 13, color: Colors.PrimaryFontColor },
});
