/*
 * Sends the contract's number and the password, then keeps the returned lists in state for the
 * attachment tab.
 */
import { getDataOrThrow, type ResponseEnvelope, useHttpClient } from '@pelloq/http';
import { useOpenAfterRequest } from '@pelloq/records/open-after-request';
import { useState } from 'react';
import { AppURL } from '../../paths';
import type { AttachmentLists } from '../records';

/** Loads the attachments of a password-protected contract after the user has entered the password. */
export function usePALVEXContractAttachments() {
  const request = useHttpClient<ResponseEnvelope<AttachmentLists>>({
    name: 'contract',
    url: AppURL.PURCHASER.UNLOCK_ATTACHMENTS,
    method: 'POST',
  });
  // Undefined means that nothing has been unlocked yet, and the tab relies on this to decide
  // whether to display its password buttons.
  const [contractAttachments, setContractAttachments] = useState<AttachmentLists>();

  const getAttchment = useOpenAfterRequest(
    async (sysNo: string | number | undefined, password: string) =>
      getDataOrThrow((await request({ data: { sysNo, password } })).data),
    lists => setContractAttachments(lists),
    '操作失败',
  );

  return { contractAttachments, getAttchment };
}
