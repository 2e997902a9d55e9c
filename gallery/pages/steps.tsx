import { Steps, StepsDotIcon, type StepsProps, StepsStep } from '@pelloq/ui-kit/steps';
import { Palette } from '@pelloq/ui-kit/theme';
import { useState } from 'react';
import { Pressable, StyleSheet } from 'react-native';
import { Sample, Samples } from '../Sample';

export const title = 'Steps';

export function Page() {
  const [current, setCurrent] = useState(1);

  return (
    <Samples>
      <Sample name="Press to go on" style={styles.area}>
        <Pressable onPress={() => setCurrent((current + 1) % 4)}>
          <Stages current={current} />
        </Pressable>
      </Sample>
      <Sample name="Dots, dashed" style={styles.area}>
        <Stages current={2} progressDot dotLine />
      </Sample>
      <Sample name="Upright" style={styles.area}>
        <Stages dir="vertical" current={1} />
      </Sample>
      <Sample name="Upright, dots, dashed, own colour" style={styles.area}>
        <Stages
          dir="vertical"
          current={2}
          dotLine
          primaryColor={Palette.Theme.Success}
          progressDot={({ index }) => (
            <StepsDotIcon status={['finish', 'finish', 'process'][index]} primaryColor={Palette.Theme.Success} />
          )}
        />
      </Sample>
    </Samples>
  );
}

function Stages(props: StepsProps) {
  return (
    <Steps {...props}>
      <StepsStep title="报名" description="2026-12-28 09:30" />
      <StepsStep title="资格预审" description="武汉建工集团股份有限公司正在审核提交的资质文件" />
      <StepsStep title="投标" description="待开始" />
      <StepsStep title="定标" />
    </Steps>
  );
}

const styles = StyleSheet.create({
  area: { padding: 16 },
});
