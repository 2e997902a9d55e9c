import { type ResponseEnvelope, useHttpClient } from '@pelloq/http';
import { wasErrorShown } from '@pelloq/http/core';
import { toWriteRequest } from '@pelloq/records/write';

/** Codes for approving or rejecting a bonus application or an appeal. */
export const ConfirmOperation = { pass: 4, reject: 5 } as const;

export type AssessConfirmRequest = {
  id: number;
  operateType: (typeof ConfirmOperation)[keyof typeof ConfirmOperation];
  dealComments: string;
};

/**
 * Returns functions to confirm and delete assessments. Both return the response of the service, even if it contains an
 * error, and undefined if there was no response.
 */
export function useAssessActions() {
  const requestConfirm = useHttpClient<ResponseEnvelope>(
    toWriteRequest({ name: 'creditscore', url: '/assess/v1/assessResult/confirm' }),
  );
  const requestDelete = useHttpClient<ResponseEnvelope>(
    toWriteRequest({ name: 'creditscore', url: '/assess/v1/assessResult/delete', method: 'GET' }),
  );

  return {
    confirmAssess: (data: AssessConfirmRequest) => getResponse(requestConfirm({ data })),
    deleteAccess: (id: number) => getResponse(requestDelete({ params: { id } })),
  };
}

const getResponse = (sent: Promise<{ data: ResponseEnvelope }>) =>
  sent.then(
    ({ data }) => data,
    failure => {
      if (wasErrorShown(failure)) throw failure;
      return undefined;
    },
  );
