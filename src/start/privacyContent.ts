import { getOS } from '@pelloq/platform/system';

const indentation = getOS() === 'android' ? '\t\t\t\t' : '\t';

/** Privacy summary that new users have to accept. Each "$s" is replaced by a link to a document. */
export const PrivacyContent = [
  '感谢您使用Vantrelo！我们深知个人信息对您的重要性。为了向您提供服务，我们可能会收集、使用和共享您的个人信息。请您在使用前仔细阅读并充分理解$s和$s，点击“同意”即表示您已阅读并接受全部内容，之后方可使用我们的服务。',
  '本应用免费使用，使用过程中会产生网络流量。为保障功能正常使用，应用会申请以下系统权限：移动网络状态、WLAN状态、手机号码、设备信息、蓝牙、读写SD卡、相机、位置信息。消息推送默认开启，您可以在手机的通知设置中找到“Vantrelo”并将其关闭。',
  '应用关闭后，Vantrelo仍会使用网络并读取设备信息，以便为您提供消息推送服务。',
]
  .map(paragraph => indentation + paragraph)
  .join('\n');
