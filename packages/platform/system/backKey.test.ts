/*
 * Checks that three ways of going back reach the registered handlers in the same order, and that
 * an open alert takes the key before them. The tests share one list of handlers, so each removes
 * its own.
 */
import { Alert } from '../alert';
import { addBackHandler } from '.';

// Adds `showModal`, which jsdom doesn't implement.
HTMLDialogElement.prototype.showModal ??= function showModal(this: HTMLDialogElement) {
  this.open = true;
};

const backActions = {
  'the back button of the browser': () => window.dispatchEvent(new PopStateEvent('popstate')),
  'the Escape key': () => document.body.dispatchEvent(new KeyboardEvent('keyup', { key: 'Escape', bubbles: true })),
  'phone.back()': () => window.phone?.back(),
};

test.each(Object.entries(backActions))(
  'calls the back handlers in reverse order until one returns true, with %s',
  (_, goBack) => {
    const called: string[] = [];
    const listener = (name: string, handles: boolean) => () => {
      called.push(name);
      return handles;
    };
    // The last one added, 'hint', is asked first and declines. 'list' then accepts, so 'screen'
    // isn't asked.
    const remove = [
      addBackHandler(listener('screen', true)),
      addBackHandler(listener('list', true)),
      addBackHandler(listener('hint', false)),
    ];

    goBack();
    expect(called).toEqual(['hint', 'list']);

    called.length = 0;
    remove[1]?.();
    goBack();
    expect(called).toEqual(['hint', 'screen']);
    // Also calls the second function again, which changes nothing because its handler is already
    // gone.
    for (const end of remove) end();
  },
);

test('handles the back key in an open alert, not in the screen below', () => {
  const screen = jest.fn(() => true);
  const remove = addBackHandler(screen);
  const dismissed = jest.fn();
  Alert.alert('下载失败');
  Alert.alert('删除文件？', undefined, [{ text: '删除' }], { cancelable: true, onDismiss: dismissed });

  // The first press dismisses the upper, cancelable alert. The second one meets the alert that
  // isn't cancelable, which stays open and still shields the screen.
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
