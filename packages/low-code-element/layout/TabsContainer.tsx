import { contentSizeStyle } from '@pelloq/ui-kit/content-size-style';
import { Tabs } from '@pelloq/ui-kit/tabs';
import { Children, type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { type ElementProps, toDisplayText } from '../element';

/** Shows each child in a tab. The child's properties define the tab's title. */
export function TabsContainer({ nodeData, children }: ElementProps) {
  const scenes = Children.toArray(children);
  const tabs = (nodeData?.children ?? []).map(({ props }, index) => ({
    key: toDisplayText(props?.tabKey) || `tab ${index}`,
    title: toDisplayText(props?.tabName),
  }));
  const scenesByKey: Record<string, ReactNode> = Object.fromEntries(tabs.map(({ key }, index) => [key, scenes[index]]));

  return (
    <Tabs tabs={tabs} renderScene={key => <Scenes activeKey={key} scenesByKey={scenesByKey} />} style={styles.tabs} />
  );
}

/** Keeps all opened tabs mounted, so that an upload, for example, continues while another tab is active. */
function Scenes({ activeKey, scenesByKey }: { activeKey: string; scenesByKey: Record<string, ReactNode> }) {
  const [opened, setOpened] = useState([activeKey]);
  if (!opened.includes(activeKey)) setOpened([...opened, activeKey]);

  return opened.map(key => (
    <View key={key} collapsable={false} style={key !== activeKey && styles.hidden}>
      {scenesByKey[key]}
    </View>
  ));
}

const styles = StyleSheet.create({
  // Makes the tabs as high as the active tab's content. By default, `Tabs` fills the screen.
  tabs: { ...contentSizeStyle, width: '100%' },
  hidden: { display: 'none' },
});
