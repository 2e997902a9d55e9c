import type { StyleProp, ViewStyle } from 'react-native';

export type HtmlViewProps = {
  /** Text from a service, with or without a whole page around it. Nothing in it runs. */
  html: string;
  style?: StyleProp<ViewStyle>;
};
