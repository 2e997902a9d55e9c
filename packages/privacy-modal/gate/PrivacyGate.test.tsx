/*
 * Checks that the gate hides the app until consent is stored as the exact string "true", and that
 * pressing the agree button stores it and reveals the app.
 */
import { KeyValueStorage } from '@pelloq/platform/storage';
import { fireEvent, render, screen } from '@testing-library/react';
import { Text } from 'react-native';
import { PrivacyGate } from './PrivacyGate';

const storageKey = 'AGREED';

function open() {
  render(
    <PrivacyGate storageKey={storageKey} content="请阅读$s和$s。" serviceText="《服务协议》">
      <Text>应用</Text>
    </PrivacyGate>,
  );
}

test.each([undefined, 'false', '1', 'TRUE', '"true"', '{'])(
  'asks for consent if the stored value is %p',
  async stored => {
    // The previous case ended with consent stored under the same key, which would open the gate
    // here.
    KeyValueStorage.removeItem(storageKey);
    if (stored !== undefined) KeyValueStorage.setItem(storageKey, stored);
    open();
    expect((await screen.findByRole('link', { name: '《服务协议》' })).parentElement?.textContent).toBe(
      '请阅读《服务协议》和《隐私政策》。',
    );
    expect(screen.queryByText('应用')).toBeNull();

    fireEvent.click(screen.getByRole('button', { name: '同意' }));
    screen.getByText('应用');
    expect(KeyValueStorage.getItem(storageKey)).toBe('true');
  },
);
