/*
 * Renders dialogs and lists of choices and looks them up by role and accessible name, which is
 * what a screen reader announces. The first table checks which text names a dialog, the second
 * which role the items in a list have. `getByRole` throws unless exactly one element matches, so
 * the lookup itself is the assertion.
 */
import { Filter } from '@pelloq/choosers/filter';
import { PageIndicator } from '@pelloq/records/page-indicator';
import { StatusPicker } from '@pelloq/records/status-tabs';
import { DialogModal } from '@pelloq/ui-kit/dialog';
import { CalendarModal, NotifyView } from '@pelloq/ui-kit/for-hosts';
import { ModalWindow } from '@pelloq/ui-kit/modal';
import { PickerModal } from '@pelloq/ui-kit/picker';
import { render, screen, within } from '@testing-library/react';
import type { ReactElement, ReactNode } from 'react';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';

/**
 * Supplies fixed insets through the context, so that components that read the safe area can render
 * without a `SafeAreaProvider`.
 */
const App = ({ children }: { children: ReactNode }) => (
  <SafeAreaInsetsContext value={{ top: 0, bottom: 0, left: 0, right: 0 }}>{children}</SafeAreaInsetsContext>
);

const wheels = { visible: true, data: [[{ label: '一月', value: 1 }]], cols: 1 };

// Cases without a title pin down the fallback names: the message for `DialogModal`, "请选择" for
// `PickerModal` and "弹窗" for `ModalWindow`.
test.each<[string, string, ReactElement]>([
  ['alertdialog', '提示', <DialogModal visible title="提示" message="确定删除？" />],
  ['alertdialog', '确定删除？', <DialogModal visible message="确定删除？" />],
  ['dialog', '选择日期', <CalendarModal visible title="选择日期" />],
  ['dialog', '月份', <PickerModal {...wheels} title="月份" />],
  ['dialog', '请选择', <PickerModal {...wheels} />],
  ['dialog', '报名成功', <NotifyView visible text="报名成功" />],
  ['dialog', '弹窗', <ModalWindow />],
])('the %s has the accessible name "%s"', (role, name, element) => {
  render(element, { wrapper: App });
  screen.getByRole(role, { name });
});

const statuses = [{ value: 'open', label: '待确认' }];

test.each<[string, string, ReactElement]>([
  ['tablist', 'tab', <PageIndicator data={['待确认']} textExtractor={title => title} />],
  ['listbox', 'option', <StatusPicker statuses={statuses} onChoose={jest.fn()} />],
  ['listbox', 'option', <Filter.Line dataSource={[{ key: 'open', label: '待确认' }]} hide={jest.fn()} />],
  [
    'listbox',
    'option',
    <Filter.Group dataSource={[{ data: [{ key: 'open', label: '待确认' }] }]} selectedItems={[]} hide={jest.fn()} />,
  ],
])('a %s contains items with the role %s', (list, item, element) => {
  render(element, { wrapper: App });
  // Searches inside the list, so an item rendered outside it wouldn't count.
  within(screen.getByRole(list)).getByRole(item, { name: '待确认' });
});
