import { useTenderOrgCode } from '@pelloq/business/menus';
import { OrganizationSelect } from '@pelloq/business/organization-select';
import { useState } from 'react';
import { Colors } from '../look';
import type { OrganizationChoice, OrganizationPath } from '../service/masterData';

type OrgTreeViewProps = {
  /** Where to begin; later paths have no effect. */
  inputPath?: OrganizationPath;
  outputPath?: (path: OrganizationPath) => void;
  inputSelectedItem?: Partial<OrganizationChoice>;
  outPutSelectedItem: (choice: OrganizationChoice) => void;
};

/** The organisations below the user's own, to choose one of. */
export function OrgTreeView({ inputPath, outputPath, inputSelectedItem, outPutSelectedItem }: OrgTreeViewProps) {
  const [startPath] = useState(inputPath);
  const chosenCode = inputSelectedItem?.entity?.organizationCode;

  return (
    <OrganizationSelect
      parentOrgCode={useTenderOrgCode()}
      primaryColor={Colors.PrimaryColor}
      inputPath={startPath}
      outputPath={outputPath}
      selectedItems={chosenCode ? [{ id: chosenCode }] : undefined}
      onSelectChange={node => {
        const { name, code = '', hasChildren, id = '' } = [node].flat()[0].value;
        outPutSelectedItem({
          title: name,
          value: code,
          isLeaf: hasChildren,
          entity: { organizationName: name, organizationCode: code, sysNo: id },
        });
      }}
    />
  );
}
