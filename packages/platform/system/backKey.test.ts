import { Alert } from '../alert';
import { addBackHandler } from '.';

// jsdom doesn't implement modal dialogs.
HTMLDialogElement.prototype.showModal ??= function showModal(this: HTMLDialogElement) {
  this.open = true;
};

const waysBack = {
  'the back button of the browser': () => window.dispatchEvent(new PopStateEvent('popstate')),
  'the Escape key': () => document.body.dispatchEvent(new KeyboardEvent('keyup', { key: 'Escape', bubbles: true })),
  'phone.back()': () => window.phone?.back(),
};

test.each(Object.entries(waysBack))('%s asks the listener added last first, until one has handled it', (_, goBack) => {
  const asked: string[] = [];
  const listener = (name: string, handles: boolean) => () => {
    asked.push(name);
    return handles;
  };
  const remove = [
    addBackHandler(listener('screen', true)),
    addBackHandler(listener('list', true)),
    addBackHandler(listener('hint', false)),
  ];

  goBack();
  expect(asked).toEqual(['hint', 'list']);

  asked.length = 0;
  remove[1]?.();
  goBack();
  expect(asked).toEqual(['hint', 'screen']);
  for (const end of remove) end();
});

test('handles the back key in an open alert, not in the screen below', () => {
  const screen = jest.fn(() => true);
  const remove = addBackHandler(screen);
  const dismissed = jest.fn();
  Alert.alert('下载失败');
  Alert.alert('删除文件？', undefined, [{ text: '删除' }], { cancelable: true, onDismiss: dismissed });

  window.phone?.back();
  expect(dismissed).toHaveBeenCalledTimes(1);
  window.phone?.back();
  expect(document.querySelectorAll('dialog')).toHaveLength(1);
  expect(screen).not.toHaveBeenCalled();

  document.querySelector<HTMLButtonElement>('dialog button')?.click();
  window.phone?.back();
  expect(screen).toHaveBeenCalledTimes(1);
  remove();
});
