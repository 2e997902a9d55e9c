/*
 * Opens four files one after the other on a simulated iPhone and checks which way each one takes.
 * The spreadsheet and the older text reach the web view by their address, the other text as HTML,
 * and the drawing goes straight to other apps. What leaves the app is read from the shared list
 * `openedOutside`.
 */
import { open } from '@pelloq/file-viewer';
import { cacheDirectory, writeBase64, writeText } from '@pelloq/platform/files';
import { OverlayHost } from '@pelloq/ui-kit/overlay';
import { act, fireEvent, render, screen, waitForElementToBeRemoved } from '@testing-library/react-native';
import { Platform } from 'react-native';
import { openedOutside } from './stand-ins/links';
import { drawnPage, playPages } from './stand-ins/webPages';

test('an iPhone shows a document in the app, from where it can be shared, and shares what it can not show', async () => {
  jest.replaceProperty(Platform, 'OS', 'ios');
  const folder = `${cacheDirectory()}/documents`;
  const address = (name: string) => `${folder}/${encodeURIComponent(name)}`;
  await writeText(`${folder}/报价 1.xlsx`, '');
  await writeText(`${folder}/清单.txt`, '水泥 <42.5>');
  await writeBase64(`${folder}/older.txt`, 'y67E4A==');
  await writeText(`${folder}/drawing.dwg`, '');
  render(<OverlayHost />);
  const show = (name: string) => act(() => open({ path: `${folder}/${name}` }));

  await show('报价 1.xlsx');
  screen.getByText('报价 1.xlsx');
  expect(drawnPage().props.source).toEqual({ uri: address('报价 1.xlsx') });
  const pages = playPages();
  // In a frame, `follow` only asks the app and loads nothing. Of the three addresses, just the web
  // page may be handed outside.
  for (const url of [address('报价 1.xlsx'), 'x-apple-ql-id://sheet-2', 'https://pages.example']) {
    await pages.follow(url, { inFrame: true });
  }
  // `splice(0)` also empties the list, so that the next check sees only what came after it.
  expect(openedOutside.splice(0)).toEqual(['https://pages.example']);
  await act(async () => void fireEvent.press(screen.getByText('分享')));
  expect(openedOutside.splice(0)).toEqual([address('报价 1.xlsx')]);
  fireEvent.press(screen.getByLabelText('关闭'));
  // `drawnPage` fails if it finds two web views, so the closed document must be gone before the
  // next opens.
  await waitForElementToBeRemoved(() => screen.queryByText('报价 1.xlsx'));

  await show('清单.txt');
  // The `<` has to arrive escaped, or the page would read the text as markup.
  expect(drawnPage().props.source.html).toContain('水泥 &lt;42.5>');
  fireEvent.press(screen.getByLabelText('关闭'));
  await waitForElementToBeRemoved(() => screen.queryByText('清单.txt'));
  await show('older.txt');
  expect(drawnPage().props.source).toEqual({ uri: address('older.txt') });

  await show('drawing.dwg');
  expect(openedOutside.splice(0)).toEqual([address('drawing.dwg')]);
});
