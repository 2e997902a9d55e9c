import { dataOf, type ResponseEnvelope, useHttpClient } from '@pelloq/http';
import { messageOf, wasTold } from '@pelloq/http/core';
import { Toast } from '@pelloq/ui-kit/toast';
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

  async function getAttchment(sysNo: string | number | undefined, password: string) {
    try {
      const { data } = await request({ data: { sysNo, password } });
      setContractAttachments(dataOf(data) ?? undefined);
    } catch (failure) {
      if (!wasTold(failure)) Toast.warning(messageOf(failure));
    }
  }

  return { contractAttachments, getAttchment };
}
