/*
 * Offers buttons that show a toast when pressed: four for the kinds of message and two for long
 * texts, one with an explicit line break and one without. The page keeps no state, as the toasts
 * are opened by calls.
 */
import { Toast } from '@pelloq/ui-kit/toast';
import { Sample, SampleButton, Samples } from '../Sample';

export const title = 'Toast';

export function Page() {
  return (
    <Samples>
      <Sample name="Kinds">
        <SampleButton name="消息" onPress={() => Toast.info('请先选择所属组织')} />
        <SampleButton name="成功" onPress={() => Toast.success('操作成功')} />
        <SampleButton name="警告" onPress={() => Toast.warning('附件上传个数不能超过5个')} />
        <SampleButton name="失败" onPress={() => Toast.fail('提交失败，请稍后重试')} />
      </Sample>
      <Sample name="Long texts">
        <SampleButton name="两行" onPress={() => Toast.info('登录信息已过期\n请重新登录')} />
        <SampleButton
          name="长文"
          onPress={() =>
            Toast.fail('当前标段的投标截止时间已过，无法继续提交投标文件，如有疑问请联系招标单位的项目负责人处理')
          }
        />
      </Sample>
    </Samples>
  );
}
