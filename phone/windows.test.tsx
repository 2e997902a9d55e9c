import { Dialog } from '@pelloq/ui-kit/dialog';
import { ModalWindow } from '@pelloq/ui-kit/modal';
import { OverlayHost } from '@pelloq/ui-kit/overlay';
import { Text } from '@pelloq/ui-kit/text';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { AccessibilityInfo, Platform } from 'react-native';

test('on iOS windows side by side take turns, and one inside another opens at once', () => {
  jest.replaceProperty(Platform, 'OS', 'ios');
  const app = (isUpgrading: boolean) => (
    <>
      {isUpgrading && (
        <ModalWindow>
          <Text>发现新版本</Text>
          <ModalWindow>
            <Text>确认更新</Text>
          </ModalWindow>
        </ModalWindow>
      )}
      <ModalWindow>
        <Text>协议变更</Text>
      </ModalWindow>
    </>
  );
  render(app(true));
  screen.getByText('发现新版本');
  screen.getByText('确认更新');
  expect(screen.queryByText('协议变更')).toBeNull();

  screen.rerender(app(false));
  screen.getByText('协议变更');
});

test('a screen reader says what a window is called', () => {
  const say = jest.spyOn(AccessibilityInfo, 'announceForAccessibilityWithOptions');
  render(
    <ModalWindow aria-label="筛选">
      <Text>待确认</Text>
    </ModalWindow>,
  );
  fireEvent(screen.getByText('待确认'), 'show');
  expect(say).toHaveBeenCalledWith('筛选', expect.anything());
});

test('a screen reader finds nothing behind a dialog until that is answered', () => {
  render(
    <OverlayHost>
      <Text>订单列表</Text>
    </OverlayHost>,
  );
  act(() => Dialog.show({ title: '确定删除？', actions: [{ title: '确定' }] }));
  expect(screen.queryByText('订单列表')).toBeNull();
  fireEvent.press(screen.getByText('确定'));
  screen.getByText('订单列表');
});
