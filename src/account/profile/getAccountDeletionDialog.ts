import type { DialogOptions } from '@pelloq/ui-kit/dialog';

/**
 * Options of the dialog shown before an account is deleted. Administrators are told to hand over the company first
 * instead.
 */
export function getAccountDeletionDialog(isAdministrator: boolean, onConfirm: () => void): DialogOptions {
  if (isAdministrator) {
    return {
      title: '提示',
      message: [
        '您是企业管理员，不能直接注销账号！',
        '若需注销账号，请先前往电脑端「账户中心-组织管理-查看-组织成员」页的列表内，完成企业管理员的更换。待更换成功后，可重新发起注销操作~',
      ].join('\n'),
      actions: [{ children: '我知道了' }],
    };
  }
  return {
    title: '提示',
    message: [
      '若您想注销账号，请仔细阅读下方提示',
      '1. 若您所在公司仍需使用该账号开展业务，您在账户安全-手机号里修改手机号。若修改手机号后，后续您再在Pelloq网有注册需求时，可使用当前已解绑的手机号再次注册',
      '2. 若您所在公司不需要该账号开展业务，您可点击下方「确认注销」按钮注销账号。一旦确认注销，所有已产生的业务数据将被删除。操作不可逆，烦请在确认后，谨慎操作！',
    ].join('\n'),
    option: { messageStyle: { textAlign: 'left' } },
    actions: [{ children: '取消' }, { children: '确认注销', onPress: onConfirm }],
  };
}
