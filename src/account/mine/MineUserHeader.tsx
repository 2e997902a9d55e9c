/*
 * Draws the top of the account page: avatar, login name and, for a known user, the real name with
 * its verification tag. Everything is read from the session, and the whole header is one touch
 * target that opens the profile screen.
 */
import { Colors } from '@pelloq/look';
import { TandrelIcon } from '@pelloq/look/icons';
import { Text } from '@pelloq/ui-kit/text';
import { Touchable } from '@pelloq/ui-kit/touchable';
import { useNavigation } from '@react-navigation/native';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useUserInfo } from '../../session';
import { Avatar } from '../Avatar';
import { displayName } from '../identity';
import { VerificationTag } from '../VerificationTag';

export function MineUserHeader({ style }: { style?: StyleProp<ViewStyle> }) {
  const navigation = useNavigation();
  const { user } = useUserInfo();

  // Without a user id a press does nothing, since the && stops before navigate. The name line
  // depends on the same id, so the header then shows just the avatar, login name and arrow. The
  // caller's style comes last in the array and overrides the header's own.
  return (
    <Touchable
      hitSlop={{ left: 10, right: 20 }}
      onPress={() => user.id && navigation.navigate('ModifyAccontBaseInfoScreen')}
      style={[styles.header, style]}
    >
      <Avatar url={user.companyLogoUrl} />
      <View style={styles.texts}>
        <Text numberOfLines={1} style={styles.loginName}>
          {user.loginName}
        </Text>
        {Boolean(user.id) && (
          <View style={styles.nameLine}>
            <Text numberOfLines={1} style={styles.name}>
              姓名：{displayName(user)}
            </Text>
            <VerificationTag user={user} />
          </View>
        )}
      </View>
      <TandrelIcon name="icon-arrow_right_medium" size={12} color={Colors.PrimaryFontColor} />
    </Touchable>
  );
}

/**
 * texts takes the width left between avatar and arrow. Within nameLine, name may shrink, so a long
 * name is cut off on its one line instead of pushing the tag out.
 */
const styles = StyleSheet.create({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 14,
    paddingHorizontal: 20,
    paddingVertical: 20,
    backgroundColor: Colors.White,
  },
  texts: { flex: 1, gap: 6 },
  loginName: { fontSize: 18, lineHeight: 25, fontWeight: 'bold', color: Colors.PrimaryFontColor },
  nameLine: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  name: { flexShrink: 1, fontSize: 14, lineHeight: 20, color: Colors.PrimaryFontColor },
});
