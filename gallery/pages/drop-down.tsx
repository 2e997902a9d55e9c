/*
 * Demonstrates drop-down panels that are opened by buttons, by a header or by a bar of options.
 * The two list functions return objects with show and hide, the hook returns a panel that the page
 * renders itself, and the header works through a controller object. Where a selection is handled,
 * the handler uses the value first and then hides the list.
 */
import {
  DropDown,
  type DropDownController,
  DropOption,
  ListController,
  ListView,
  SimpleDropDownList,
  SimpleMutipleChooseDropDownList,
  useDropDownModal,
} from '@pelloq/ui-kit/for-hosts';
import { Toast } from '@pelloq/ui-kit/toast';
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { Sample, SampleButton, Samples } from '../Sample';

export const title = 'DropDown';

const areas = ['上海市', '江苏省', '浙江省', '安徽省'];
const trades = { 建筑工程: ['土建施工', '装饰装修'], 安装工程: ['给排水', '暖通空调', '电气'] };
/**
 * One inner array per column. The fixed-title sample takes slice(0, 1), not options[0], because
 * the data must remain an array of arrays.
 */
const options = [
  ['全部状态', '报名中', '投标中', '已截止', '已中标'],
  ['发布时间', '截止时间'],
];

export function Page() {
  // The callback mentions list before the constant has its value. This works because it runs on a
  // selection, after the call has returned; running it during the call would throw.
  const list = SimpleDropDownList({
    title: '所在地区',
    data: areas,
    onItemSelect: (_row, _index, area) => {
      Toast.info(area);
      list.hide();
    },
  });
  const groups = SimpleMutipleChooseDropDownList({
    data: trades,
    onItemSelect: (_row, _group, _index, trade) => {
      Toast.info(trade);
      groups.hide();
    },
  });
  // Needs renderDropDownModal in the page's tree. It gets 88 there, the same number the two lists
  // receive through show.
  const { show, renderDropDownModal } = useDropDownModal({
    dropDownItem: <ListView {...ListController({ data: areas })} />,
    dropDownViewHeight: 180,
  });

  return (
    <Samples>
      <Sample name="DropDown">
        <AreaHeader />
      </Sample>
      <Sample name="Lists and an unfolding panel">
        <SampleButton name="单选" onPress={() => list.show(88)} />
        <SampleButton name="分组" onPress={() => groups.show(88)} />
        <SampleButton name="展开" onPress={show} />
        {renderDropDownModal(88)}
      </Sample>
      <Sample name="DropOption" style={styles.bar}>
        <DropOption data={options} activityTintColor="#1A72FF" />
      </Sample>
      <Sample name="DropOption with fixed titles" style={styles.bar}>
        <DropOption data={options.slice(0, 1)} fixedTitles={['投标状态']} />
      </Sample>
    </Samples>
  );
}

function AreaHeader() {
  const [area, setArea] = useState(areas[0]);
  // A new object on each render, filled in before DropDown receives it. The row handler closes
  // over this same object, so the one passed to DropDown must not be a copy. hide isn't set here,
  // hence the optional call.
  const controller: DropDownController = {};
  const rows = ListController({
    data: areas,
    onItemSelect: (_row: unknown, _index: number, next: string) => {
      setArea(next);
      controller.hide?.();
    },
  });
  controller.dropDownItem = <ListView {...rows} />;

  return <DropDown title={area} controller={controller} />;
}

const styles = StyleSheet.create({
  bar: { height: 230 },
});
