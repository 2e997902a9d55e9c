/*
 * Holds back the measured size of a picture until its page is no longer the current one, then
 * checks that the shared gestures don't receive it.
 */
import { act, render } from '@testing-library/react';
import { Image } from 'react-native';
import { PicturePage } from './PicturePage';
import { createPagerGestures } from './pagerGestures';

test('ignores the size of a picture that is measured after the user has turned the page', async () => {
  // jsdom doesn't load images, so their load event is fired here.
  Object.defineProperty(HTMLImageElement.prototype, 'src', {
    set(this: HTMLImageElement) {
      // Fires later, so the handler may also be assigned after `src`.
      setTimeout(() => this.onload?.(new Event('load')));
    },
  });
  const measured: ((width: number, height: number) => void)[] = [];
  // Stores the callback instead of calling it, which leaves the moment of the answer to the test.
  jest.spyOn(Image, 'getSize').mockImplementation((_, onSize) => void measured.push(onSize as (typeof measured)[0]));
  const motion = createPagerGestures(0, () => {});
  const setPicture = jest.spyOn(motion, 'setPicture');
  const page = (isCurrentPage: boolean) => (
    <PicturePage
      uri="https://a.example/1.jpg"
      label="1/2"
      fullScreen
      frame={{ width: 390, height: 844 }}
      motion={motion}
      isCurrentPage={isCurrentPage}
      onPress={() => {}}
    />
  );

  const { rerender } = render(page(true));
  await act(() => new Promise(resolve => setTimeout(resolve, 20)));
  // Makes sure that a measurement is pending. Otherwise the last check would prove nothing.
  expect(measured).toHaveLength(1);
  rerender(page(false));
  measured[0](800, 600);
  expect(setPicture).not.toHaveBeenCalled();
});
