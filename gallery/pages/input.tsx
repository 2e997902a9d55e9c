/*
 * Shows text, search, price and multi-line inputs. The editable samples keep their text in Page's
 * state, one string per field, while others have a fixed value or get no state from here.
 */
import { PriceInput, SearchBar, TextArea, TextInput } from '@pelloq/ui-kit/input';
import { useState } from 'react';
import { Sample, Samples } from '../Sample';

export const title = 'Inputs';

const column = { padding: 16, gap: 12 };

export function Page() {
  // Starts filled so there is something to clear. The field is controlled, so it empties only
  // because onRequestClear resets this state.
  const [name, setName] = useState('张三');
  // Stays a string because a half-typed "12." would lose its point if each change were converted
  // to a number.
  const [price, setPrice] = useState('');
  const [remark, setRemark] = useState('');

  return (
    <Samples>
      <Sample name="TextInput" style={column}>
        <TextInput value={name} onChangeText={setName} onRequestClear={() => setName('')} placeholder="姓名" />
        <TextInput value="13800" error />
      </Sample>
      <Sample name="SearchBar" style={column}>
        <SearchBar />
        <SearchBar defaultValue="桥梁工程" searchLabelIcon={{ name: 'icgeneral_search', size: 16, color: '#1A72FF' }} />
        <SearchBar placeholder="按下后打开搜索页" onPressByDisableEditor={() => {}} />
      </Sample>
      <Sample name="PriceInput" style={column}>
        <PriceInput value={price} onChangeText={setPrice} />
      </Sample>
      <Sample name="TextArea" style={column}>
        <TextArea value={remark} onChangeValue={setRemark} placeholder="请输入备注" />
        <TextArea value="只读的备注" disabled onChangeValue={setRemark} />
      </Sample>
    </Samples>
  );
}
