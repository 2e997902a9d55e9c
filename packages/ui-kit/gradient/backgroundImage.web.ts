/*
 * Hands the CSS gradient string to the browser as a background image.
 */
import type { ViewStyle } from 'react-native';

export const toBackgroundImageStyle = (image: string) => ({ backgroundImage: image }) as ViewStyle;
