import { AppButton } from '@pelloq/business/app-button';
import { formatMoment } from '@pelloq/business/date';
import { useDetailLoader } from '@pelloq/business/detail-loader';
import { Colors, DivideBorderStyles } from '@pelloq/business/look';
import { QueryPagingList } from '@pelloq/business/paged-list';
import { TitleValueRow } from '@pelloq/business/title-value-row';
import { copyText } from '@pelloq/platform/clipboard';
import { Text } from '@pelloq/ui-kit/text';
import { Toast } from '@pelloq/ui-kit/toast';
import { useEffect } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { Images } from '../../images';
import { memberLook } from './memberLook';
import { type InvitedRegisterInfo, useInvitation } from './useMemberManager';

export function MemberManagerDetailScreen() {
  const { getInfo, pager } = useInvitation();
  const { data: invitation = {}, error } = useDetailLoader(getInfo);

  useEffect(() => {
    if (error?.message) Toast.fail(error.message);
  }, [error]);

  return (
    <View style={memberLook.page}>
      <InvitationCard invitation={invitation} />
      <Text style={styles.title}>邀请注册成功记录</Text>
      <QueryPagingList
        {...pager}
        keyExtractor={({ userId }) => `${userId}`}
        renderItem={({ item }) => (
          <View style={memberLook.card}>
            <TitleValueRow {...memberLook.row} title="账号" value={item.loginName} />
            <TitleValueRow {...memberLook.row} title="手机" value={item.mobile} empty="--" />
            <View style={[styles.foot, DivideBorderStyles.top]}>
              <TitleValueRow {...memberLook.row} title="注册时间" value={formatMoment(item.createTime)} />
            </View>
          </View>
        )}
        contentContainerStyle={[memberLook.cards, styles.records]}
      />
    </View>
  );
}

function InvitationCard({ invitation }: { invitation: InvitedRegisterInfo }) {
  const { invitedLink } = invitation;

  async function copy() {
    await copyText(invitationText(invitation));
    Toast.success('复制成功');
  }

  return (
    <View style={[memberLook.card, styles.invitation]}>
      <View style={styles.heading}>
        <Image source={Images.ic_arrow_right_link} style={styles.icon} />
        <Text style={styles.headingText}>邀请链接</Text>
      </View>
      <Text numberOfLines={2} style={styles.link}>
        {invitedLink}
      </Text>
      {invitedLink && (
        <View style={[styles.foot, DivideBorderStyles.top]}>
          <AppButton text="复制" onPress={copy} />
        </View>
      )}
    </View>
  );
}

const invitationText = ({ userName, orgName, invitedLink }: InvitedRegisterInfo) =>
  [
    `您的同事 ${userName || '--'} 邀请您注册！`,
    `注册组织：${orgName || '--'}`,
    `注册链接：${invitedLink || '--'}`,
  ].join('\n');

const styles = StyleSheet.create({
  invitation: { margin: 12 },
  heading: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  icon: { width: 20, height: 20 },
  headingText: { fontSize: 15, lineHeight: 22, fontWeight: 'bold', color: Colors.PrimaryFontColor },
  link: { minHeight: 52, fontSize: 17, lineHeight: 26, color: Colors.PrimaryFontColor },
  foot: { flexDirection: 'row', marginTop: 4, paddingTop: 12 },
  title: { paddingTop: 8, paddingHorizontal: 16, fontSize: 15, fontWeight: 'bold', color: Colors.PrimaryFontColor },
  records: { paddingTop: 10 },
});
