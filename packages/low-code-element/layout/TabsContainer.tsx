import { ownSize } from '@pelloq/ui-kit/own-size';
import { Tabs } from '@pelloq/ui-kit/tabs';
import { Children, type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { type ElementProps, toText } from '../element';

/** A tab for each child, which names it. */
export function TabsContainer({ nodeData, children }: ElementProps) {
  const scenes = Children.toArray(children);
  const tabs = (nodeData?.children ?? []).map(({ props }, index) => ({
    key: toText(props?.tabKey) || `tab ${index}`,
    title: toText(props?.tabName),
  }));
  const scenesByKey: Record<string, ReactNode> = Object.fromEntries(tabs.map(({ key }, index) => [key, scenes[index]]));

  return (
    <Tabs tabs={tabs} renderScene={key => <Scenes activeKey={key} scenesByKey={scenesByKey} />} style={styles.tabs} />
  );
}

/** The scenes that were opened: what they have under way, such as an upload, goes on behind another tab. */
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
  // As high as the scene, though the kit's tabs fill their screen.
  tabs: { ...ownSize, width: '100%' },
  hidden: { display: 'none' },
});
