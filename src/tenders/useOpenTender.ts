/*
 * Returns a function that pushes the `BussinessTenderInfo` screen for a tender record. Because it
 * pushes, opening another tender stacks a further screen.
 */
import { useNavigation } from '@react-navigation/native';
import type { RootScreenProps } from '../routes';
import type { TenderRecord } from './tender';

export function useOpenTender() {
  const navigation = useNavigation<RootScreenProps<'BussinessTenderInfo'>['navigation']>();
  return ({ tenderCode, source, name }: TenderRecord) =>
    navigation.push('BussinessTenderInfo', { bizTenderCode: tenderCode, dataSource: source, routerTitle: name });
}
