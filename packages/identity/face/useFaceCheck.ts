import { createSameScreenCheck } from '@pelloq/navigation/container';
import { verifyFace } from '@pelloq/platform/face';
import { useWrite } from '@pelloq/records/write';
import type { AuthExtraData, AuthType, FaceCheckError } from '../routes';
import { useGetFaceCheckParams } from './useGetFaceCheckParams';

/** Result of the face check on the phone. The service confirms it later, under the same order number. */
export type FaceCheckOutcome = { success: boolean; orderNo: string; error?: FaceCheckError };

export function useFaceCheck(
  { authType, extraData }: { authType: AuthType; extraData?: AuthExtraData },
  onChecked: (outcome: FaceCheckOutcome) => void,
) {
  const getCheckParams = useGetFaceCheckParams(authType, extraData);

  const { run, running } = useWrite(
    async () => {
      const isScreenOpen = createSameScreenCheck();
      const params = await getCheckParams();
      // Doesn't start the face check if the user has left the screen, because its camera view would cover the screen
      // that is open now.
      if (!params || !isScreenOpen()) return;
      const error = await verifyFace(params).then(
        () => undefined,
        ({ code, message }: FaceCheckError) => ({ code, message }),
      );
      onChecked({ success: !error, orderNo: params.orderNo, error });
    },
    { keepsRows: true },
  );

  return { startFaceCheck: run, checking: running };
}
