import { NoticeBar } from '@pelloq/ui-kit/for-hosts';
import { Icon } from '@pelloq/ui-kit/icon';
import { Palette } from '@pelloq/ui-kit/theme';
import { Toast } from '@pelloq/ui-kit/toast';
import { StyleSheet } from 'react-native';
import { Sample, Samples } from '../Sample';

export const title = 'NoticeBar';

const notices = [
  { value: '光谷科技大厦项目钢筋采购招标公告已发布' },
  { value: '系统将于 1 月 3 日 22:00 至 24:00 维护' },
  { value: '您有 2 份合同待确认' },
];

export function Page() {
  const icon = <Icon name="ictoasts_warm_c" size={16} color="#FF8820" />;
  const show = (notice: { value: string }) => Toast.info(notice.value);

  return (
    <Samples>
      <Sample name="One notice" style={styles.area}>
        <NoticeBar text="您有 2 份合同待确认" leftIcon={icon} />
        <NoticeBar
          leftIcon={icon}
          text="尊敬的供应商：因系统升级，投标保证金缴纳功能暂停使用，请提前安排缴纳时间，给您带来不便敬请谅解。"
        />
      </Sample>
      <Sample name="Sideways" style={styles.area}>
        <NoticeBar datas={notices} leftIcon={icon} onClick={show} />
        <NoticeBar datas={notices} direction="right" speed={80} itemMaxWidth={120} />
        <NoticeBar datas={notices.slice(2)} />
      </Sample>
      <Sample name="Up, down" style={styles.area}>
        <NoticeBar datas={notices} direction="up" leftIcon={icon} onClick={show} />
        <NoticeBar datas={notices} direction="down" background="#E8F1FF" color={Palette.Text.Link} />
      </Sample>
    </Samples>
  );
}

const styles = StyleSheet.create({
  area: { gap: 12 },
});
