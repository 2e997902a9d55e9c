import { DivideBorderStyles } from '@pelloq/business/look';
import { GlobalItemRow } from '@pelloq/business/title-value-row';
import { Divider } from '@pelloq/ui-kit/divider';
import { Icon } from '@pelloq/ui-kit/icon';
import { Text } from '@pelloq/ui-kit/text';
import { Touchable } from '@pelloq/ui-kit/touchable';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Colors } from '../../colors';
import { PALVEXTag } from '../PALVEXTag';
import { PURCHASER_COLOR } from '../purchaserColor';
import type { PALVEXContractListItem } from '../records';

type PALVEXContractCardProps = {
  item: PALVEXContractListItem;
  type: 'contract' | 'presentation';
  isCorrelated: boolean;
  /** In the footer of a "contract" card. */
  extra?: ReactNode;
  onOpen: (options?: { disclosure: boolean }) => void;
};

export const PALVEXContractCard = ({ item, type, isCorrelated, extra, onOpen }: PALVEXContractCardProps) => (
  <Touchable onPress={() => onOpen()} style={[styles.card, isCorrelated && styles.correlated]}>
    <GlobalItemRow
      title="合同名称"
      value={
        <Text numberOfLines={2} style={styles.name}>
          {item.name || '--'}
        </Text>
      }
    />
    <GlobalItemRow title="所属组织" value={item.partyAName || '--'} />
    <GlobalItemRow title="合同编号" value={item.customNo || '--'} />
    <GlobalItemRow title="供应商名称" value={item.partyBName || '--'} />
    <Divider style={styles.divider} />
    <View style={styles.footer}>
      <PALVEXTag title={item.contractCategoryName || '--'} />
      <Touchable aria-label="交底信息" onPress={() => onOpen({ disclosure: true })} style={styles.disclosure}>
        {type === 'presentation' ? <ToDisclosure /> : extra}
      </Touchable>
    </View>
  </Touchable>
);

const ToDisclosure = () => (
  <View style={styles.link}>
    <Text style={styles.linkText}>去交底</Text>
    <Icon name="icnavigation_arrow_right" size={12} color={PURCHASER_COLOR} />
  </View>
);

const styles = StyleSheet.create({
  card: { gap: 4, padding: 14, paddingBottom: 0 },
  correlated: { marginHorizontal: 14, paddingHorizontal: 0, ...DivideBorderStyles.top },
  name: { fontSize: 14, lineHeight: 20, fontWeight: '500', color: Colors.PrimaryFontColor },
  divider: { marginTop: 8 },
  footer: { flexDirection: 'row', alignItems: 'center' },
  disclosure: { flex: 1, height: 44, alignItems: 'flex-end', justifyContent: 'center' },
  link: { flexDirection: 'row', alignItems: 'center', gap: 2 },
  linkText: { fontSize: 13, color: PURCHASER_COLOR },
});
