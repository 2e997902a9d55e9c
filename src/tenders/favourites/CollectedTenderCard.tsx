/*
 * Shows one favourite tender as a card with its main facts, the remaining time and, if the caller
 * wants it, a button to remove it. The card holds no state and sends no requests: presses go to
 * the callbacks.
 */
import { Colors } from '@pelloq/look';
import { TagRow } from '@pelloq/look/tag-row';
import { cardFooterStyle, RecordCard } from '@pelloq/records/record-card';
import { Text } from '@pelloq/ui-kit/text';
import { Touchable } from '@pelloq/ui-kit/touchable';
import { StyleSheet } from 'react-native';
import { getProcurementTypeText, getStatusName } from '../codes';
import { RemainingTimeRow } from '../RemainingTimeRow';
import { formatTenderTime, getNextTenderDeadline } from '../tender';
import type { CollectedTender } from './useCollectedTenderPaging';

type CollectedTenderCardProps = {
  data: CollectedTender;
  /**
   * Depends on the caller's mode: MyCollected opens the tender, or toggles its selection while
   * favourites are being managed.
   */
  onPress: () => void;
  /** Removes the tender from the favourites. Without it, the button is hidden. */
  onCancelCollect?: () => void;
};

/**
 * The number row shows the favourite's code, not tenderCode. The deadline row uses just the time
 * of the next deadline, since its title is the same for bidding and signing up.
 */
export function CollectedTenderCard({ data, onPress, onCancelCollect }: CollectedTenderCardProps) {
  return (
    <RecordCard
      title={data.name}
      rows={[
        ['招标企业：', data.tenderCompanyName],
        ['招标编号：', data.code],
        ['项目状态：', getStatusName(data.status)],
        ['截止时间：', formatTenderTime(getNextTenderDeadline(data).time)],
      ]}
      onPress={onPress}
    >
      <RemainingTimeRow tender={data} needFullTime>
        <TagRow names={[getProcurementTypeText(data.type), data.area ?? '']} color={Colors.PrimaryColor} />
      </RemainingTimeRow>
      {onCancelCollect && (
        <Touchable onPress={onCancelCollect} style={[cardFooterStyle, styles.cancel]}>
          <Text style={styles.cancelText}>取消收藏</Text>
        </Touchable>
      )}
    </RecordCard>
  );
}

const styles = StyleSheet.create({
  cancel: { alignItems: 'center', paddingVertical: 12 },
  cancelText: { fontSize: 14, color: Colors.PrimaryColor },
});
