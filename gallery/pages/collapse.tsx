/*
 * Demonstrates collapsible panels in two controlled setups. Page owns the array of open sections
 * for each Collapse, and the component hands the next array to the matching setter. The first
 * setup starts with one section open; the second starts closed and turns expandMultiple off. The
 * panels also try out subtitles, an icon, a disabled state and title styling.
 */
import { Collapse } from '@pelloq/ui-kit/collapse';
import { Icon } from '@pelloq/ui-kit/icon';
import { Text } from '@pelloq/ui-kit/text';
import { Palette } from '@pelloq/ui-kit/theme';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Sample, Samples } from '../Sample';

export const title = 'Collapse';

export function Page() {
  const [open, setOpen] = useState([0]);
  // Separate from the state above, because one shared array would make a press in either Collapse
  // change both. The type argument is needed here: an empty array alone gives TypeScript no
  // element type to infer, while [0] above does.
  const [one, setOne] = useState<number[]>([]);

  return (
    <Samples>
      <Sample name="Several open at once" style={styles.area}>
        <Collapse activeSections={open} onChange={setOpen}>
          <Collapse.Panel title="招标范围">
            本工程施工图纸范围内的土建、给排水、电气、消防及室外管网工程，具体以招标人提供的工程量清单为准。
          </Collapse.Panel>
          <Collapse.Panel title="联系方式" subTitle="2 人" icon={<Icon name="iccamera_employee" style={styles.icon} />}>
            <View style={styles.people}>
              <Text>张伟 138 0000 0001</Text>
              <Text>李娜 138 0000 0002</Text>
            </View>
          </Collapse.Panel>
          <Collapse.Panel title="评标办法" subTitle="未公布" disabled>
            不会显示
          </Collapse.Panel>
        </Collapse>
      </Sample>
      <Sample name="One at a time" style={styles.area}>
        <Collapse activeSections={one} onChange={setOne} expandMultiple={false}>
          <Collapse.Panel title="如何报名？" titleSize={14} titleColor={Palette.Text.Link}>
            在公告详情页点击“立即报名”，按要求填写联系人并上传资质文件。
          </Collapse.Panel>
          <Collapse.Panel title="保证金何时退还？" titleSize={14} titleColor={Palette.Text.Link}>
            未中标单位的保证金在中标通知书发出后五个工作日内退还。
          </Collapse.Panel>
        </Collapse>
      </Sample>
    </Samples>
  );
}

const styles = StyleSheet.create({
  area: {},
  icon: { marginRight: 8 },
  people: { gap: 8, padding: 15 },
});
