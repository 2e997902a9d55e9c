import { Viewer, type ViewerProps } from '@pelloq/page-viewer';
import { useAuditTokenHeaders } from '../session';

/** A low-code page whose requests tell the platform's own services who is signed in. */
export function ApprovalViewer(props: ViewerProps) {
  const { tokenHeaders } = useAuditTokenHeaders();
  return <Viewer {...props} axiosHeaders={tokenHeaders()} />;
}
