/*
 * Shows one news item in two steps: the outer query loads the record for the route's id, and the
 * inner one loads the HTML file that the record points to. The title, the date and the related
 * documents come from the record, so they don't depend on the second request. Pressing a document
 * opens it in the preview modal through a ref.
 */
import { FilePreviewModal, type FilePreviewModalReference } from '@pelloq/file-viewer/preview';
import { RelatedDocuments } from '@pelloq/file-viewer/related-documents';
import { Colors, DivideBorderStyles } from '@pelloq/look';
import { formatServerDate } from '@pelloq/look/date';
import { Query } from '@pelloq/ui-kit/query';
import { ScrollView } from '@pelloq/ui-kit/scroll-view';
import { Text } from '@pelloq/ui-kit/text';
import { HtmlView } from '@pelloq/webview/html-view';
import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import type { RootScreenProps } from '../routes';
import { getNewsResponseError } from './getNewsResponseError';
import { useNewsHtml } from './newsHtml';
import { type DynamicDetail, useDynamicDetail } from './useDynamicDetail';

export function DynamicDetailScreen({ route }: RootScreenProps<'DynamicDetailScreen'>) {
  // `getNewsResponseError` also reports a response without data as an error, so a missing item
  // isn't mistaken for a loaded one.
  const { query, dynamicDetail } = useDynamicDetail(route.params);

  return (
    <View style={styles.page}>
      <Query queryResult={query} translateBusinessError={getNewsResponseError}>
        {dynamicDetail && <Notice detail={dynamicDetail} />}
      </Query>
    </View>
  );
}

/**
 * Has to be a component of its own that mounts after the record has arrived, because `useNewsHtml`
 * starts its request on mount and needs `detailUrl` by then. Without a URL the text query fails,
 * but the rest of the record can still be shown.
 */
function Notice({ detail: { title, publishTime, detailUrl, fileList } }: { detail: DynamicDetail }) {
  const text = useNewsHtml(detailUrl);
  const preview = useRef<FilePreviewModalReference>(null);

  // The heading is outside the scroll view, so it stays in place while the text scrolls. A null or
  // absent `fileList` becomes an empty array for the document list.
  return (
    <>
      <View style={[styles.heading, DivideBorderStyles.bottom]}>
        <Text role="heading" style={styles.title}>
          {title}
        </Text>
        <Text style={styles.date}>发布时间：{formatServerDate(publishTime, 'YYYY-MM-DD')}</Text>
      </View>
      <ScrollView tabIndex={0} showsVerticalScrollIndicator={false} contentContainerStyle={styles.content}>
        <Query queryResult={text}>{text.data && <HtmlView html={text.data} />}</Query>
        <RelatedDocuments
          title="相关文档"
          data={fileList ?? []}
          onItemPress={({ url }) => preview.current?.show({ uri: url, type: 'pdf' })}
        />
      </ScrollView>
      <FilePreviewModal ref={preview} />
    </>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.White },
  heading: { marginHorizontal: 16, paddingVertical: 14 },
  title: { fontSize: 18, lineHeight: 26, fontWeight: 'bold', color: Colors.PrimaryFontColor },
  date: { marginTop: 8, fontSize: 12, color: Colors.PlaceholderTextColor },
  content: { flexGrow: 1, paddingHorizontal: 16, paddingTop: 8, paddingBottom: 32 },
});
