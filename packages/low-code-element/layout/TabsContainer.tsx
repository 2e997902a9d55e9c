import { ownSize } from '@pelloq/ui-kit/own-size';
import { Tabs } from '@pelloq/ui-kit/tabs';
import { Children, type ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { type ElementProps, toText } from '../element';

/** A tab for each child, which names it. */
export function TabsContainer({ nodeData, children }: ElementProps) {
  const scenes = Children.toArray(children);
  const tabs = (nodeData?.children ?? []).map(({ props }, index) => ({
    key: toText(props?.tabKey) || `tab ${index}`,
    title: toText(props?.tabName),
  }));
  const sceneOf: Record<string, ReactNode> = Object.fromEntries(tabs.map(({ key }, index) => [key, scenes[index]]));

  return <Tabs tabs={tabs} renderScene={key => sceneOf[key]} style={styles.tabs} />;
}

const styles = StyleSheet.create({
  // As high as the scene, though the kit's tabs fill their screen.
  tabs: { ...ownSize, width: '100%' },
});
