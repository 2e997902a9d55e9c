import { CommonStyles } from '@pelloq/look';
import { View } from 'react-native';

/** Nothing but its header so far. */
export const GroupProcurementPlanInfoScreen = () => <View style={CommonStyles.container} />;
