import type { StyleProp, ViewStyle } from 'react-native';

export type HtmlViewProps = {
  /** HTML from a service, either a fragment or a whole page. Scripts in it don't run. */
  html: string;
  style?: StyleProp<ViewStyle>;
};
