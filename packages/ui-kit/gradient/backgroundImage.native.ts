/*
 * Hands the CSS gradient string to React Native's own experimental style key.
 */
import type { ViewStyle } from 'react-native';

export const toBackgroundImageStyle = (image: string): ViewStyle => ({ experimental_backgroundImage: image });
