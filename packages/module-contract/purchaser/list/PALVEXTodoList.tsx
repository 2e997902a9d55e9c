/*
 * Shows the contracts whose briefing the user still has to confirm, under a heading with their
 * number. The list and the number come from the same pager, so they change together.
 */
import { PageIndicator } from '@pelloq/records/page-indicator';
import { useNavigation } from '@react-navigation/native';
import { useLayoutEffect } from 'react';
import { StyleSheet } from 'react-native';
import { Colors } from '../../colors';
import { PALVEXContractCards } from './PALVEXContractCards';
import { usePALVEXPresentationPager } from './usePALVEXLists';

/**
 * The number counts the rows that the pager holds at the moment. The heading is a page indicator
 * with a single entry, hence without its indicator line.
 */
export function PALVEXTodoList() {
  const navigation = useNavigation();
  const { pager } = usePALVEXPresentationPager();
  useLayoutEffect(() => navigation.setOptions({ title: '合同待办' }), [navigation]);

  return (
    <>
      <PageIndicator
        data={[`待确认交底(${pager.data.length})`]}
        textExtractor={title => title}
        showIndicator={false}
        style={styles.bar}
      />
      <PALVEXContractCards pager={pager} type="presentation" />
    </>
  );
}

const styles = StyleSheet.create({
  bar: { backgroundColor: Colors.White },
});
