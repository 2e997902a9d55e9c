import { createTestNetwork } from '@pelloq/http/testing';
import { act, renderHook } from '@testing-library/react';
import { useAnswerTo } from './requests';

const settle = () => act(async () => {});

test('the answer to a question shows with that question only, and is kept while it is asked again', async () => {
  const { requests, wrapper } = createTestNetwork();
  const { result, rerender } = renderHook(
    ({ id }: { id?: string }) => useAnswerTo<string>({ url: '/record' }, id ? { params: { id } } : undefined),
    { wrapper, initialProps: {} },
  );
  await settle();
  expect(requests).toHaveLength(0);
  expect(result.current).toMatchObject({ loading: false, data: undefined });

  rerender({ id: 'a' });
  await settle();
  rerender({ id: 'b' });
  await settle();
  requests[1].answer({ success: true, data: 'B' });
  await settle();
  requests[0].answer({ success: true, data: 'A' });
  await settle();
  expect(result.current).toMatchObject({ loading: false, data: 'B' });

  act(() => void result.current.refetch());
  await settle();
  expect(result.current).toMatchObject({ loading: true, data: 'B' });
  requests[2].answer({ success: false });
  await settle();
  expect(result.current).toMatchObject({ loading: false, data: 'B', error: null });

  rerender({ id: 'a' });
  await settle();
  expect(result.current).toMatchObject({ loading: true, data: undefined, error: null });
  expect(requests.map(({ url }) => url)).toEqual(['/record?id=a', '/record?id=b', '/record?id=b', '/record?id=a']);
});
