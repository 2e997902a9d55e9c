/*
 * Checks usage tracking through the public entry point, with `axios.post` replaced by a spy and
 * the clock faked. Each test triggers tracking calls, moves the clock where timers matter, then
 * compares the posted URLs and records with the expected ones.
 */
import axios from 'axios';
import { MossletBury, setTrackingServers, trackElementUsage } from '..';
import type { Values } from '../schema/types';

const post = jest.spyOn(axios, 'post').mockResolvedValue(undefined);
/**
 * `splice(0)` empties the spy's call list while reading it, so a second `sent()` returns only what
 * was posted since the first.
 */
const sent = () => post.mock.calls.splice(0).map(([url, record]) => [url, record as Values] as const);

beforeEach(() => {
  jest.useFakeTimers({ now: new Date(2024, 4, 1, 12) });
  setTrackingServers({ prd: 'https://prd.example', qa: 'https://qa.example' });
  post.mockClear();
});
afterEach(() => jest.useRealTimers());

test('counts every view on a phone, and reports element loads without the user id', () => {
  const bury = new MossletBury('prd', 'u1');
  bury.viewerPageView({ pageUrl: 'a/b' });
  bury.viewerPageView({ pageUrl: 'a/b' });
  bury.elementLoad('Input', 1);
  // No server is set for `stg`, and the expected list below has no record for this call.
  new MossletBury('stg').action({ any: 1 });
  const view = { type: 2, recordUv: true, pageUrl: 'a/b', userId: 'u1' };
  expect(sent()).toEqual([
    ['https://prd.example/api/public/v1/page/bury/pageview', view],
    ['https://prd.example/api/public/v1/page/bury/pageview', view],
    ['https://prd.example/api/public/v1/page/bury/extensions', { type: 1, url: 'Input', count: 1 }],
  ]);
});

test('reports the loaded elements of a page in one record per component', () => {
  for (const component of ['Page', 'Input', 'Text', 'Input', 'Input']) {
    trackElementUsage(component);
    jest.advanceTimersByTime(100);
  }
  // Every load restarts the one-second timer. The last load was only 100 ms ago, so nothing has
  // been posted yet.
  expect(sent()).toEqual([]);
  jest.advanceTimersByTime(1000);
  trackElementUsage('Input');
  jest.advanceTimersByTime(1000);
  expect(sent().map(([, { url, count }]) => [url, count])).toEqual([
    ['Page', 1],
    ['Input', 3],
    ['Text', 1],
    ['Input', 1],
  ]);
});

test('counts a view once a day in a browser, and measures how long the page is visible', () => {
  localStorage.clear();
  let visible = true;
  const bury = new MossletBury('qa', undefined, { isVisible: () => visible, storage: localStorage });
  const isFirst = () => {
    bury.designerPageView({ pageUrl: 'a' });
    return sent()[0][1].recordUv;
  };
  expect([isFirst(), isFirst()]).toEqual([true, false]);
  // Moving the clock to the next day makes the first view count again.
  jest.setSystemTime(new Date(2024, 4, 2, 12));
  expect([isFirst(), isFirst()]).toEqual([true, false]);

  const stop = bury.recordPageStayTime('a');
  // Twelve steps of 3 seconds pass while visible, yet the expected count is 33_000, which is
  // eleven steps. The record is expected only after the page has been hidden and is visible again.
  jest.advanceTimersByTime(3000 * 12);
  visible = false;
  jest.advanceTimersByTime(30_000);
  expect(sent()).toEqual([]);
  visible = true;
  jest.advanceTimersByTime(3000);
  expect(sent()).toEqual([
    ['https://qa.example/api/public/v1/page/bury/extensions', { type: 2, url: 'a', count: 33_000 }],
  ]);
  stop();
  jest.advanceTimersByTime(300_000);
  expect(sent()).toEqual([]);
});
