import { render, screen, waitFor } from '@testing-library/react';
import { Text } from './Text';

test.each([
  ['keeps its end beside what is left of its start', 320, ['Merridan建设集', '团华中公司北京分公司']],
  ['gives up its end where there is hardly room for that', 140, ['Merridan建设集团华中公司北京分公司']],
])('a text shortened in the middle %s', async (_, width, parts) => {
  jest.spyOn(HTMLElement.prototype, 'offsetWidth', 'get').mockReturnValue(width);
  window.ResizeObserver = class implements ResizeObserver {
    constructor(private readonly tell: ResizeObserverCallback) {}
    observe = (target: Element) => this.tell([{ target } as ResizeObserverEntry], this);
    unobserve() {}
    disconnect() {}
  };
  render(
    <Text numberOfLines={1} ellipsizeMode="middle">
      Merridan建设集团华中公司北京分公司
    </Text>,
  );
  await waitFor(() => expect(screen.getAllByText(/公司|集/).map(({ textContent }) => textContent)).toEqual(parts));
});
