import { type ResponseEnvelope, useHttpClient } from '@pelloq/http';
import { wasTold } from '@pelloq/http/core';
import { writing } from '@pelloq/records/write';

/** Passes or rejects a bonus or an appeal. */
export const ConfirmOperation = { pass: 4, reject: 5 } as const;

export type AssessConfirmRequest = {
  id: number;
  operateType: (typeof ConfirmOperation)[keyof typeof ConfirmOperation];
  dealComments: string;
};

/** Both give the service's answer, whatever it says; nothing when none came. */
export function useAssessActions() {
  const requestConfirm = useHttpClient<ResponseEnvelope>(
    writing({ name: 'creditscore', url: '/assess/v1/assessResult/confirm' }),
  );
  const requestDelete = useHttpClient<ResponseEnvelope>(
    writing({ name: 'creditscore', url: '/assess/v1/assessResult/delete', method: 'GET' }),
  );

  return {
    confirmAssess: (data: AssessConfirmRequest) => answerTo(requestConfirm({ data })),
    deleteAccess: (id: number) => answerTo(requestDelete({ params: { id } })),
  };
}

const answerTo = (sent: Promise<{ data: ResponseEnvelope }>) =>
  sent.then(
    ({ data }) => data,
    failure => {
      if (wasTold(failure)) throw failure;
      return undefined;
    },
  );
