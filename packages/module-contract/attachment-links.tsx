/*
 * Shows contract attachments as a row of links labeled with their `fileName`, handing color and
 * press handler on to `FileLinkRow`.
 */
import { FileLinkRow } from '@pelloq/look/file-kind';
import type { ContractAttachment } from './records';

type AttachmentLinksProps = {
  attachments: ContractAttachment[];
  color: string;
  onPress: (attachment: ContractAttachment) => void;
};

export const AttachmentLinks = ({ attachments, ...chips }: AttachmentLinksProps) => (
  <FileLinkRow {...chips} files={attachments} nameOf={({ fileName }) => fileName} />
);
