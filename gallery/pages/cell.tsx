/*
 * Shows single cells, then lists and groups that build their cells from data. Most content is
 * fixed, apart from one cell that toggles and one that contains a text field.
 */
import { Cell, ListCell, ListCellGroup } from '@pelloq/ui-kit/cell';
import { TextInput } from '@pelloq/ui-kit/text-input';
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { Sample, Samples } from '../Sample';

export const title = 'Cell';

export function Page() {
  // Drives both the text and the arrow of the 更多资料 cell, so the two can't disagree.
  const [open, setOpen] = useState(false);
  // The text field is controlled, so without this state typed text wouldn't stay.
  const [account, setAccount] = useState('');

  // The last single cell pairs a long title with a long value, so both compete for the width. In
  // the first list, 邮箱 has an empty value where its neighbours have none at all.
  return (
    <Samples>
      <Sample name="Cell" style={styles.stack}>
        <Cell title="企业名称" value="滨江新区投资开发集团" />
        <Cell title="手机号" subtitle="用于登录和接收通知" value="138****0001" onPress={() => {}} />
        <Cell required title="开户行" value="请选择" arrow />
        <Cell
          title="对公结算账户的账号"
          value={<TextInput value={account} onChangeText={setAccount} placeholder="请输入" textAlign="right" />}
        />
        <Cell title="消息通知" tips="3" iconProps={{ name: 'iccamera_time' }} onPress={() => {}} />
        <Cell
          title="更多资料"
          value={open ? '收起' : '展开'}
          arrowDirection={open ? 'up' : 'down'}
          onPress={() => setOpen(!open)}
        />
        <Cell
          title="上海城建轨道交通工程有限公司第三项目经理部"
          value="二〇二六年度混凝土及外加剂集中采购框架协议"
          onPress={() => {}}
        />
      </Sample>
      <Sample name="ListCell" style={styles.ground}>
        <ListCell
          border
          offSet={{ left: 12 }}
          dataSource={[{ title: '账号安全' }, { title: '邮箱', value: '' }, { title: '关于' }]}
        />
      </Sample>
      <Sample name="ListCell, card" style={styles.card}>
        <ListCell
          card
          dataSource={[
            { title: '我的收藏', arrow: true },
            { title: '意见反馈', arrow: true },
          ]}
        />
      </Sample>
      <Sample name="ListCellGroup" style={styles.stack}>
        <ListCellGroup
          dataSource={[
            { title: '基本信息', listProps: { dataSource: [{ title: '法定代表人', value: '陈建国' }] } },
            { title: '联系方式', listProps: { dataSource: [{ title: '电话', value: '021-55550001' }] } },
          ]}
        />
      </Sample>
    </Samples>
  );
}

/**
 * Passing any style drops the default row and padding of `Sample`, so `stack` lets the cells run
 * from edge to edge. The transparent backgrounds override the sample's white, which lets the list
 * or card stand out from the page.
 */
const styles = StyleSheet.create({
  stack: { gap: 0 },
  ground: { backgroundColor: 'transparent' },
  card: { paddingHorizontal: 12, backgroundColor: 'transparent' },
});
