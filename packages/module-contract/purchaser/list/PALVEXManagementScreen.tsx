/*
 * Entry screen of the purchaser's contracts, which shows either the to-do list or the full list in
 * the purchaser's color. Each list sets the navigation title itself.
 */
import { PrimaryColor } from '@pelloq/look/primary-color';
import { StyleSheet, View } from 'react-native';
import { Colors } from '../../colors';
import type { ContractScreenProps } from '../../routes';
import { PURCHASER_COLOR } from '../purchaserColor';
import { PALVEXContractList } from './PALVEXContractList';
import { PALVEXTodoList } from './PALVEXTodoList';

/**
 * Only the presence of `status` counts, as its value isn't passed on. Missing params and an empty
 * string both lead to the full list.
 */
export const PALVEXManagementScreen = ({ route }: ContractScreenProps<'PALVEXManagementScreen'>) => (
  <PrimaryColor color={PURCHASER_COLOR}>
    <View style={styles.page}>{route.params?.status ? <PALVEXTodoList /> : <PALVEXContractList />}</View>
  </PrimaryColor>
);

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.PrimaryBgColor },
});
