import { Colors } from '@pelloq/look';
import { useOpenAfterRequest } from '@pelloq/records/open-after-request';
import { EmptyView } from '@pelloq/ui-kit/empty';
import { ActivityIndicator } from '@pelloq/ui-kit/loading';
import { useBackKeyHandler } from '@pelloq/ui-kit/overlay';
import { listScrollComponentProps } from '@pelloq/ui-kit/scroll-view';
import { Text } from '@pelloq/ui-kit/text';
import { type ReactNode, type Ref, useImperativeHandle } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { DirectoryHeader } from './DirectoryHeader';
import { DirectoryRow } from './DirectoryRow';
import { isImage } from './fileKinds';
import { open } from './open';
import { type DirectoryListingOptions, useDirectoryListing } from './useDirectoryListing';

export type DirectoryViewerReference = {
  /** Goes back to the previous directory. Returns false if this is the first one. */
  pop: () => boolean;
};

export type DirectoryViewerProps = DirectoryListingOptions & {
  ref?: Ref<DirectoryViewerReference>;
  title?: string;
  /** Label of an optional button on the right side of the header. */
  rightTitle?: string;
  onRightTitlePress?: () => void;
  /** Replaces the default header. */
  renderHeader?: () => ReactNode;
  /** Called when the back button is pressed in the first directory. */
  onRequestClose?: () => void;
};

/** File browser: lists the files of a directory. Pressing an entry opens the file or subdirectory. */
export function DirectoryViewer({
  ref,
  title,
  rightTitle,
  onRightTitlePress,
  renderHeader,
  onRequestClose,
  ...listing
}: DirectoryViewerProps) {
  const { files, isLoading, failure, counts, sizes, push, pop } = useDirectoryListing(listing);
  // `useOpenAfterRequest` shows a spinner until its first callback is done, and a toast if that callback fails.
  // Documents are opened there. Pictures are opened in the second callback, since `open` only resolves once the user
  // has closed the picture.
  const openFile = useOpenAfterRequest(
    async (path: string) => {
      if (!isImage(path)) await open({ path });
      return path;
    },
    path => isImage(path) && open({ path }),
  );

  useImperativeHandle(ref, () => ({ pop }));
  useBackKeyHandler(pop);

  return (
    <View style={styles.viewer}>
      {renderHeader ? (
        renderHeader()
      ) : (
        <DirectoryHeader
          title={title}
          rightTitle={rightTitle}
          onRightTitlePress={onRightTitlePress}
          onBack={() => pop() || onRequestClose?.()}
        />
      )}
      <FlatList
        {...listScrollComponentProps}
        data={files}
        keyExtractor={({ path }) => path}
        showsVerticalScrollIndicator={false}
        contentContainerStyle={files.length === 0 && styles.empty}
        ListEmptyComponent={isLoading || failure !== undefined ? null : <EmptyView title="暂无文件" />}
        renderItem={({ item }) => (
          <DirectoryRow
            entry={item}
            count={counts[item.path]}
            size={item.type === 'file' ? item.size : sizes[item.path]}
            onPress={() => (item.type === 'file' ? openFile(item.path) : push(item.path))}
          />
        )}
      />
      {isLoading && (
        <View style={styles.centre} pointerEvents="none">
          <ActivityIndicator size={36} color={Colors.PlaceholderTextColor} />
        </View>
      )}
      {failure !== undefined && (
        <View style={styles.centre} pointerEvents="none">
          <Text style={styles.failure}>{failure}</Text>
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  viewer: { flex: 1, backgroundColor: Colors.White },
  empty: { flexGrow: 1 },
  centre: { position: 'absolute', inset: 0, alignItems: 'center', justifyContent: 'center' },
  failure: { paddingHorizontal: 30, fontSize: 16, color: Colors.PlaceholderTextColor, textAlign: 'center' },
});
