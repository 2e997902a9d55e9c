/*
 * Adapts the general organization tree to the choices used in this package. The tree starts at the
 * user's organization code, and that organization itself is put in front of the first level so
 * that it can be selected too. A selected node is translated into an OrganizationChoice and handed
 * to the caller, who owns the selection.
 */
import { OrganizationSelect } from '@pelloq/choosers/organization-select';
import type { OrganizationRecord } from '@pelloq/choosers/select-tree';
import { userOrgCode, useUserOrgCodeOrDefault } from '@pelloq/records/rights';
import { withSharedData } from '@pelloq/records/with-shared-data';
import { useState } from 'react';
import { Colors } from '../look';
import type { OrganizationChoice, OrganizationPath } from '../service/masterData';
import { evaluationServiceUserData, initUserInfo } from '../service/useUser';

type OrgTreeViewProps = {
  /** Path to the level that is shown first. Read only on mount. */
  inputPath?: OrganizationPath;
  outputPath?: (path: OrganizationPath) => void;
  inputSelectedItem?: Partial<OrganizationChoice>;
  outPutSelectedItem: (choice: OrganizationChoice) => void;
};

/** Tree to select the user's own organisation or one of its sub-organisations. */
export const OrgTreeView = withSharedData(userOrgCode, Organizations);

function Organizations({ inputPath, outputPath, inputSelectedItem, outPutSelectedItem }: OrgTreeViewProps) {
  // Keeps the first path, so a caller may feed outputPath back into inputPath without resetting
  // the tree.
  const [startPath] = useState(inputPath);
  // An empty choice object gives undefined here and so selects nothing.
  const chosenCode = inputSelectedItem?.entity?.organizationCode;
  const topCode = useUserOrgCodeOrDefault();
  // The initial user info fills in while there is no user data. The own organization is added only
  // if its code equals the top code.
  const { organizationCode, organizationName, organizationSysNo } =
    evaluationServiceUserData.useQuery().data ?? initUserInfo;

  /** Adds the user's own organisation to the top level, in front of its sub-organisations. */
  const addOwnOrganization = (level: OrganizationRecord[], parentCode: string) =>
    parentCode === topCode && organizationCode === topCode
      ? [{ id: organizationSysNo, code: organizationCode, name: organizationName }, ...level]
      : level;

  return (
    <OrganizationSelect
      parentOrgCode={topCode}
      primaryColor={Colors.PrimaryColor}
      hookResponseData={addOwnOrganization}
      inputPath={startPath}
      outputPath={outputPath}
      selectedItems={chosenCode ? [{ id: chosenCode }] : undefined}
      onSelectChange={node => {
        // The tree may report one node or an array, and `flat` reduces both to a list whose first
        // node is used.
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
