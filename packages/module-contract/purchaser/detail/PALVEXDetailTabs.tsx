/*
 * Decides which tabs a contract gets and renders them below a tab bar. The screen first filters
 * the tab table with the loaded contract, then passes the result in as `tabs`. The contents take
 * no props, because they read the contract from the context around them. Swiping is off, so
 * pressing an item in the bar is what changes the active key.
 */
import { PageIndicator2 } from '@pelloq/records/page-indicator';
import { SwipeTabs } from '@pelloq/ui-kit/swipe-tabs';
import { type ComponentType, useState } from 'react';
import { StyleSheet } from 'react-native';
import { Colors } from '../../colors';
import type { PALVEXContractDetail } from '../records';
import { PALVEXBasicInfoTab } from './PALVEXBasicInfoTab';
import { PALVEXDisclosureTab } from './PALVEXDisclosureTab';
import { PALVEXCustomFieldTab, PALVEXFrameworkTab, PALVEXTenderInfoTab } from './PALVEXRecordTabs';
import { PALVEXSignAttachmentTab } from './PALVEXSignAttachmentTab';

type Tab = { key: string; title: string; part: keyof PALVEXContractDetail; Content: ComponentType };

const DISCLOSURE = 'disclosure';

/** Tabs of the contract screen. A tab is hidden if the contract lacks the field named in `part`. */
const allTabs: Tab[] = [
  { key: 'tender', title: '招标信息', part: 'purchaserAppTenderVO', Content: PALVEXTenderInfoTab },
  { key: 'framework', title: '框架协议', part: 'purchaserAppFrameworkVO', Content: PALVEXFrameworkTab },
  { key: 'basics', title: '基本信息', part: 'purchaserAppContractBasicVO', Content: PALVEXBasicInfoTab },
  { key: 'papers', title: '签章/附件', part: 'purchaserAppContractBasicVO', Content: PALVEXSignAttachmentTab },
  { key: DISCLOSURE, title: '交底信息', part: 'purchaserAppPresentationVO', Content: PALVEXDisclosureTab },
  { key: 'custom', title: '自定义字段', part: 'customField', Content: PALVEXCustomFieldTab },
];

/**
 * Keeps the order of the table. 'basics' and 'papers' depend on the same field and so come and go
 * together. An empty object still counts as present and shows its tab.
 */
export const getContractDetailTabs = (contract: PALVEXContractDetail) => allTabs.filter(({ part }) => contract[part]);

type PALVEXDetailTabsProps = { tabs: Tab[]; startsWithDisclosure: boolean };

export function PALVEXDetailTabs({ tabs, startsWithDisclosure }: PALVEXDetailTabsProps) {
  // Needs at least one tab unless it starts with the disclosure, so the caller has to check for an
  // empty list. If the contract has no disclosure tab, the lookup below gives -1 and `Math.max`
  // turns it into 0, the first tab.
  const [active, setActive] = useState(startsWithDisclosure ? DISCLOSURE : tabs[0].key);
  // Looks up the tab by key, because tabs before it may appear or disappear when the contract reloads.
  const index = Math.max(
    0,
    tabs.findIndex(({ key }) => key === active),
  );

  return (
    <SwipeTabs
      tabs={tabs}
      index={index}
      swipeEnabled={false}
      renderBar={() => (
        <PageIndicator2
          data={tabs}
          textExtractor={({ title }) => title}
          activeIndex={index}
          onItemPress={({ key }) => setActive(key)}
          style={styles.bar}
          titleStyle={styles.title}
          activeTitleStyle={styles.active}
        />
      )}
      renderScene={({ Content }) => <Content />}
    />
  );
}

const styles = StyleSheet.create({
  bar: {
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: Colors.DivideBorderColor,
    backgroundColor: Colors.White,
  },
  title: { width: 76, textAlign: 'center' },
  active: { fontWeight: 'bold' },
});
