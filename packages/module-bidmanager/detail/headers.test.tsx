/*
 * Renders both tender headers with sparse and full data and compares their visible texts, title
 * first and then one value per label. The sparse rows fix which fields show a dash and which stay
 * empty.
 */
import { ApplicationContext, type ApplicationValue } from '@pelloq/application';
import { createTestNetwork } from '@pelloq/http/testing';
import { render, screen } from '@testing-library/react';
import type { ReactNode } from 'react';
import { MerridanTenderHeader } from './MerridanTenderHeader';
import { TandrelTenderHeader } from './TandrelTenderHeader';

const published = '2026-01-05 09:30:00';

/**
 * Returns the title and the value beside each label, in the order of `labels`. No request is
 * answered here, so the texts must come from the given tender alone.
 */
function getRows(header: ReactNode, labels: string[]) {
  const { wrapper: Network } = createTestNetwork();
  const application = {
    primaryColor: '#0068FF',
    userInfo: {},
    config: {},
    getKelbrinConfig: () => ({}),
  } as unknown as ApplicationValue;
  render(
    <ApplicationContext value={application}>
      <Network>{header}</Network>
    </ApplicationContext>,
  );
  // Takes the text of the whole row and removes the label: 招标编号GC-1 gives GC-1. `getByText` throws
  // if a label is missing or occurs twice.
  const getValue = (label: string) => screen.getByText(label).parentElement?.textContent?.replace(label, '');
  return [screen.getByRole('heading').textContent, ...labels.map(getValue)];
}

const labels = ['项目', '招标区域', '招标编号', '招标单位', '发布时间'];

// null, empty lists and nameless entries must look like absent data, with 招标区域 the one row that
// stays empty.
test.each([
  [{}, ['-', '-', '', '-', '-', '-']],
  [{ title: '', projectInfos: null, areas: null, orgName: '' }, ['-', '-', '', '-', '-', '-']],
  [{ projectInfos: [], areas: [{}, { areaName: '' }] }, ['-', '-', '', '-', '-', '-']],
  [
    {
      title: '钢材采购',
      projectInfos: [{ projectName: '一期' }, { projectName: '二期' }],
      areas: [{ areaName: '武汉市' }, {}, { areaName: '黄石市' }],
      bidBasicInfoNo: 'GC-1',
      orgName: '华中公司',
      publishTime: published,
    },
    ['钢材采购', '一期、二期', '武汉市、黄石市', 'GC-1', '华中公司', published],
  ],
])('shows the header rows of %j', (tender, rows) => {
  expect(getRows(<MerridanTenderHeader tender={tender} />, labels)).toEqual(rows);
});

const tandrelLabels = ['在建项目', '招标编号', '招标单位', '招标区域'];

// The deadline's label varies with the data, so it has a column of its own: with both dates set
// the row is 投标截止, with only `signUpEndDate` it is 报名截止.
test.each([
  [{}, '报名截止', ['-', '-', '-', '-', '-', '']],
  [{ areaList: [] }, '报名截止', ['-', '-', '-', '-', '-', '']],
  [
    {
      tenderName: '钢材采购',
      projectName: '一期',
      bizTenderCode: 'GC-1',
      areaList: [{ name: '武汉市' }, { name: '黄石市' }],
      signUpEndDate: published,
      tenderEndDate: published,
    },
    '投标截止',
    ['钢材采购', '一期', 'GC-1', '-', '武汉市 黄石市', published],
  ],
  [{ signUpEndDate: published }, '报名截止', ['-', '-', '-', '-', '-', published]],
])('shows the header rows of %j in the Tandrel app', (tender, deadline, rows) => {
  const item = { bizTenderCode: 'GC-1', dataSource: 1, tenderId: 1 };
  const header = <TandrelTenderHeader item={item} tender={tender} signFor={async () => undefined} />;
  expect(getRows(header, [...tandrelLabels, deadline])).toEqual(rows);
});
