/*
 * Shows tabs at the top and on the left, with content from a `renderScene` function in one sample
 * and a `scenes` object in the other. The heading of the first sample displays what `onTabChange`
 * last reported.
 */
import { Tabs } from '@pelloq/ui-kit/tabs';
import { Text } from '@pelloq/ui-kit/text';
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { Sample, Samples } from '../Sample';

export const title = 'Tabs';

/**
 * The key equals the title, so `defaultActiveKey` and the keys of `scenes` must repeat these texts
 * exactly.
 */
const tabs = ['全部', '报名中', '投标中', '待开标', '已开标', '已中标', '未中标', '已流标', '已终止'].map(name => ({
  key: name,
  title: name,
}));

export function Page() {
  // The dash stays in the heading until `onTabChange` is first called.
  const [pressed, setPressed] = useState('—');

  return (
    <Samples>
      <Sample name={`Top, last pressed: ${pressed}`} style={styles.box}>
        <Tabs
          tabs={tabs}
          defaultActiveKey="投标中"
          onTabChange={setPressed}
          renderScene={key => <Text style={styles.scene}>{key}的招标</Text>}
        />
      </Sample>
      <Sample name="Left" style={styles.tall}>
        <Tabs
          tabs={tabs.slice(0, 5)}
          tabBarPosition="left"
          scenes={{ 全部: <Text style={styles.scene}>全部</Text>, 报名中: <Text style={styles.scene}>报名中</Text> }}
        />
      </Sample>
    </Samples>
  );
}

const styles = StyleSheet.create({
  box: { height: 140 },
  tall: { height: 280 },
  scene: { padding: 24 },
});
