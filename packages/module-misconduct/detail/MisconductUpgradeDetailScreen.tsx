/*
 * Shows a misconduct record that was upgraded from earlier ones. The route supplies the record
 * number and type; the number drives the request, while the type selects the title and the rows.
 * The loaded record feeds the basic rows, the timeline and the bar at the bottom. Opening a
 * timeline entry pushes the details screen with the entry's own number and data source, but with
 * this page's type.
 */
import { Query } from '@pelloq/ui-kit/query';
import { useLayoutEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { getMisconductTitle } from '../codes';
import { Colors } from '../colors';
import { AppURL } from '../paths';
import type { MisconductScreenProps } from '../routes';
import { DetailSection, DetailSectionsCard } from './DetailSection';
import { RevertApplicationBar } from './RevertApplicationBar';
import { getMisconductInfoRowsV2, getMisconductRevertApplicationRows, type MisconductDetail } from './record';
import { TraceTimeline } from './TraceTimeline';
import { useAttachmentPreview } from './useAttachmentPreview';
import { useMisconductDetail } from './useMisconductDetail';

/**
 * Stands in for the record until it has loaded, so the row builders and the timeline need no
 * separate loading case.
 */
const emptyDetail: MisconductDetail = {};

export function MisconductUpgradeDetailScreen({
  navigation,
  route,
}: MisconductScreenProps<'MisconductUpgradeDetailScreen'>) {
  const { supBadBehaviorNo, badBehaviorType: type } = route.params;
  const { data, error, refetch } = useMisconductDetail(AppURL.MODULE_MISCONDUCT.UPGRADE_DETAIL, supBadBehaviorNo);
  const { open, preview } = useAttachmentPreview();
  // Renders the page immediately with empty fields, which are filled in after the record has loaded.
  const detail = data ?? emptyDetail;
  // Built from `data` rather than `detail`: the empty record has no revert status, which isn't
  // `REVERT_PENDING`, so it would yield application rows before anything is known. The section is
  // also left out when the builder returns undefined, as it does for lawsuits.
  const application = data && getMisconductRevertApplicationRows(data, type);

  // Runs before the screen is painted, so the header doesn't first appear with another title.
  useLayoutEffect(() => navigation.setOptions({ title: getMisconductTitle(type) }), [navigation, type]);

  return (
    <View style={styles.page}>
      <Query queryResult={{ error, refetch }}>
        <DetailSectionsCard>
          <DetailSection title="基本信息" rows={getMisconductInfoRowsV2(detail, type)} />
          <DetailSection title="详细信息">
            <TraceTimeline
              entries={detail.traceLogList ?? []}
              onOpen={({ supBadBehaviorNo: number, dataSource }) =>
                navigation.push('MisconductDetailsScreen', {
                  supBadBehaviorNo: number,
                  dataSource,
                  badBehaviorType: type,
                })
              }
            />
          </DetailSection>
          {application && <DetailSection title="解除信息" rows={application} onOpen={open} />}
        </DetailSectionsCard>
      </Query>
      <RevertApplicationBar recordNo={supBadBehaviorNo} detail={data ?? undefined} />
      {preview}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.PrimaryBgColor },
});
