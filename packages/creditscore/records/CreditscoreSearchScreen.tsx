import { View } from 'react-native';
import { CommonStyles } from '../look';

/** Empty screen that only exists because deep links may still open it. */
export const CreditscoreSearchScreen = () => <View style={CommonStyles.container} />;
