import { useState } from 'react';
import { getMasterDataPagingOptions, useQueryPagingWrap } from './master-data';
import {
  BreadcrumbsSelectTree,
  createOrganizationTreeNodes,
  Group,
  type OrganizationRecord,
  type TreeSelectorProps,
  useMemoizedTree,
} from './select-tree';

export type OrganizationSelectProps = TreeSelectorProps<OrganizationRecord> & {
  /** Code of the organization whose children form the top level. */
  parentOrgCode?: string;
  relativeOrgCodeList?: string[];
  /** If set, shows only organizations that the user has permission for. `resKey` defaults to "auto". */
  permissionParam?: { resKey?: string } & Record<string, unknown>;
  profileKeyList?: string[];
  maxCodeLevel?: number;
  /** Changes the records of a loaded level before they are shown. `parentOrgCode` is the code of their parent. */
  hookResponseData?: (records: OrganizationRecord[], parentOrgCode: string) => OrganizationRecord[] | undefined;
  showShortName?: boolean;
};

const service = '/ifs/ostrel/api/ostrel/web/open/v1/organization/page';
const title = '选择组织';
const rootCrumb = new Group<OrganizationRecord>({ name: title, id: 0 }, 0);

/**
 * Tree for selecting organizations of the purchasing group. Loads one level at a time. Reads the request options only
 * on mount.
 */
export function OrganizationSelect({
  parentOrgCode = '0001',
  relativeOrgCodeList = ['0001'],
  permissionParam,
  profileKeyList = ['PALVEX_PURCHASE_V2', 'PALVEX_PURCHASER'],
  maxCodeLevel,
  hookResponseData,
  showShortName = false,
  inputPath,
  ...tree
}: OrganizationSelectProps) {
  const [request] = useState(
    permissionParam
      ? {
          url: `${service}/user/reskey`,
          param: { ...permissionParam, resKey: permissionParam.resKey || 'auto', profileKeyList, maxCodeLevel },
        }
      : {
          url: `${service}/byCode/search`,
          param: { orgCodeList: relativeOrgCodeList, profileKeyList, maxCodeLevel },
        },
  );
  const [parent, setParent] = useState(inputPath?.[inputPath.length - 1]?.value?.code ?? parentOrgCode);
  // Code of the organization whose children are displayed. Differs from `parent` while another level is loading.
  const [shownParent, setShownParent] = useState<string>();
  const level = useQueryPagingWrap(
    {
      name: 'agw',
      method: 'POST',
      url: request.url,
      option: { data: { param: { ...request.param, parentOrgCode: parent } } },
    },
    {
      ...getMasterDataPagingOptions<OrganizationRecord>(),
      mapRow: record => ({ ...record, parentOrgCode: parent }),
      onSuccess: () => setShownParent(parent),
    },
  );
  const hasLoaded = shownParent !== undefined && !(level.isRefreshError && level.data.length === 0);
  const data = useMemoizedTree(level.data, records =>
    createOrganizationTreeNodes((hasLoaded && hookResponseData?.(records, shownParent)) || records),
  );

  function loadLevel(code = parentOrgCode) {
    if (code === parent) level.refresh();
    else setParent(code);
  }

  return (
    <BreadcrumbsSelectTree
      {...tree}
      data={data}
      loading={level.isRefreshError ? level.refreshing : !level.called}
      failure={level.isRefreshError}
      inputPath={inputPath?.length ? inputPath : [rootCrumb]}
      textExtractor={value => (showShortName ? value?.shortName : value?.name) || title}
      checkShowRightIcon={({ value }) => value.hasChildren === true}
      onRightIconPress={({ value }) => loadLevel(value.code)}
      fetchChildren={value => loadLevel(value?.code)}
      loadData={level.load}
      loadFailure={level.isLoadError}
    />
  );
}
