import { useNavigation } from '@react-navigation/native';
import type { CreditRoutes, CreditScreenProps } from './routes';

/** Returns the navigation object, typed with the routes of this package. */
export const useCreditNavigation = () => useNavigation<CreditScreenProps<keyof CreditRoutes>['navigation']>();
