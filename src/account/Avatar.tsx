import { Colors } from '@pelloq/look';
import { Image } from '@pelloq/media/image';
import { StyleSheet } from 'react-native';
import { Images } from '../images';

/** Company logo of the user, or a default picture when the company has none. */
export const Avatar = ({ url }: { url?: string }) => (
  <Image source={url ? { uri: url } : Images.avatar} style={styles.picture} />
);

const styles = StyleSheet.create({
  picture: { width: 56, height: 56, borderRadius: 28, backgroundColor: Colors.PrimaryBgColor },
});
