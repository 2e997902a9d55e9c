/*
 * Tests the paged list together with the real request hook, against a network whose requests the
 * test answers one by one. `open` renders the list and returns the functions that answer; `fill`
 * and the refresh calls reach the list's handlers through its ref. What a test checks is which
 * requests go out, in which order, and which rows and texts are shown after each answer.
 */
import {
  getErrorUnlessSuccess,
  getRecordPagingOptions,
  invalidateRecords,
  reloadRecords,
  useQueryPaging,
} from '@pelloq/http';
import { createTestNetwork } from '@pelloq/http/testing';
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react';
import { createRef } from 'react';
import { type FlatList, type LayoutChangeEvent, Text } from 'react-native';
import { QueryPaging } from './QueryPaging';

const list = createRef<FlatList<string>>();

/** Paged list of tenders. With `areAllChosen`, the loaded tenders are shown in the header instead of as rows. */
function Tenders({ areAllChosen = false }) {
  const tenders = useQueryPaging<string>(
    { url: '/tenders', method: 'POST' },
    { ...getRecordPagingOptions<string>(), translateRespError: getErrorUnlessSuccess },
  );
  const { data } = tenders;
  return (
    <QueryPaging
      {...tenders}
      data={areAllChosen ? [] : data}
      ref={list}
      keyExtractor={item => item}
      renderItem={({ item }) => <Text>{item}</Text>}
      ListHeaderComponent={areAllChosen ? <Text>{data.join()}</Text> : null}
    />
  );
}

async function open(tenders = <Tenders />) {
  const { requests, wrapper } = createTestNetwork();
  render(tenders, { wrapper });
  let answered = 0;
  const answer = async (body: object) => {
    // Waits for exactly one unanswered request, so a superfluous one sent by then makes the test
    // fail here.
    await waitFor(() => expect(requests).toHaveLength(answered + 1));
    await act(async () => requests[answered].respond(body));
    answered += 1;
  };
  return {
    requests,
    // With a total of 3, two records leave another page to load.
    answerRows: (records: string[], totalCount = 3) => answer({ success: true, data: { records, totalCount } }),
    refuse: (message: string) => answer({ success: false, message }),
  };
}

/** Simulates the layout events of a browser. `content` is the height of the list's content. */
function fill(content: number) {
  // Content lower than 700 leaves room on the screen, which makes the list ask for the next page.
  const layout = { x: 0, y: 0, width: 390, height: 700 };
  act(() => {
    list.current?.props.onLayout?.({ nativeEvent: { layout } } as LayoutChangeEvent);
    list.current?.props.onContentSizeChange?.(390, content);
  });
}

const press = (text: string) => fireEvent.click(screen.getByText(text));

test('keeps the rows after the next page fails to load, and retries on press', async () => {
  const { requests, answerRows, refuse } = await open();
  await answerRows(['钢材', '水泥']);
  press('点击加载更多数据');
  await screen.findByText('数据加载中…');
  await refuse('系统错误');
  expect(screen.getByText('钢材')).toBeTruthy();

  // The new footer has changed the height of the content.
  fill(500);
  // 500 is less than the screen's 700, but after a failure only a press may send the next request.
  expect(requests).toHaveLength(2);

  press('数据加载失败,请点击重试');
  await answerRows(['砂石']);
  expect(screen.getByText('已加载全部数据')).toBeTruthy();
  expect(screen.getByText('砂石')).toBeTruthy();
});

test('shows why the first page failed to load, and allows a retry', async () => {
  const { answerRows, refuse } = await open();
  // No text with this word, such as the one for an empty list below, may show before the answer.
  expect(screen.queryByText(/数据/)).toBeNull();
  await refuse('网络错误');
  expect(screen.getByText('网络错误')).toBeTruthy();
  press('重试一下');
  await answerRows([], 0);
  expect(screen.getByText('抱歉，暂未找到相关数据!')).toBeTruthy();
  expect(screen.queryByText('重试一下')).toBeNull();
});

test('loads more pages until the screen is full', async () => {
  const { requests, answerRows } = await open();
  await answerRows(['钢材']);
  expect(requests).toHaveLength(1);
  fill(100);
  await answerRows(['水泥']);
  // Two of three records are loaded, but the screen is full, so no third request follows.
  fill(2000);
  expect(requests).toHaveLength(2);
});

test('loads more pages for a list without rows, but not before the first page has loaded', async () => {
  const { requests, answerRows } = await open(<Tenders areAllChosen />);
  // This comes before the first answer, and must not ask for a second page.
  fill(700);
  await answerRows(['钢材']);
  await screen.findByText('钢材');
  expect(requests).toHaveLength(1);
  fill(100);
  await answerRows(['水泥']);
  await screen.findByText('钢材,水泥');
});

test('loads the next page after a refresh if the end was reached meanwhile', async () => {
  const { requests, answerRows } = await open();
  await answerRows(['钢材', '水泥']);
  // `void` drops what the handler returns, as `act` would have to be awaited if it were given a
  // promise.
  act(() => void list.current?.props.refreshControl?.props.onRefresh?.());
  fill(100);
  await answerRows(['钢材', '水泥']);
  await answerRows(['砂石']);
  await screen.findByText('砂石');
  // The second 1 is the refresh. Page 2 is asked for after its answer, though the end was reached
  // before.
  expect(requests.map(({ body }) => (body as { pageNum: number }).pageNum)).toEqual([1, 1, 2]);
});

test('loads the next page if a refresh returned other rows with the same height', async () => {
  const { answerRows } = await open();
  await answerRows(['钢材', '水泥'], 2);
  fill(100);
  act(() => void list.current?.props.refreshControl?.props.onRefresh?.());
  // No `fill` follows, as the height is the same. The total has risen from 2 to 3, so a page is
  // left to load.
  await answerRows(['砂石', '木材']);
  await answerRows(['电缆']);
  await screen.findByText('电缆');
});

test('removes a duplicate record together with the others', async () => {
  const { answerRows } = await open();
  await answerRows(['钢材', '水泥']);
  fill(100);
  // The record is its own key, so two rows now share one. React may leave a row behind when keys
  // aren't unique.
  await answerRows(['水泥']);
  expect(screen.getAllByText('水泥')).toHaveLength(2);
  act(() => void list.current?.props.refreshControl?.props.onRefresh?.());
  await answerRows(['砂石'], 1);
  expect(screen.queryByText('水泥')).toBeNull();
});

test('rows that a write has outdated take no presses until newer ones are there, which a press asks for after a failure', async () => {
  const { answerRows, refuse, requests } = await open();
  /** What lies over the rows, where a finger comes down. */
  const covers = () => document.querySelectorAll<HTMLElement>('[tabindex="-1"]');
  await answerRows(['钢材', '水泥'], 2);

  act(reloadRecords);
  // A reload leaves the rows uncovered, whereas the invalidation below covers both of them.
  expect(covers()).toHaveLength(0);
  await answerRows(['钢材', '水泥'], 2);

  act(invalidateRecords);
  expect(covers()).toHaveLength(2);
  // Newer rows are still loading, so this press sends nothing: the 3 requests are the first load,
  // the reload and the invalidation. After the failure, the same press sends a fourth.
  fireEvent.click(covers()[0]);
  await refuse('网络错误');
  expect(requests).toHaveLength(3);
  expect(screen.getByText('钢材')).toBeTruthy();

  fireEvent.click(covers()[0]);
  await answerRows(['水泥'], 1);
  expect(screen.queryByText('钢材')).toBeNull();
  expect(covers()).toHaveLength(0);
});
