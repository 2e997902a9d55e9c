import { Colors } from '@pelloq/look';
import { Image } from '@pelloq/media/image';
import { StyleSheet } from 'react-native';
import { Images } from '../images';

/** The logo of the user's company, where it has one. */
export const Avatar = ({ address }: { address?: string }) => (
  <Image source={address ? { uri: address } : Images.avatar} style={styles.picture} />
);

const styles = StyleSheet.create({
  picture: { width: 56, height: 56, borderRadius: 28, backgroundColor: Colors.PrimaryBgColor },
});
