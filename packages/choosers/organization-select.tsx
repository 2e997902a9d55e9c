import { useState } from 'react';
import { masterDataPages, useQueryPagingWrap } from './master-data';
import {
  BreadcrumbsSelectTree,
  Group,
  type OrganizationRecord,
  organizationTree,
  type TreeSelectorProps,
  useTree,
} from './select-tree';

export type OrganizationSelectProps = TreeSelectorProps<OrganizationRecord> & {
  /** The organisation whose children are the top level. */
  parentOrgCode?: string;
  relativeOrgCodeList?: string[];
  /** Shows only what the user has a right to, by the resource key "auto" unless it names one. */
  permissionParam?: { resKey?: string } & Record<string, unknown>;
  profileKeyList?: string[];
  maxCodeLevel?: number;
  /** Changes the records of a level, once it has come, before they are shown. It is told whose children they are. */
  hookResponseData?: (records: OrganizationRecord[], parentOrgCode: string) => OrganizationRecord[] | undefined;
  showShortName?: boolean;
};

const service = '/ifs/ostrel/api/ostrel/web/open/v1/organization/page';
const title = '选择组织';
const rootCrumb = new Group<OrganizationRecord>({ name: title, id: 0 }, 0);

/** Chooses organisations of the purchasing group, one level at a time. What it asks for is fixed when it first shows. */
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
  // That of the records, which are still the last ones while others are on their way.
  const [shownParent, setShownParent] = useState<string>();
  const level = useQueryPagingWrap(
    {
      name: 'agw',
      method: 'POST',
      url: request.url,
      option: { data: { param: { ...request.param, parentOrgCode: parent } } },
    },
    {
      ...masterDataPages<OrganizationRecord>(),
      mapRow: record => ({ ...record, parentOrgCode: parent }),
      onSuccess: () => setShownParent(parent),
    },
  );
  const hasCome = shownParent !== undefined && !(level.isRefreshError && level.data.length === 0);
  const data = useTree(level.data, records =>
    organizationTree((hasCome && hookResponseData?.(records, shownParent)) || records),
  );

  function show(code = parentOrgCode) {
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
      onRightIconPress={({ value }) => show(value.code)}
      fetchChildren={value => show(value?.code)}
      loadData={level.load}
      loadFailure={level.isLoadError}
    />
  );
}
