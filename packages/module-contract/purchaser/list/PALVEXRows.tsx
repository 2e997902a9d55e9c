/*
 * Draws the contracts of a pager as a paged list of white, rounded blocks, one for each top-level
 * contract with its correlated contracts inside. The caller owns the pager and chooses the kind of
 * card; this component adds keys, spacing and the way to the details screen.
 */
import { QueryPagingList } from '@pelloq/business/paged-list';
import type { QueryPagingResult } from '@pelloq/http';
import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Colors } from '../../colors';
import { ContractTree } from '../../contract-tree';
import type { ContractScreenProps } from '../../routes';
import type { PALVEXContractListItem } from '../records';
import { PALVEXContractCard } from './PALVEXContractCard';

type PALVEXRowsProps = { pager: QueryPagingResult<PALVEXContractListItem>; type: 'contract' | 'presentation' };

/**
 * ContractTree reports the depth of each card: 0 is the row's own contract, and anything deeper is
 * marked as correlated. The index is part of the key, so a contract that is listed twice still
 * gets distinct keys, such as "7 0" and "7 12".
 */
export function PALVEXRows({ pager, type }: PALVEXRowsProps) {
  const navigation = useNavigation<ContractScreenProps<'PALVEXManagementScreen'>['navigation']>();
  const { bottom } = useSafeAreaInsets();

  return (
    <QueryPagingList
      {...pager}
      keyExtractor={({ sysNo }, index) => `${sysNo} ${index}`}
      renderItem={({ item }) => (
        <View style={styles.item}>
          <ContractTree
            contract={item}
            renderCard={(contract, toggle, depth) => (
              <PALVEXContractCard
                item={contract}
                type={type}
                isCorrelated={depth > 0}
                extra={toggle}
                onOpen={options => navigation.navigate('PALVEXDetailsScreen', { sysNo: contract.sysNo, ...options })}
              />
            )}
          />
        </View>
      )}
      ItemSeparatorComponent={() => <View style={styles.gap} />}
      contentContainerStyle={[styles.content, { paddingBottom: bottom + 12 }]}
    />
  );
}

/**
 * The bottom padding of `content` is replaced in the component by the safe area plus 12, so an
 * inset of 34 gives 46.
 */
const styles = StyleSheet.create({
  content: { padding: 12 },
  item: { borderRadius: 8, backgroundColor: Colors.White },
  gap: { height: 10 },
});
