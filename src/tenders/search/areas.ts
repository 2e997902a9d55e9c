import { errorBySuccess, type ResponseEnvelope, useHttpQuery } from '@pelloq/http';
import { groupBy } from '@pelloq/records/group-by';
import type { SelectedEntry, TreeNode } from '@pelloq/ui-kit/tree-select';
import { useMemo } from 'react';

type StandardAreaRecord = { level: number; areaCode: string; areaName: string; parentAreaCode: string };

const PROVINCE = 1;

/** The provinces with their cities; none until the service has given them. */
export function useAreaTree() {
  const query = useHttpQuery<ResponseEnvelope<StandardAreaRecord[]>>({
    name: 'tandrel',
    url: '/api/hesper/v1/mobile/common/standard_list',
    translateRespError: errorBySuccess,
  });
  const { data } = query;
  // By hand: with another tree the tree select forgets what is chosen.
  const areas = useMemo(() => areaTree(data?.data ?? []), [data]);
  return { areas, query };
}

function areaTree(areas: StandardAreaRecord[]): TreeNode[] {
  const toNode = ({ areaCode: code, areaName: name }: StandardAreaRecord) => ({ code, name });
  const below = groupBy(areas, 'parentAreaCode');
  return areas
    .filter(({ level }) => level === PROVINCE)
    .map(province => ({ ...toNode(province), children: below.get(province.areaCode)?.map(toNode) ?? [] }));
}

/**
 * The area that an entry of the tree stands for: a "全部" entry, which comes with its province's code, for the whole
 * province.
 */
export function areaOf(tree: TreeNode[], { code, name, parentCode }: SelectedEntry) {
  const province = tree.find(area =>
    parentCode ? area.code === parentCode : area.children?.some(city => city.code === code),
  );
  if (province && parentCode) return { code: province.code, name: province.name };
  // All municipalities call theirs the same.
  return { code, name: province && name === '市辖区' ? `${province.name}-${name}` : name };
}
