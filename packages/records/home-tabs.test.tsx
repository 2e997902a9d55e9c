/*
 * Checks that `HomeTabs` switches its content on a press and on a changed default key, while text
 * typed into a hidden tab survives.
 */
import { fireEvent, render, screen } from '@testing-library/react';
import { HomeTabs } from './home-tabs';

const tabs = [
  { key: 1, name: '标讯', children: <input aria-label="一" /> },
  { key: 2, name: '计划', children: <input aria-label="二" /> },
];

test('shows the content of the pressed or given tab, and keeps the state of the others', () => {
  const onTabChange = jest.fn();
  const { rerender } = render(<HomeTabs tabs={tabs} defaultActiveKey={1} onTabChange={onTabChange} />);
  // Queries by role skip elements under `display: none`, so this lists just the active tab's input
  // although both stay mounted.
  const visible = () => screen.getAllByRole('textbox').map(field => field.getAttribute('aria-label'));
  fireEvent.change(screen.getByRole('textbox'), { target: { value: '文字' } });

  fireEvent.click(screen.getByRole('tab', { name: '计划' }));
  expect(visible()).toEqual(['二']);
  expect(onTabChange.mock.calls).toEqual([[2]]);

  // The press left the default key at 1, so passing 1 again would change nothing; going through 2
  // makes the return to 1 count as a change.
  rerender(<HomeTabs tabs={tabs} defaultActiveKey={2} onTabChange={onTabChange} />);
  rerender(<HomeTabs tabs={tabs} defaultActiveKey={1} onTabChange={onTabChange} />);
  expect(visible()).toEqual(['一']);
  expect(screen.getByDisplayValue('文字')).toBe(screen.getByRole('textbox'));
  expect(onTabChange).toHaveBeenCalledTimes(1);
});
