import { writeText } from '@pelloq/platform/files';
import axios, { AxiosError } from 'axios';
import { uploadFile } from './upload';

const lost = () => Promise.reject(new AxiosError('Network Error', 'ERR_NETWORK'));
const request = jest.spyOn(axios, 'request');
const hidden = jest.spyOn(document, 'hidden', 'get');

function leaveApp(isAway: boolean) {
  hidden.mockReturnValue(isAway);
  document.dispatchEvent(new Event('visibilitychange'));
}

async function upload() {
  await writeText('/cache/offer.txt', '报价单');
  const readAnswer = ({ data }: { data: string }) => ({ success: true, url: data });
  return uploadFile({ file: { path: '/cache/offer.txt' }, url: 'https://files.example', readAnswer });
}

beforeEach(() => request.mockReset());

test('what is cut off while the app is in the background is sent again on return', async () => {
  const returned = jest.fn();
  request.mockImplementationOnce(async () => {
    leaveApp(true);
    setTimeout(() => {
      returned(request.mock.calls.length);
      leaveApp(false);
    }, 20);
    return lost();
  });
  request.mockResolvedValue({ data: '/offer.txt' });
  expect(await upload()).toEqual({ success: true, url: '/offer.txt' });
  expect(returned).toHaveBeenCalledWith(1);
  expect(request).toHaveBeenCalledTimes(2);
});

test('a network that is lost in front of the user is told at once', async () => {
  request.mockImplementationOnce(lost);
  expect(await upload()).toMatchObject({ success: false, message: '网络错误' });
  expect(request).toHaveBeenCalledTimes(1);
});
