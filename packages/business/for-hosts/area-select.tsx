import {
  type AreaRecord,
  BreadcrumbsSelectTree,
  createAreaTreeNodes,
  Group,
  type TreeSelectorProps,
  useMemoizedTree,
} from '@pelloq/choosers/select-tree';
import { getErrorUnlessSuccess, type ResponseEnvelope } from '@pelloq/http';
import { useMasterDataCodes } from '@pelloq/records/settings';
import { useHttpQueryWrap } from './useHttpQueryWrap';

export type AreaSelectProps = TreeSelectorProps<AreaRecord> & {
  /** Parameters of all requests except the one for `areaCodes`. */
  regionParam?: { orgCode?: string };
  /** Whether the top level also contains foreign countries. */
  abroad?: boolean;
  /** Codes of areas to show first, instead of the top level. */
  areaCodes?: string[];
  /** Organization code, sent together with `areaCodes`. */
  orgCode?: string;
  /** Lowest level that is shown: 1 province, 2 city, 3 district, 4 street. */
  maxLevel?: number;
};

const service = '/ifs/melvar/web/api/open/area/area';
const rootCrumb = new Group<AreaRecord>({ name: '选择地区', areaCode: '', level: 0 }, 0);

/** Tree for selecting administrative areas. Loads one level at a time. */
export function AreaSelect({
  regionParam,
  abroad = false,
  areaCodes,
  orgCode,
  maxLevel = 4,
  inputPath,
  ...tree
}: AreaSelectProps) {
  const { areaRootCode } = useMasterDataCodes();
  const region = regionParam && { orgCode: regionParam.orgCode };
  const getChildrenRequest = (parentCode?: string) => ({
    url: `${service}/getAreasByParent`,
    data: { ...region, parentCode },
  });
  const topLevel = abroad
    ? { url: `${service}/getAreasByParent`, data: { ...region, rootSet: [1, 2] } }
    : getChildrenRequest(areaRootCode);
  const start = areaCodes ? { url: `${service}/areaEchoCurParent`, data: { areaCodes, orgCode } } : topLevel;

  const level = useHttpQueryWrap<ResponseEnvelope<AreaRecord[]>>({
    name: 'agw',
    method: 'POST',
    url: start.url,
    option: { data: start.data },
    translateRespError: getErrorUnlessSuccess,
  });

  return (
    <BreadcrumbsSelectTree
      {...tree}
      data={useMemoizedTree(level.data?.data, createAreaTreeNodes)}
      loading={level.loading && !level.data}
      failure={level.error}
      inputPath={inputPath?.length ? inputPath : [rootCrumb]}
      textExtractor={({ name }) => name}
      checkShowRightIcon={({ value }) => value.level < maxLevel && value.hasChildren === true}
      onRightIconPress={({ value }) => level.run(getChildrenRequest(value.areaCode))}
      fetchChildren={value => level.run(value?.areaCode ? getChildrenRequest(value.areaCode) : start)}
    />
  );
}
