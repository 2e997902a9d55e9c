import { StyleSheet, View } from 'react-native';
import { Colors } from '../../colors';
import type { ContractScreenProps } from '../../routes';
import { PALVEXContractList } from './PALVEXContractList';
import { PALVEXTodoList } from './PALVEXTodoList';

export const PALVEXManagementScreen = ({ route }: ContractScreenProps<'PALVEXManagementScreen'>) => (
  <View style={styles.page}>{route.params?.status ? <PALVEXTodoList /> : <PALVEXContractList />}</View>
);

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.PrimaryBgColor },
});
