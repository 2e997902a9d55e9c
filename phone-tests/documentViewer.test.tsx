/*
 * Opens files of several kinds in the document viewer on iOS and checks what the web view receives
 * and what goes to other apps. The documents are shown one after another in a single overlay host,
 * so the order of opening, closing and emptying the list of opened addresses matters.
 */
import { open } from '@pelloq/file-viewer';
import { cacheDirectory, writeBase64File, writeTextFile } from '@pelloq/platform/files';
import { OverlayHost } from '@pelloq/ui-kit/overlay';
import { act, fireEvent, render, screen, waitForElementToBeRemoved } from '@testing-library/react-native';
import { Platform } from 'react-native';
import { openedExternally } from './mocks/links';
import { createWebViewDriver, getWebView } from './mocks/webView';

test('displays documents with a share button on iOS, and shares unsupported files directly', async () => {
  jest.replaceProperty(Platform, 'OS', 'ios');
  const folder = `${cacheDirectory()}/documents`;
  // Encodes the name alone, because the space and the Chinese characters aren't valid in an
  // address while the slashes of the folder have to stay.
  const getFileUrl = (name: string) => `${folder}/${encodeURIComponent(name)}`;
  await writeTextFile(`${folder}/报价 1.xlsx`, '');
  await writeTextFile(`${folder}/清单.txt`, '水泥 <42.5>');
  await writeBase64File(`${folder}/older.txt`, 'y67E4A==');
  await writeTextFile(`${folder}/drawing.dwg`, '');
  render(<OverlayHost />);
  const show = (name: string) => act(() => open({ path: `${folder}/${name}` }));

  await show('报价 1.xlsx');
  screen.getByText('报价 1.xlsx');
  expect(getWebView().props.source).toEqual({ uri: getFileUrl('报价 1.xlsx') });
  const pages = createWebViewDriver();
  // The document itself and the preview's own address for a sheet have to load in the frame. Only
  // the web link may leave the viewer.
  for (const url of [getFileUrl('报价 1.xlsx'), 'x-apple-ql-id://sheet-2', 'https://pages.example']) {
    await pages.openLink(url, { inFrame: true });
  }
  // splice(0) empties the list while returning it, so the next check sees just what was opened
  // since.
  expect(openedExternally.splice(0)).toEqual(['https://pages.example']);
  await act(async () => void fireEvent.press(screen.getByText('分享')));
  expect(openedExternally.splice(0)).toEqual([getFileUrl('报价 1.xlsx')]);
  fireEvent.press(screen.getByLabelText('关闭'));
  // Waits for the old viewer to disappear, so that the next check finds the web view of the new
  // document.
  await waitForElementToBeRemoved(() => screen.queryByText('报价 1.xlsx'));

  await show('清单.txt');
  // The text becomes part of an HTML page, so its < must be escaped, while > may stay.
  expect(getWebView().props.source.html).toContain('水泥 &lt;42.5>');
  fireEvent.press(screen.getByLabelText('关闭'));
  await waitForElementToBeRemoved(() => screen.queryByText('清单.txt'));
  await show('older.txt');
  // Unlike the text file before, this one is loaded from its address instead of being put into
  // HTML.
  expect(getWebView().props.source).toEqual({ uri: getFileUrl('older.txt') });

  await show('drawing.dwg');
  expect(openedExternally.splice(0)).toEqual([getFileUrl('drawing.dwg')]);
});
