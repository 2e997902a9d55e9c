import {
  CascadePickerModal,
  DatePickerModal,
  type DatePickerModalProps,
  PickerModal,
  PickerView,
  useDatePickerModal,
} from '@pelloq/ui-kit/picker';
import { Toast } from '@pelloq/ui-kit/toast';
import { type ReactNode, useState } from 'react';
import { Sample, SampleButton, Samples } from '../Sample';

export const title = 'Picker';

const list = (...labels: string[]) => labels.map(label => ({ label, value: label }));
const ruleTypes = [
  { label: '履约', value: '12' },
  { label: '信用', value: '11' },
];
const projects = Array.from({ length: 1000 }, (_, index) => ({ label: `第${index + 1}标段`, value: index }));
const places = [
  {
    label: '湖北省',
    value: 'hb',
    children: [
      { label: '武汉市', value: 'wh', children: list('江岸区', '江汉区', '硚口区', '汉阳区', '武昌区', '洪山区') },
      { label: '黄石市', value: 'hs', children: list('黄石港区', '西塞山区', '下陆区') },
      { label: '恩施土家族苗族自治州', value: 'es', children: list('恩施市', '利川市', '建始县', '巴东县') },
    ],
  },
  {
    label: '江苏省',
    value: 'js',
    children: [
      { label: '南京市', value: 'nj', children: list('玄武区', '秦淮区', '建邺区', '鼓楼区') },
      { label: '苏州市', value: 'sz', children: list('姑苏区', '虎丘区', '吴中区') },
    ],
  },
  { label: '上海市', value: 'sh', children: [{ label: '市辖区', value: 'sq', children: list('黄浦区', '徐汇区') }] },
];

const tell = (result: unknown) => Toast.info(JSON.stringify(result));
const at = (year: number, month: number, day: number) => ({ year, month, day, hour: 0, minute: 0 });

export function Page() {
  const [project, setProject] = useState([400]);
  const { show, renderDatePickerModal } = useDatePickerModal();

  return (
    <Samples>
      <Sample name="PickerView: 1,000 rows" style={{}}>
        <PickerView data={projects} defaultValues={project} onChange={values => setProject(values as number[])} />
      </Sample>
      <Sample name="PickerModal">
        <Opener>{modal => <PickerModal {...modal} title="规则类型" data={ruleTypes} values={['11']} />}</Opener>
        <Opener name="两列">
          {modal => (
            <PickerModal {...modal} data={[list('上午', '下午'), list('1时', '2时', '3时', '4时', '5时')]} cols={2} />
          )}
        </Opener>
        <Opener name="地区">{modal => <CascadePickerModal {...modal} title="所在地区" data={places} />}</Opener>
        <Opener name="没有数据">{modal => <PickerModal {...modal} data={[]} />}</Opener>
      </Sample>
      <Sample name="DatePickerModal">
        <DateOpener name="1月31日" model="date" datetime={at(2024, 1, 31)} />
        <DateOpener
          name="跨年两周"
          model="date"
          minDatetime={new Date(2024, 11, 25).getTime()}
          maxDatetime={new Date(2025, 0, 7).getTime()}
          datetime={at(2024, 12, 30)}
        />
        <DateOpener
          name="月份"
          model="month"
          minDatetime={new Date(2021, 0).getTime()}
          maxDatetime={Date.now()}
          datetime={at(2023, -1, 0)}
          parseMonthData={months => [{ label: '全部', value: '-1' }, ...months]}
        />
        <DateOpener name="时间" model="time" interval={15} />
        <DateOpener name="从现在起" model="datetime" minDatetime={Date.now()} interval={10} />
        <SampleButton name="由页面打开" onPress={() => show({ title: '开标日期', onConfirm: tell })} />
      </Sample>
      {renderDatePickerModal()}
    </Samples>
  );
}

type ModalState = { visible: boolean; onRequestClose: () => void; onConfirm: typeof tell };

function Opener({ name = '打开', children }: { name?: string; children: (modal: ModalState) => ReactNode }) {
  const [visible, setVisible] = useState(false);

  return (
    <>
      <SampleButton name={name} onPress={() => setVisible(true)} />
      {children({ visible, onRequestClose: () => setVisible(false), onConfirm: tell })}
    </>
  );
}

function DateOpener({ name, ...picker }: DatePickerModalProps & { name: string }) {
  return <Opener name={name}>{modal => <DatePickerModal {...picker} {...modal} />}</Opener>;
}
