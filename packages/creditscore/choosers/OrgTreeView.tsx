import { OrganizationSelect } from '@pelloq/choosers/organization-select';
import type { OrganizationRecord } from '@pelloq/choosers/select-tree';
import { ownOrgCode, useTenderOrgCode } from '@pelloq/records/rights';
import { withLoaded } from '@pelloq/records/with-loaded';
import { useState } from 'react';
import { Colors } from '../look';
import type { OrganizationChoice, OrganizationPath } from '../service/masterData';
import { evaluationUser, initUserInfo } from '../service/useUser';

type OrgTreeViewProps = {
  /** Where to begin; later paths have no effect. */
  inputPath?: OrganizationPath;
  outputPath?: (path: OrganizationPath) => void;
  inputSelectedItem?: Partial<OrganizationChoice>;
  outPutSelectedItem: (choice: OrganizationChoice) => void;
};

/** The user's own organisation and those below it, to choose one of. */
export const OrgTreeView = withLoaded(ownOrgCode, Organizations);

function Organizations({ inputPath, outputPath, inputSelectedItem, outPutSelectedItem }: OrgTreeViewProps) {
  const [startPath] = useState(inputPath);
  const chosenCode = inputSelectedItem?.entity?.organizationCode;
  const topCode = useTenderOrgCode();
  const { organizationCode, organizationName, organizationSysNo } = evaluationUser.useQuery().data ?? initUserInfo;

  /** Those below it follow in the same list. */
  const addOwn = (level: OrganizationRecord[], parentCode: string) =>
    parentCode === topCode && organizationCode === topCode
      ? [{ id: organizationSysNo, code: organizationCode, name: organizationName }, ...level]
      : level;

  return (
    <OrganizationSelect
      parentOrgCode={topCode}
      primaryColor={Colors.PrimaryColor}
      hookResponseData={addOwn}
      inputPath={startPath}
      outputPath={outputPath}
      selectedItems={chosenCode ? [{ id: chosenCode }] : undefined}
      onSelectChange={node => {
        const { name, code = '', hasChildren, id = '' } = [node].flat()[0].value;
        outPutSelectedItem({
          title: name,
          value: code,
          isLeaf: hasChildren || code === topCode,
          entity: { organizationName: name, organizationCode: code, sysNo: id },
        });
      }}
    />
  );
}
