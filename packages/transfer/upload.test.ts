/*
 * Checks when `uploadFile` repeats a failed request: after a network error with a stay in the
 * background, but not in the foreground. Requests are mocked at axios, and the app state is driven
 * through the document's visibility.
 */
import { writeTextFile } from '@pelloq/platform/files';
import axios, { AxiosError } from 'axios';
import { uploadFile } from './upload';

const failWithNetworkError = () => Promise.reject(new AxiosError('Network Error', 'ERR_NETWORK'));
const request = jest.spyOn(axios, 'request');
const hidden = jest.spyOn(document, 'hidden', 'get');

function setInBackground(isAway: boolean) {
  hidden.mockReturnValue(isAway);
  document.dispatchEvent(new Event('visibilitychange'));
}

async function upload() {
  // The file has to exist, since `uploadFile` returns an error before any request if it finds
  // none.
  await writeTextFile('/cache/offer.txt', '报价单');
  const readAnswer = ({ data }: { data: string }) => ({ success: true, url: data });
  return uploadFile({ file: { path: '/cache/offer.txt' }, url: 'https://files.example', readAnswer });
}

beforeEach(() => request.mockReset());

test('repeats an upload that was interrupted in the background after the app becomes active', async () => {
  const returned = jest.fn();
  // The app leaves before the request fails, so the retry logic has noted the background by the
  // time it catches the error. The count taken 20 ms later is still 1, which shows that the retry
  // waits for the return.
  request.mockImplementationOnce(async () => {
    setInBackground(true);
    setTimeout(() => {
      returned(request.mock.calls.length);
      setInBackground(false);
    }, 20);
    return failWithNetworkError();
  });
  request.mockResolvedValue({ data: '/offer.txt' });
  expect(await upload()).toEqual({ success: true, url: '/offer.txt' });
  expect(returned).toHaveBeenCalledWith(1);
  expect(request).toHaveBeenCalledTimes(2);
});

// Without a stay in the background the error is rethrown at once, and `uploadFile` turns it into a
// result.
test('returns a network error immediately while the app is in the foreground', async () => {
  request.mockImplementationOnce(failWithNetworkError);
  expect(await upload()).toMatchObject({ success: false, message: '网络错误' });
  expect(request).toHaveBeenCalledTimes(1);
});
