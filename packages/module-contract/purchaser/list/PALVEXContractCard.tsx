/*
 * Renders one contract of a list as a card with four rows and a footer. A press on the card opens
 * the contract, and a press on the footer's middle area opens it with the disclosure option.
 * `type` decides whether that area has a visible link and whether `extra` is displayed.
 */
import { cardFooterStyle, RecordCard } from '@pelloq/records/record-card';
import { Icon } from '@pelloq/ui-kit/icon';
import { Text } from '@pelloq/ui-kit/text';
import { Touchable } from '@pelloq/ui-kit/touchable';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { PALVEXTag } from '../PALVEXTag';
import { PURCHASER_COLOR } from '../purchaserColor';
import type { PALVEXContractListItem } from '../records';

type PALVEXContractCardProps = {
  item: PALVEXContractListItem;
  type: 'contract' | 'presentation';
  /** Content in the card's footer. Displayed only if `type` is "contract". */
  extra?: ReactNode;
  /**
   * The card calls this without options, through a wrapper that keeps the press event from
   * arriving as `options`.
   */
  onOpen: (options?: { disclosure: boolean }) => void;
};

/**
 * For 'contract' the disclosure area has no visible content, so it needs an `aria-label`. For
 * 'presentation' the text inside names it.
 */
export const PALVEXContractCard = ({ item, type, extra, onOpen }: PALVEXContractCardProps) => (
  <RecordCard
    title={null}
    rows={[
      ['合同名称', item.name],
      ['所属组织', item.partyAName],
      ['合同编号', item.customNo],
      ['供应商名称', item.partyBName],
    ]}
    valueLines={2}
    empty="--"
    onPress={() => onOpen()}
  >
    <View style={[cardFooterStyle, styles.footer]}>
      <PALVEXTag title={item.contractCategoryName || '--'} />
      <Touchable
        aria-label={type === 'contract' ? '交底信息' : undefined}
        onPress={() => onOpen({ disclosure: true })}
        style={styles.disclosure}
      >
        {type === 'presentation' && <ToDisclosure />}
      </Touchable>
      {type === 'contract' && extra}
    </View>
  </RecordCard>
);

const ToDisclosure = () => (
  <View style={styles.link}>
    <Text style={styles.linkText}>去交底</Text>
    <Icon name="icnavigation_arrow_right" size={12} color={PURCHASER_COLOR} />
  </View>
);

/**
 * `flex: 1` makes the disclosure area fill the space that the tag and `extra` leave free.
 */
const styles = StyleSheet.create({
  footer: { flexDirection: 'row', alignItems: 'center' },
  disclosure: { flex: 1, height: 44, alignItems: 'flex-end', justifyContent: 'center' },
  link: { flexDirection: 'row', alignItems: 'center', gap: 2 },
  linkText: { fontSize: 13, color: PURCHASER_COLOR },
});
