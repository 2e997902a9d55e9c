import { Icon } from '@pelloq/ui-kit/icon';
import { NavBar, NavBar2 } from '@pelloq/ui-kit/nav-bar';
import { StyleSheet } from 'react-native';
import { Sample, Samples } from '../Sample';

export const title = 'NavBar';

export function Page() {
  return (
    <Samples>
      <Sample name="NavBar2" style={styles.stack}>
        <NavBar2 />
        <NavBar2 title="企业认证" clickable rightView={<Icon name="icnavigation_more" style={styles.end} />} />
        <NavBar2 title="编辑资料" showText rightText="保存" primaryColor="#1A72FF" />
        <NavBar2 title="二〇二六年度混凝土及外加剂集中采购框架协议" showText rightText="提交" />
      </Sample>
      <Sample name="NavBar" style={styles.room}>
        <NavBar title="订单详情" rightView={<Icon name="icgeneral_search" style={styles.end} />} />
      </Sample>
      <Sample name="NavBar without a back button" style={styles.room}>
        <NavBar title="首页" leftView={null} />
      </Sample>
    </Samples>
  );
}

const styles = StyleSheet.create({
  stack: { gap: 1 },
  room: { height: 48 },
  end: { marginRight: 16 },
});
