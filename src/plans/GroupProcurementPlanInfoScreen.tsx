import { CommonStyles } from '@pelloq/look';
import { View } from 'react-native';

/** Unfinished screen that only shows its header. */
export const GroupProcurementPlanInfoScreen = () => <View style={CommonStyles.container} />;
