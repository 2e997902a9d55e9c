/*
 * Checks which request bodies the area tree sends while a user expands a province and then returns
 * to the top. The test network holds each request until the test answers it, so every step has to
 * let the component send its request first.
 */
import { ApplicationContext, type ApplicationValue } from '@pelloq/application';
import { createTestNetwork } from '@pelloq/http/testing';
import { act, fireEvent, render, screen } from '@testing-library/react';
import { AreaSelect, type AreaSelectProps } from './area-select';

const application = { config: { areaRootCode: '0999' } } as unknown as ApplicationValue;

/**
 * Each case lists the props, the body expected for the first level and the body expected for the
 * children of area 42.
 */
const cases: [AreaSelectProps, object, object][] = [
  [{}, { parentCode: '0999' }, { parentCode: '42' }],
  [{ regionParam: { orgCode: '01' } }, { orgCode: '01', parentCode: '0999' }, { orgCode: '01', parentCode: '42' }],
  [{ abroad: true }, { rootSet: [1, 2] }, { parentCode: '42' }],
  [{ areaCodes: ['42'], orgCode: '01' }, { areaCodes: ['42'], orgCode: '01' }, { parentCode: '42' }],
];

test.each(cases)('AreaSelect with %j requests one level at a time', async (props, top, children) => {
  const { requests, wrapper: Network } = createTestNetwork();
  render(
    <ApplicationContext value={application}>
      <Network>
        <AreaSelect {...props} maxLevel={2} />
      </Network>
    </ApplicationContext>,
  );
  const answer = (name: string, level: number) => {
    const data = [{ areaCode: '42', name, level, hasChildren: true }];
    return act(async () => requests.at(-1)?.respond({ success: true, data }));
  };

  // Lets pending effects and promises finish, so that `requests.at(-1)` is the new request.
  await act(async () => {});
  await answer('湖北省', 1);
  fireEvent.click(screen.getByRole('button', { name: '展开湖北省' }));
  await act(async () => {});
  await answer('武汉市', 2);
  // Level 2 equals `maxLevel`, so the city can't be expanded although it has children.
  expect(screen.queryByRole('button')).toBeNull();
  // The root crumb has an empty area code, which repeats the first request instead of asking for
  // children.
  fireEvent.click(screen.getByRole('link', { name: '选择地区' }));
  await act(async () => {});
  expect(requests.map(({ body }) => body)).toEqual([top, children, top]);
});
