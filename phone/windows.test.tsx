import { ModalWindow } from '@pelloq/ui-kit/modal';
import { Text } from '@pelloq/ui-kit/text';
import { render, screen } from '@testing-library/react-native';
import { Platform } from 'react-native';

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
