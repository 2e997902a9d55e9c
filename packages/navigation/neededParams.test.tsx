/*
 * Checks that `withNeeded` keeps the wrapped component mounted while the needed values stay equal,
 * and mounts a fresh one when they change.
 */
import { fireEvent, render, screen } from '@testing-library/react';
import { withNeeded } from './neededParams';

const Remark = withNeeded(() => <input aria-label="remark" />, ['no']);
const navigation = { canGoBack: () => true, goBack: () => {} };
const field = () => screen.getByLabelText<HTMLInputElement>('remark');

test('what was typed for one record is not kept for another that is asked for meanwhile', () => {
  const shown = render(<Remark navigation={navigation} route={{ params: { no: 'A', title: '' } }} />);
  fireEvent.change(field(), { target: { value: '延误供货' } });
  shown.rerender(<Remark navigation={navigation} route={{ params: { no: 'A', title: '详情' } }} />);
  expect(field().value).toBe('延误供货');
  // The key goes from `["A"]` to `["B"]`, so React replaces the input; the `title` change before
  // it left the key alone.
  shown.rerender(<Remark navigation={navigation} route={{ params: { no: 'B', title: '详情' } }} />);
  expect(field().value).toBe('');
});
