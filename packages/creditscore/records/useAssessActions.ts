import { writing } from '@pelloq/business/write';
import { type ResponseEnvelope, useHttpClient } from '@pelloq/http';

/** Passes or rejects a bonus or an appeal. */
export const ConfirmOperation = { pass: 4, reject: 5 } as const;

export type AssessConfirmRequest = {
  id: number;
  operateType: (typeof ConfirmOperation)[keyof typeof ConfirmOperation];
  dealComments: string;
};

/** Both give the service's answer, whatever it says. */
export function useAssessActions() {
  const requestConfirm = useHttpClient<ResponseEnvelope>(
    writing({ name: 'creditscore', url: '/assess/v1/assessResult/confirm' }),
  );
  const requestDelete = useHttpClient<ResponseEnvelope>(
    writing({ name: 'creditscore', url: '/assess/v1/assessResult/delete', method: 'GET' }),
  );

  return {
    confirmAssess: async (data: AssessConfirmRequest) => (await requestConfirm({ data })).data,
    deleteAccess: async (id: number) => (await requestDelete({ params: { id } })).data,
  };
}
