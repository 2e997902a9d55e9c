/*
 * Shows one rating as a card that can't be pressed, with the level beside the title and a tag for
 * its validity.
 */
import { formatServerDate } from '@pelloq/look/date';
import { RecordCard } from '@pelloq/records/record-card';
import { LightBgTag } from '@pelloq/ui-kit/tag';
import { Text } from '@pelloq/ui-kit/text';
import { StyleSheet } from 'react-native';
import { Colors } from '../../look';
import type { SupplierRatingResult } from './resultLists';

/**
 * Serves both as the text to compare with and as the tag's title. Any other status name, or none,
 * leads to the red tag.
 */
const IN_FORCE = '已生效';

export const SupplierRatingResultCard = ({ result }: { result: SupplierRatingResult }) => (
  <RecordCard
    title={result.taskCycleName}
    tag={
      <>
        <Text numberOfLines={1} style={styles.level}>
          {result.levelName}
        </Text>
        {result.appealStatusName === IN_FORCE ? (
          <LightBgTag title={IN_FORCE} color={Colors.SuccessColor} />
        ) : (
          <LightBgTag title="已失效" color={Colors.DangerColor} />
        )}
      </>
    }
    rows={[
      ['评级单位', result.organizationName],
      ['评级品类', result.categoryName],
      ['生效时间', formatServerDate(result.effectiveDate, 'yyyy-MM-dd')],
    ]}
    empty="--"
  />
);

/**
 * Together with the limit of one line, the maximum width cuts off a long level name, so that the
 * tag keeps its place.
 */
const styles = StyleSheet.create({
  level: { maxWidth: 120, marginLeft: 12, marginRight: 'auto', fontSize: 18, color: Colors.DangerColor },
});
