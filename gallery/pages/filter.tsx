/*
 * Drives a filter menu whose headers switch between panels. FilterView reports the chosen header,
 * and Page hands it the panel at that index. The sort panel takes effect with a single press,
 * while the group panel collects choices and applies them on confirmation. The content below
 * prints the current result and a tag for each tag model.
 */
import { Filter, type FilterItem, FilterTag, FilterView, TagModel } from '@pelloq/choosers/filter';
import { Text } from '@pelloq/ui-kit/text';
import { type ReactElement, useState } from 'react';
import { StyleSheet, View } from 'react-native';

export const title = 'Filter menu';

/**
 * Uses the position as both key and value, so numbering restarts with each call: 公开招标 and 报名中 both
 * get 0. Selected items are therefore compared as objects, not by key.
 */
const items = (...labels: string[]): FilterItem[] => labels.map((label, value) => ({ key: value, label, value }));

const headers = [
  { key: 'sort', label: '综合排序' },
  { key: 'kind', label: '招标类型' },
  { key: 'long', label: '所属组织及其全部下级单位的名称' },
];
const sorts = items('综合排序', '按发布时间从新到旧', '按截止时间从近到远', '按项目所在地');
const groups = [
  { groupLabel: '招标类型', data: items('公开招标', '邀请招标', '询比采购', '竞价采购', '集中采购招标公告') },
  { groupLabel: '状态', data: items('报名中', '待投标', '已截止') },
];

export function Page() {
  const [open, setOpen] = useState(0);
  const [sort, setSort] = useState(sorts[0]);
  // The selection in progress, apart from the applied text. Picking 邀请招标 and 报名中 leaves the text
  // at 全部 until confirmation turns it into 邀请招标、报名中. A reset likewise empties only this list.
  const [kinds, setKinds] = useState<FilterItem[]>([]);
  const [applied, setApplied] = useState('');

  // Rebuilt on each render so the panels show the current selection. The data stays in module
  // constants, which keeps the item objects the same between renders, as kinds.includes requires.
  const panels: { contentElement: ReactElement; dataSource: unknown }[] = [
    {
      dataSource: sorts,
      contentElement: (
        <Filter.Line
          selectedItems={[sort]}
          onPress={(item, hide) => {
            setSort(item);
            hide?.();
          }}
        />
      ),
    },
    {
      dataSource: groups,
      contentElement: (
        <Filter.Group
          selectedItems={kinds}
          onPress={item => setKinds(kinds.includes(item) ? kinds.filter(kind => kind !== item) : [...kinds, item])}
          onReset={() => setKinds([])}
          onConfirm={hide => {
            setApplied(kinds.map(({ label }) => label).join('、'));
            hide?.();
          }}
        />
      ),
    },
  ];

  // A numeric enum also maps its numbers back to names, so Object.values returns both. Keeping the
  // numbers gives one tag per member, and the reverse lookup supplies its title.
  return (
    <FilterView headers={headers} filter={panels[open]} onChange={setOpen}>
      <View style={styles.content}>
        <Text>{`${sort.label}；${applied || '全部'}`}</Text>
        <View style={styles.tags}>
          {Object.values(TagModel)
            .filter(model => typeof model === 'number')
            .map(model => (
              <FilterTag key={model} title={TagModel[model]} model={model} />
            ))}
        </View>
      </View>
    </FilterView>
  );
}

const styles = StyleSheet.create({
  content: { gap: 16, padding: 16 },
  tags: { flexDirection: 'row', flexWrap: 'wrap' },
});
