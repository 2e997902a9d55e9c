import { View } from 'react-native';
import { CommonStyles } from '../look';

/** A name that the platform's commands may still call. */
export const CreditscoreSearchScreen = () => <View style={CommonStyles.container} />;
