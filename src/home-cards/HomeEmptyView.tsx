import { Image } from '@pelloq/media/image';
import { EmptyView, type EmptyViewProps } from '@pelloq/ui-kit/empty';
import { StyleSheet } from 'react-native';
import { Images } from '../images';

/**
 * The title comes before the spread, so a caller can replace it. The picture appears if `children`
 * is null or undefined; `false` leaves it out.
 */
export const HomeEmptyView = (props: EmptyViewProps) => (
  <EmptyView title="暂无数据" {...props}>
    {props.children ?? <Image source={Images.subscribe_empty} style={styles.picture} />}
  </EmptyView>
);

const styles = StyleSheet.create({
  picture: { width: 120, height: 120 },
});
