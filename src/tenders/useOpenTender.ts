import { useNavigation } from '@react-navigation/native';
import type { TenderRecord } from './tender';

export function useOpenTender() {
  const navigation = useNavigation();
  return ({ tenderCode, source, name }: TenderRecord) =>
    navigation.navigate('BussinessTenderInfo', { bizTenderCode: tenderCode, dataSource: source, routerTitle: name });
}
