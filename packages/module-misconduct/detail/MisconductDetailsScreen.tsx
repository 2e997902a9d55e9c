/*
 * Shows one misconduct record with its basic information, its judgement and, if there is one, the
 * application to revert it. The record is loaded by the number in the route, and the helpers in
 * `record` turn it into rows for the sections. Pressing an attachment goes to `open`, and the
 * preview is rendered over the page.
 */
import { PrimaryLoading } from '@pelloq/look/loading';
import { Query } from '@pelloq/ui-kit/query';
import { useLayoutEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { getMisconductTitle } from '../codes';
import { Colors } from '../colors';
import { AppURL } from '../paths';
import type { MisconductScreenProps } from '../routes';
import { DetailSection, DetailSectionsCard } from './DetailSection';
import { RevertApplicationBar } from './RevertApplicationBar';
import { getJudgementRows, getMisconductInfoRows, getMisconductRevertApplicationRows } from './record';
import { useAttachmentPreview } from './useAttachmentPreview';
import { useMisconductDetail } from './useMisconductDetail';

export function MisconductDetailsScreen({ navigation, route }: MisconductScreenProps<'MisconductDetailsScreen'>) {
  // The record's type comes from the route and not from the loaded record. It selects the rows and
  // the title, so the title is right before loading has finished.
  const { supBadBehaviorNo, badBehaviorType: type } = route.params;
  const query = useMisconductDetail(AppURL.MODULE_MISCONDUCT.DETAIL, supBadBehaviorNo);
  const { open, preview } = useAttachmentPreview();
  const detail = query.data;
  // Empty while the record is loading, or when the helper returns no rows; the section is then
  // left out.
  const application = detail && getMisconductRevertApplicationRows(detail, type);

  // Runs before the screen is painted, so the empty title from the route table isn't seen first.
  // Without a type, the title is "不良行为记录详情".
  useLayoutEffect(() => navigation.setOptions({ title: getMisconductTitle(type) }), [navigation, type]);

  return (
    <View style={styles.page}>
      <Query queryResult={query} renderLoading={() => <PrimaryLoading text="请稍后..." />}>
        {detail && (
          <DetailSectionsCard>
            <DetailSection title="基本信息" rows={getMisconductInfoRows(detail, type)} />
            <DetailSection title="详细信息" rows={getJudgementRows(detail, type)} onOpen={open} />
            {application && <DetailSection title="解除信息" rows={application} onOpen={open} />}
          </DetailSectionsCard>
        )}
      </Query>
      <RevertApplicationBar recordNo={supBadBehaviorNo} detail={detail ?? undefined} />
      {preview}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.PrimaryBgColor },
});
