/*
 * Combines two independent loads on one screen: the invitation card at the top and a paged list of
 * registered colleagues below it. The card receives the loader and draws its loading, error and
 * loaded states itself, so a failure to fetch the link does not hide the list. Refreshing the list
 * also retries the link if it has not been loaded yet.
 */
import { AppButton } from '@pelloq/forms/app-button';
import { getUserFacingErrorMessage } from '@pelloq/http/core';
import { Colors, DivideBorderStyles } from '@pelloq/look';
import { formatServerDate } from '@pelloq/look/date';
import { TitleValueRow } from '@pelloq/look/title-value-row';
import { copyText } from '@pelloq/platform/clipboard';
import { useDetailLoader } from '@pelloq/records/detail-loader';
import { QueryPagingList } from '@pelloq/records/paged-list';
import { QueryLoading } from '@pelloq/ui-kit/query';
import { Text } from '@pelloq/ui-kit/text';
import { Toast } from '@pelloq/ui-kit/toast';
import { Image, StyleSheet, View } from 'react-native';
import { Images } from '../../images';
import { memberStyles } from './memberStyles';
import { type InvitedRegisterInfo, useInvitedMembersAndLink } from './useMemberManager';

/** Shows the user's invitation link and lists the colleagues who have registered through it. */
export function MemberManagerDetailScreen() {
  // `serviceMessage` is shown between the heading and the list, and takes no space while it is
  // empty.
  const { getInfo, pager, serviceMessage } = useInvitedMembersAndLink();
  const loader = useDetailLoader(getInfo);

  // Replaces the pager's own `refresh`, so it must come after the spread of `pager` in the list's
  // props.
  function refresh() {
    // An invitation that has already loaded is not requested again. The result of `refetch` is not
    // returned, so the list waits for its own pager only.
    if (!loader.data) loader.refetch();
    return pager.refresh();
  }

  return (
    <View style={memberStyles.page}>
      <InvitationCard loader={loader} />
      <Text style={styles.title}>邀请注册成功记录</Text>
      {serviceMessage && <Text style={[styles.problem, styles.serviceMessage]}>{serviceMessage}</Text>}
      <QueryPagingList
        {...pager}
        refresh={refresh}
        keyExtractor={({ userId }) => `${userId}`}
        renderItem={({ item }) => (
          <View style={memberStyles.card}>
            <TitleValueRow {...memberStyles.row} title="账号" value={item.loginName} />
            <TitleValueRow {...memberStyles.row} title="手机" value={item.mobile} empty="--" />
            <View style={[styles.foot, DivideBorderStyles.top]}>
              <TitleValueRow {...memberStyles.row} title="注册时间" value={formatServerDate(item.createTime)} />
            </View>
          </View>
        )}
        contentContainerStyle={[memberStyles.cards, styles.records]}
      />
    </View>
  );
}

/**
 * Names just the parts of the loader that the card needs, with `data` absent until a load has
 * succeeded.
 */
type InvitationCardProps = {
  loader: { data?: InvitedRegisterInfo; loading: boolean; error: Error | null; refetch: () => unknown };
};

function InvitationCard({ loader }: InvitationCardProps) {
  // The default lets the fields be read before anything has loaded. `invitedLink` is then
  // undefined, which hides both the link and the copy button.
  const { data: invitation = {}, loading, error, refetch } = loader;
  const { invitedLink } = invitation;

  // Copies the whole invitation message, not just the link on display. The success toast waits for
  // the clipboard, so it does not appear when copying is refused.
  async function copy() {
    try {
      await copyText(invitationText(invitation));
      Toast.success('复制成功');
    } catch {
      // Browsers can deny access to the clipboard.
      Toast.fail('复制失败');
    }
  }

  // Loading, error and link are tested separately and are not exclusive. During a retry or after a
  // failed one, whatever link the loader still holds stays on screen and can be copied.
  return (
    <View style={[memberStyles.card, styles.invitation]}>
      <View style={styles.heading}>
        <Image source={Images.ic_arrow_right_link} style={styles.icon} />
        <Text style={styles.headingText}>邀请链接</Text>
      </View>
      <View style={styles.link}>
        {loading && <QueryLoading />}
        {error && <Text style={styles.problem}>{getUserFacingErrorMessage(error)}</Text>}
        {invitedLink && (
          <Text numberOfLines={2} style={styles.linkText}>
            {invitedLink}
          </Text>
        )}
      </View>
      {error && (
        <View style={[styles.foot, DivideBorderStyles.top]}>
          <AppButton plain text="重试" onPress={refetch} />
        </View>
      )}
      {invitedLink && (
        <View style={[styles.foot, DivideBorderStyles.top]}>
          <AppButton text="复制" onPress={copy} />
        </View>
      )}
    </View>
  );
}

/**
 * Builds a message of three lines. Missing or empty parts become '--', so without an organisation
 * the second line reads 注册组织：--.
 */
const invitationText = ({ userName, orgName, invitedLink }: InvitedRegisterInfo) =>
  [
    `您的同事 ${userName || '--'} 邀请您注册！`,
    `注册组织：${orgName || '--'}`,
    `注册链接：${invitedLink || '--'}`,
  ].join('\n');

/**
 * `link` reserves 52 points, which is two lines of `linkText` at a line height of 26. With
 * `numberOfLines` at 2, the card therefore keeps its height when the link replaces the loading
 * indicator.
 */
const styles = StyleSheet.create({
  invitation: { margin: 12 },
  heading: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  icon: { width: 20, height: 20 },
  headingText: { fontSize: 15, lineHeight: 22, fontWeight: 'bold', color: Colors.PrimaryFontColor },
  link: { minHeight: 52 },
  problem: { fontSize: 14, lineHeight: 22, color: Colors.PlaceholderTextColor },
  serviceMessage: { paddingTop: 4, paddingHorizontal: 16 },
  linkText: { fontSize: 17, lineHeight: 26, color: Colors.PrimaryFontColor },
  foot: { marginTop: 4, paddingTop: 12 },
  title: { paddingTop: 8, paddingHorizontal: 16, fontSize: 15, fontWeight: 'bold', color: Colors.PrimaryFontColor },
  records: { paddingTop: 10 },
});
