/*
 * Walks `OrganizationSelect` down two levels and back to the top, answering the requests by hand.
 * The requested `parentOrgCode` shows which level the tree asks for, and the elements on screen
 * show which level it displays. Codes in the answers start with the code of the requested parent,
 * so the checks can tell the levels apart.
 */
import { createTestNetwork } from '@pelloq/http/testing';
import { act, fireEvent, render, screen } from '@testing-library/react';
import { OrganizationSelect } from './organization-select';
import { Group } from './select-tree';

// Neither path gives a code for the root, so loading starts at the default `0001`, and the root
// breadcrumb falls back to 选择组织.
test.each([
  ['its own root', undefined],
  ['a root without a value', [new Group(undefined as never, 0)]],
])('navigates through the levels of organizations and back to %s', async (_root, inputPath) => {
  const { requests, wrapper } = createTestNetwork();
  const onSelectChange = jest.fn();
  render(<OrganizationSelect inputPath={inputPath} onSelectChange={onSelectChange} />, { wrapper });

  const getRequestedParent = async () => {
    await act(async () => {});
    return (requests[requests.length - 1].body as { param: { parentOrgCode: string } }).param.parentOrgCode;
  };
  const answer = async (...names: string[]) => {
    const parent = await getRequestedParent();
    const records = names.map(name => ({ code: `${parent}-${name}`, name, hasChildren: true }));
    await act(async () => requests.at(-1)?.respond({ success: true, data: { records, pageNum: 1 } }));
  };

  await answer('华中', '西南');
  // Until the next level has loaded, pressing another row replaces the first press.
  for (const name of ['华中', '西南', '华中']) fireEvent.click(screen.getByRole('button', { name: `展开${name}` }));
  expect(screen.getAllByRole('link').map(crumb => crumb.textContent)).toEqual(['选择组织', '华中']);
  expect(await getRequestedParent()).toBe('0001-华中');
  screen.getByRole('checkbox', { name: '西南' });
  await answer('武汉');
  fireEvent.click(screen.getByRole('checkbox', { name: '武汉' }));
  const [node] = onSelectChange.mock.lastCall;
  // The answer has no `parentOrgCode`; the component adds it to the records it loads.
  expect(node.value).toMatchObject({ code: '0001-华中-武汉', parentOrgCode: '0001-华中' });

  fireEvent.click(screen.getByRole('button', { name: '展开武汉' }));
  expect(await getRequestedParent()).toBe('0001-华中-武汉');
  await act(async () => requests.at(-1)?.respond({}, 500));
  fireEvent.click(screen.getByText('重试一下'));
  // The failed level is already the last breadcrumb, so retrying requests the same parent again.
  expect(await getRequestedParent()).toBe('0001-华中-武汉');
  await answer('汉阳');
  screen.getByRole('checkbox', { name: '汉阳' });
  fireEvent.click(screen.getByRole('link', { name: '选择组织' }));
  expect(await getRequestedParent()).toBe('0001');
  await answer('华中');
  // A single checkbox means that the top level replaced 汉阳 instead of being added to it.
  expect(screen.getAllByRole('checkbox')).toHaveLength(1);
});
