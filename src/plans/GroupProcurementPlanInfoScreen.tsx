import { View } from 'react-native';
import { CommonStyles } from '../look';

/** Nothing but its header so far. */
export const GroupProcurementPlanInfoScreen = () => <View style={CommonStyles.container} />;
