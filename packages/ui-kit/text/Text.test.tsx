/*
 * Renders `Text` with a middle ellipsis at two widths and checks into which elements the text is
 * split.
 */
import { render, screen, waitFor } from '@testing-library/react';
import { Text } from './Text';

// The last ten characters are estimated at 10 × 14 = 140. That is less than 0.6 × 320 = 192, so
// the text is split, but more than 0.6 × 140 = 84, so it stays whole.
test.each([
  ['keeps the end and truncates the start', 320, ['Merridan建设集', '团华中公司北京分公司']],
  ['truncates the end if there is little space', 140, ['Merridan建设集团华中公司北京分公司']],
])('with a middle ellipsis, %s', async (_, width, parts) => {
  // The test DOM has no layout, so the width is faked, and the observer reports it as soon as an
  // element is observed.
  jest.spyOn(HTMLElement.prototype, 'offsetWidth', 'get').mockReturnValue(width);
  window.ResizeObserver = class implements ResizeObserver {
    constructor(private readonly callback: ResizeObserverCallback) {}
    observe = (target: Element) => this.callback([{ target } as ResizeObserverEntry], this);
    unobserve() {}
    disconnect() {}
  };
  render(
    <Text numberOfLines={1} ellipsizeMode="middle">
      Merridan建设集团华中公司北京分公司
    </Text>,
  );
  // The width only arrives after the first render, which assumes unlimited space and therefore
  // splits the text.
  await waitFor(() => expect(screen.getAllByText(/公司|集/).map(({ textContent }) => textContent)).toEqual(parts));
});
