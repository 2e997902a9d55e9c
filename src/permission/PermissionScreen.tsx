/*
 * Tells the user that access is missing and lets them choose roles and submit them for approval.
 * The same content serves a navigation screen and a sheet, so the selection and the submitted flag
 * come in from the owner as a state pair, and each change replaces both values together.
 * `RoleSelection` changes the roles, `submission` sends their ids, and `markSubmitted` then sets
 * the flag that turns the page into a read-only confirmation.
 */
import { AppButton } from '@pelloq/forms/app-button';
import { BottomActionBar } from '@pelloq/forms/bottom-action-bar';
import {
  getDataOrThrow,
  getErrorUnlessSuccess,
  type ResponseEnvelope,
  useHttpClient,
  useHttpQuery,
} from '@pelloq/http';
import { getUserFacingErrorMessage, wasErrorShown } from '@pelloq/http/core';
import { Colors } from '@pelloq/look';
import { createSameScreenCheck } from '@pelloq/navigation/container';
import { toWriteRequest, useWrite } from '@pelloq/records/write';
import { useDialogModal } from '@pelloq/ui-kit/dialog';
import { ScrollView } from '@pelloq/ui-kit/scroll-view';
import { Text } from '@pelloq/ui-kit/text';
import { Toast } from '@pelloq/ui-kit/toast';
import { useRef, useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { AppURL } from '../constants';
import { Images } from '../images';
import { RoleSelection } from './RoleSelection';
import type { RoleOption } from './role';
import { SubmittedMessage } from './SubmittedMessage';

const submitted = '您的申请已提交成功';

/**
 * `roles` holds complete options and not just ids, because the chips and the submitted message
 * still need the names after the request.
 */
type Application = { roles: RoleOption[]; isSubmit: boolean };

/** State of the user's application for roles. Kept outside the page, so that it survives when the page closes. */
export const useRoleApplicationState = () => useState<Application>({ roles: [], isSubmit: false });

export const PermissionScreen = () => <NoPermissionContent application={useRoleApplicationState()} />;

type PermissionContentProps = { application: ReturnType<typeof useRoleApplicationState> };

/** "No permission" page, where the user can apply to the company's administrator for roles. */
export function NoPermissionContent({
  application: [{ roles: selectRole, isSubmit }, update],
}: PermissionContentProps) {
  const roles = useHttpQuery<ResponseEnvelope<RoleOption[]>>({
    name: 'ucenter',
    url: AppURL.Permission.roleList,
    method: 'POST',
    translateRespError: getErrorUnlessSuccess,
    // Errors that have already been shown are skipped, so that the user doesn't get two messages
    // for one failure.
    onCompleted: error => error && !wasErrorShown(error) && Toast.fail(getUserFacingErrorMessage(error)),
  });
  const submitRole = useHttpClient<ResponseEnvelope<unknown>>(
    toWriteRequest({ name: 'ucenter', url: AppURL.Permission.submitRole }),
  );
  // Uses the roles of the render that started the submission. If 3 and 5 were sent and the user
  // removes 5 while the request runs, the page shows both again afterwards.
  const markSubmitted = () => update({ roles: selectRole, isSubmit: true });
  const dialog = useDialogModal();
  const page = useRef<View>(null);

  const submission = useWrite(
    async () => {
      // Has to be created before the request, so that it compares against the screen from which
      // the user submitted.
      const isStillThere = createSameScreenCheck();
      const { data } = await submitRole({ data: { roleIds: selectRole.map(({ roleId }) => roleId) } });
      if (!getDataOrThrow(data)) return;
      // If the page has closed meanwhile, only shows a toast. The page can be in a sheet, which closes without
      // navigation, so the ref has to be checked as well.
      if (!page.current || !isStillThere()) {
        // No dialog button will do this here. Where the owner is still mounted, as with a closed
        // sheet, the page shows the submitted state when it opens again.
        markSubmitted();
        return Toast.success(submitted);
      }
      // Only the button sets the flag, so the form stays as it was behind the dialog. Being
      // non-cancelable keeps the dialog from closing without that step.
      dialog.show({
        title: '提示',
        message: <SubmittedMessage roles={selectRole} />,
        option: { cancelable: false },
        actions: [{ title: '好的，我知道了', onPress: markSubmitted }],
      });
    },
    { subject: 'role application', keepsRows: true },
  );

  // `onMissing` reloads the role list only after a failed request; a successful but empty list
  // isn't requested again.
  return (
    <View ref={page} style={styles.page}>
      <ScrollView bounces={false} style={styles.fill} contentContainerStyle={styles.content}>
        <Image source={Images.no_role} style={styles.picture} />
        <Text role="heading" style={styles.title}>
          {isSubmit ? submitted : '对不起，您暂无权限'}
        </Text>
        <Text style={styles.note}>
          {isSubmit
            ? '申请被审核通过后，我们将发送短信到您的注册手机号上通知您。接到通知后，您再登录访问'
            : '您可以联系您的企业管理员进行授权，待授权成功后，方可登录工作台作业'}
        </Text>
        <View style={styles.divider} />
        <RoleSelection
          roleList={roles.data?.data ?? []}
          selectRole={selectRole}
          onChange={chosen => update({ roles: chosen, isSubmit })}
          onMissing={() => roles.error && roles.refetch()}
          readOnly={isSubmit}
        />
      </ScrollView>
      {!isSubmit && (
        <BottomActionBar>
          <AppButton
            text="确认并提交审核"
            disable={selectRole.length === 0}
            loading={submission.running}
            onPress={() => submission.run()}
          />
        </BottomActionBar>
      )}
      {dialog.renderDialogModal()}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.White },
  fill: { flex: 1 },
  content: { alignItems: 'center', padding: 16 },
  picture: { width: 80, height: 80 },
  title: { marginTop: 16, fontSize: 17, fontWeight: 'bold', color: Colors.PrimaryFontColor },
  note: { marginTop: 8, fontSize: 13, lineHeight: 21, textAlign: 'center', color: Colors.PlaceholderTextColor },
  divider: {
    alignSelf: 'stretch',
    height: StyleSheet.hairlineWidth,
    marginVertical: 27,
    backgroundColor: Colors.DivideBorderColor,
  },
});
