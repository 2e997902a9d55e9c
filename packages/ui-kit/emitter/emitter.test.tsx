/*
 * Checks delivery and cleanup of the shared emitter, both directly and through the hook. The
 * emitter outlives a single test, so each test uses event names of its own and removes what it has
 * added.
 */
import { renderHook } from '@testing-library/react';
import { emitter, useEmitter } from '.';

test('calls the latest listener of every mounted component', () => {
  const received: string[] = [];
  const useListener = ({ name }: { name: string }) => {
    useEmitter('ORDER_DATA_REFRESH', (count: number) => received.push(`${name} ${count}`));
  };
  const list = renderHook(useListener, { initialProps: { name: 'old' } });
  const badge = renderHook(useListener, { initialProps: { name: 'badge' } });
  // Without a listener, the hook adds no subscription and serves just to emit.
  const sender = renderHook(() => useEmitter('ORDER_DATA_REFRESH'));

  // The new props change what the listener does, not its subscription. It therefore keeps its
  // place, and "new 1" still comes before "badge 1".
  list.rerender({ name: 'new' });
  sender.result.current.emit(1);
  badge.unmount();
  emitter.emit('ORDER_DATA_REFRESH', 2);
  emitter.emit('OTHER', 3);

  expect(received).toEqual(['new 1', 'badge 1', 'new 2']);
});

test('removes a safe listener on unmount and a plain one with its subscription', () => {
  const safe = jest.fn();
  const plain = jest.fn();
  const screen = renderHook(() => useEmitter('READ'));
  screen.result.current.addSafeListener(safe);
  const subscription = screen.result.current.addListener(plain);

  emitter.emit('READ');
  screen.unmount();
  emitter.emit('READ');
  subscription.remove();
  emitter.emit('READ');

  expect(safe).toHaveBeenCalledTimes(1);
  // The first event reaches both listeners, the second comes after the unmount and reaches just
  // the plain one, and the third reaches neither.
  expect(plain).toHaveBeenCalledTimes(2);
});

test('skips a listener that an earlier one has removed', () => {
  const late = jest.fn();
  // `second` is declared on the next line, which works because this callback runs no earlier than
  // `emit`.
  const first = emitter.addListener('CLOSE', () => second.remove());
  const second = emitter.addListener('CLOSE', late);
  emitter.emit('CLOSE');
  first.remove();
  expect(late).not.toHaveBeenCalled();
});
