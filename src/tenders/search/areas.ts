import { getErrorUnlessSuccess, type ResponseEnvelope, useHttpQuery } from '@pelloq/http';
import { groupBy } from '@pelloq/records/group-by';
import type { SelectedEntry, TreeNode } from '@pelloq/ui-kit/tree-select';
import { useMemo } from 'react';

type StandardAreaRecord = { level: number; areaCode: string; areaName: string; parentAreaCode: string };

const PROVINCE = 1;

/** Loads the provinces and their cities. Returns an empty tree until they have loaded. */
export function useAreaTree() {
  const query = useHttpQuery<ResponseEnvelope<StandardAreaRecord[]>>({
    name: 'tandrel',
    url: '/api/hesper/v1/mobile/common/standard_list',
    translateRespError: getErrorUnlessSuccess,
  });
  const { data } = query;
  // Memoized manually, because the tree select resets its selection when it receives a new tree.
  const areas = useMemo(() => buildAreaTree(data?.data ?? []), [data]);
  return { areas, query };
}

function buildAreaTree(areas: StandardAreaRecord[]): TreeNode[] {
  const toNode = ({ areaCode: code, areaName: name }: StandardAreaRecord) => ({ code, name });
  const citiesByProvince = groupBy(areas, 'parentAreaCode');
  return areas
    .filter(({ level }) => level === PROVINCE)
    .map(province => ({ ...toNode(province), children: citiesByProvince.get(province.areaCode)?.map(toNode) ?? [] }));
}

/**
 * Returns the area to search in for a selected tree entry. A "全部" (all) entry has a parent code and stands for the
 * whole province.
 */
export function getSearchArea(tree: TreeNode[], { code, name, parentCode }: SelectedEntry) {
  const province = tree.find(area =>
    parentCode ? area.code === parentCode : area.children?.some(city => city.code === code),
  );
  if (province && parentCode) return { code: province.code, name: province.name };
  // Adds the province's name to "市辖区" (municipal district), because several provinces contain an area with this name.
  return { code, name: province && name === '市辖区' ? `${province.name}-${name}` : name };
}
