import { View } from 'react-native';
import { CommonStyles } from '../look';

/** Empty screen. It only exists because platform commands may still open it. */
export const CreditscoreSearchScreen = () => <View style={CommonStyles.container} />;
