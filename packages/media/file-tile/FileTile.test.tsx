/*
 * Replaces Image with a stub that records its props, so that the test can report a load failure
 * itself and watch the tile switch to the filename and back.
 */
import { act, render, screen } from '@testing-library/react';
import type { ImageProps } from '../image';
import { FileTile } from './FileTile';

let mockPicture: ImageProps | undefined;
jest.mock('../image', () => ({
  Image(props: ImageProps) {
    mockPicture = props;
    return null;
  },
}));

test('shows the filename instead of an unreadable picture until the picture changes', () => {
  const tile = (path: string) => (
    <FileTile file={{ path, filename: '现场.jpg', type: 'image' }} width={84} height={84} onPress={() => {}} />
  );
  const { rerender } = render(tile('/broken.jpg'));
  expect(screen.queryByText('现场.jpg')).toBeNull();
  act(() => mockPicture?.onError?.());
  screen.getByText('现场.jpg');
  // FileTile remembers the address that failed rather than a flag, so a new path is tried without
  // any reset.
  rerender(tile('/good.jpg'));
  expect(screen.queryByText('现场.jpg')).toBeNull();
});
