/*
 * Shows the check box family: single boxes in different shapes, label positions and disabled
 * states, then the group, multiple, list and button forms over short lists of texts. The first
 * three boxes share one controlled state, so a press on one of them redraws all three. The grouped
 * forms get initial indexes at most from this page, and just the first of them reports its
 * selection back.
 */
import { ButtonCheckBox, CheckBox, CheckboxGroup, ListCheckBox, MultipleCheckBox } from '@pelloq/ui-kit/checkbox';
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { Sample, Samples } from '../Sample';

export const title = 'CheckBox';

const materials = ['钢材', '水泥', '砂石', '防水材料', '电缆'];

export function Page() {
  const [checked, setChecked] = useState(true);
  // Holds indexes into materials, not the texts. The sample's name interpolates the array, so a
  // report of 0 and 2 reads "[0,2]" and the initial empty array reads "[]".
  const [reported, setReported] = useState<number[]>([]);

  return (
    <Samples>
      <Sample name="CheckBox">
        <CheckBox checked={checked} onChange={setChecked} label="圆形" />
        <CheckBox checked={checked} onChange={setChecked} shape="square" label="方形" />
        <CheckBox checked={checked} onChange={setChecked} label="左侧文字" labelPosition="left" />
        <CheckBox checked disabled label="禁用" />
        <CheckBox disabled label="禁用" />
      </Sample>
      <Sample name={`CheckboxGroup, at most two: [${reported}]`} style={styles.stack}>
        <CheckboxGroup data={materials} max={2} onItemSelectIndexs={setReported} />
      </Sample>
      <Sample name="CheckboxGroup, single, vertical" style={styles.stack}>
        <CheckboxGroup data={materials.slice(0, 3)} model="single" initSelectIndexs={[1]} horizontal={false} />
      </Sample>
      <Sample name="MultipleCheckBox, disabled" style={styles.stack}>
        <MultipleCheckBox data={materials.slice(0, 3)} initSelectIndexs={[0]} disable />
      </Sample>
      <Sample name="ListCheckBox" style={styles.stack}>
        <ListCheckBox data={['公开招标', '邀请招标', '竞争性谈判']} initSelectIndex={0} />
      </Sample>
      <Sample name="ButtonCheckBox" style={styles.padded}>
        <ButtonCheckBox data={['全部', '近一周', '近一个月', '近三个月', '近一年', '自定义']} initSelectIndex={0} />
      </Sample>
    </Samples>
  );
}

const styles = StyleSheet.create({
  stack: { gap: 0 },
  padded: { padding: 16, paddingBottom: 6 },
});
