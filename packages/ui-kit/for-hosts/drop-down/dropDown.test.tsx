/*
 * Renders the drop-down components and clicks them by their text to check where a panel opens and
 * how option columns behave. The first test needs an OverlayHost next to the component, since it
 * looks for a panel that is shown as an overlay.
 */
import { fireEvent, render, screen, waitFor } from '@testing-library/react';
import { Text } from 'react-native';
import { OverlayHost } from '../../overlay';
import { DropDown, DropOption } from '.';

const press = (label: string) => fireEvent.click(screen.getByText(label));

test('opens the panel below the current position of the header', async () => {
  // Each element reports the mocked rectangle, so `header(top)` moves the header without a real
  // layout.
  const place = jest.spyOn(Element.prototype, 'getBoundingClientRect');
  const header = (top: number) => place.mockReturnValue({ left: 0, top, width: 390, height: 40 } as DOMRect);
  const marginOfPanel = async () => (await screen.findByText('选项')).parentElement?.style.marginTop;
  header(300);
  render(
    <>
      <DropDown title="地区" controller={{ dropDownItem: <Text>选项</Text> }} />
      <OverlayHost />
    </>,
  );

  // The header has moved since the first render. 120 + 40 gives 160, while a position kept from
  // mounting would give 340.
  header(120);
  press('地区');
  expect(await marginOfPanel()).toBe('160px');
  press('地区');
  await waitFor(() => expect(screen.queryByText('选项')).toBeNull());
  header(60);
  press('地区');
  expect(await marginOfPanel()).toBe('100px');
  place.mockRestore();
});

test('shows the selected option as the column title and opens one column at a time', () => {
  const handler = jest.fn();
  render(
    <DropOption
      data={[
        ['全部', '投标中'],
        ['最新', '最早'],
      ]}
      fixedTitles={['状态', '时间']}
      handler={handler}
    />,
  );

  press('状态');
  press('时间');
  expect(screen.queryByText('投标中')).toBeNull();
  press('最早');
  expect(handler).toHaveBeenCalledWith(1, 1);
  // Only the second column was selected from, so the first one keeps its fixed title.
  expect(screen.getAllByRole('button').map(column => column.textContent)).toEqual(['状态', '最早']);
});
