import { useWrite } from '@pelloq/business/write';
import { dataOf, type ResponseEnvelope, useHttpClient } from '@pelloq/http';
import { useState } from 'react';
import { AppURL } from '../../paths';
import type { AttachmentLists } from '../records';

/** The papers of a protected contract, once the password has opened them. */
export function usePALVEXContractAttachments() {
  const request = useHttpClient<ResponseEnvelope<AttachmentLists>>({
    name: 'contract',
    url: AppURL.PURCHASER.UNLOCK_ATTACHMENTS,
    method: 'POST',
  });
  const [contractAttachments, setContractAttachments] = useState<AttachmentLists>();

  const { run: getAttchment, running: loading } = useWrite(
    async (sysNo: string | number | undefined, password: string) => {
      const { data } = await request({ data: { sysNo, password } });
      setContractAttachments(dataOf(data) ?? undefined);
    },
  );

  return { loading, contractAttachments, getAttchment };
}
