import { useNavigation } from '@react-navigation/native';
import type { CreditRoutes, CreditScreenProps } from './routes';

/** For what is part of a screen of this package. */
export const useCreditNavigation = () => useNavigation<CreditScreenProps<keyof CreditRoutes>['navigation']>();
