/*
 * Renders the strip above the contract's tabs: the name, a status tag and, if there is one, the
 * contract type. The tag waits until the status list has loaded, so that a raw status code doesn't
 * flash up before its name is known.
 */
import { Text } from '@pelloq/ui-kit/text';
import { StyleSheet, View } from 'react-native';
import { Colors } from '../../colors';
import { PALVEXTag } from '../PALVEXTag';
import type { usePALVEXStatusList } from '../usePALVEXStatusList';

type PALVEXDetailHeaderProps = {
  name?: string;
  status?: string;
  statuses: ReturnType<typeof usePALVEXStatusList>;
  contractTypeName?: string;
};

export function PALVEXDetailHeader({ name, status, statuses, contractTypeName }: PALVEXDetailHeaderProps) {
  const { loading, statusList } = statuses;
  // A status that isn't in the list is displayed as its raw code, and a missing one ends up as
  // '--' in the tag.
  const label = statusList?.find(({ statusValue }) => statusValue === status)?.statusName ?? status;

  return (
    <View style={styles.header}>
      <View style={styles.row}>
        <Text selectable style={styles.name}>
          {name}
        </Text>
        {!loading && <PALVEXTag title={label || '--'} />}
      </View>
      {contractTypeName && <Text style={styles.type}>{contractTypeName}</Text>}
    </View>
  );
}

const styles = StyleSheet.create({
  header: { gap: 6, padding: 16, paddingBottom: 8, backgroundColor: Colors.White },
  row: { flexDirection: 'row', alignItems: 'flex-start', gap: 12 },
  name: { flex: 1, minWidth: 0, fontSize: 16, lineHeight: 24, fontWeight: 'bold', color: Colors.PrimaryFontColor },
  type: { fontSize: 12, color: Colors.PlaceholderTextColor },
});
