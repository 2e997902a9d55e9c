/*
 * Shows the tree selector in four variants on the page and one in a picker that a button opens.
 * `SelectResult` prints what the selector reports, while `InSheet` just opens and closes the
 * picker. Both data sets are built once at module level.
 */
import { Text } from '@pelloq/ui-kit/text';
import { TreeSelect, TreeSelectPicker, type TreeSelectProps } from '@pelloq/ui-kit/tree-select';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { SampleButton } from '../Sample';
import { Variants } from '../Variants';

export const title = 'TreeSelect';

/**
 * The first entry of a row is the province and the rest are its cities. Codes come from positions:
 * "黄石市", second city of the first row, gets "1-2". Codes tell apart the province and city that
 * share a name ("5" and "5-1"). The last row has no cities, so its `children` is an empty array.
 */
const provinces = [
  ['湖北省', '武汉市', '黄石市', '十堰市', '宜昌市', '襄阳市'],
  ['江苏省', '南京市', '无锡市', '徐州市', '苏州市'],
  ['新疆维吾尔自治区', '乌鲁木齐市', '巴音郭楞蒙古自治州', '克孜勒苏柯尔克孜自治州'],
  ['台湾省', '台北市', '高雄市'],
  ['香港特别行政区', '香港特别行政区'],
  ['澳门特别行政区'],
].map(([name, ...cities], province) => ({
  code: String(province + 1),
  name,
  disable: name === '台湾省',
  children: cities.map((city, index) => ({
    code: `${province + 1}-${index + 1}`,
    name: city,
    disable: city === '徐州市',
  })),
}));

/**
 * The first category has 1,000 children and the other 39 have 25 each, which makes 1,975. Codes
 * count from 0 but names from 1: "c0-0" is "材料 1-1".
 */
const categories = Array.from({ length: 40 }, (_, category) => ({
  code: `c${category}`,
  name: `材料类别 ${category + 1}`,
  children: Array.from({ length: category === 0 ? 1000 : 25 }, (_, index) => ({
    code: `c${category}-${index}`,
    name: `材料 ${category + 1}-${index + 1}`,
  })),
}));

/**
 * The code depends on the order of `provinces`; moving a row or city means changing it here.
 */
const chosenBefore = [{ code: '1-2', name: '黄石市' }];

export function Page() {
  return (
    <Variants
      variants={{
        单选: () => <SelectResult data={provinces} defaultValue={chosenBefore} />,
        只选一个: () => <SelectResult data={provinces} clean showCount />,
        多选: () => <SelectResult data={provinces} type="multiple" showCount />,
        两千项: () => <SelectResult data={categories} type="multiple" showCount />,
        弹窗: () => <InSheet />,
      }}
    />
  );
}

/** Displays the tree and, below it, the selected nodes. */
function SelectResult(props: TreeSelectProps) {
  // Holds display text: the confirmed entries as JSON, or "取消" after cancelling. The handlers
  // follow `{...props}`, so they replace any that a caller passes.
  const [selected, setSelected] = useState('');
  return (
    <View style={styles.fill}>
      <TreeSelect
        {...props}
        onConfirm={entries => setSelected(JSON.stringify(entries))}
        onCancel={() => setSelected('取消')}
      />
      <Text numberOfLines={6} style={styles.result}>
        {selected}
      </Text>
    </View>
  );
}

function InSheet() {
  const [isOpen, setIsOpen] = useState(false);
  // Confirming, cancelling and a close request all end here; the confirmed entries are ignored.
  const close = () => setIsOpen(false);
  return (
    <View style={styles.opener}>
      <SampleButton name="选择地区" onPress={() => setIsOpen(true)} />
      <TreeSelectPicker
        visible={isOpen}
        data={provinces}
        title="所在地区"
        onRequestClose={close}
        onConfirm={close}
        onCancel={close}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  opener: { alignItems: 'flex-start', padding: 16 },
  result: { padding: 12, fontSize: 13 },
});
