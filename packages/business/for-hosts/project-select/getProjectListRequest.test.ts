/*
 * Compares the endpoint and body for various conditions, including the default organization, the
 * fallback for `resKey` and an empty list of excluded statuses, which adds nothing to the body.
 */
import { getProjectListRequest, type ProjectConditions } from './getProjectListRequest';

const cases: [ProjectConditions, string, object][] = [
  [{}, 'pageWithoutAuth', { orgCode: '00010100' }],
  [{ param: { orgCode: '01' }, orgSub: true }, 'pageWithoutAuth', { orgCode: '01', leafFlag: true }],
  [{ permissionParam: {} }, 'pageWithAuth', { resKey: 'auto', orgCode: '00010100' }],
  [{ permissionParam: { resKey: 'bid', orgCode: '01' } }, 'pageWithAuth', { resKey: 'bid' }],
  [{ excludeProjectStatus: [] }, 'pageWithoutAuth', { orgCode: '00010100' }],
  [
    { excludeProjectStatus: [10] },
    'pageWithoutAuth',
    { orgCode: '00010100', projectStatus: [10], projectStatusForward: false },
  ],
];

test.each(cases)('projectRequest converts the conditions %j', (conditions, path, body) => {
  const { url, data } = getProjectListRequest(conditions);
  expect(url.endsWith(`/${path}`)).toBe(true);
  // `toEqual` ignores undefined properties, so the cases list only fields that have a value.
  expect(data).toEqual(body);
});
