import { watchScreen } from '@pelloq/navigation/container';
import { verifyFace } from '@pelloq/platform/face';
import { useWrite } from '@pelloq/records/write';
import type { AuthExtraData, AuthType, FaceFailure } from '../routes';
import { useFaceOrder } from './useFaceOrder';

/** How the phone's own check went; the service gives its verdict on the order later. */
export type FaceOutcome = { success: boolean; orderNo: string; error?: FaceFailure };

export function useFaceCheck(
  { authType, extraData }: { authType: AuthType; extraData?: AuthExtraData },
  onChecked: (outcome: FaceOutcome) => void,
) {
  const orderFace = useFaceOrder(authType, extraData);

  const { run, running } = useWrite(
    async () => {
      const isStillThere = watchScreen();
      const params = await orderFace();
      // The check fills the phone's whole screen.
      if (!params || !isStillThere()) return;
      const error = await verifyFace(params).then(
        () => undefined,
        ({ code, message }: FaceFailure) => ({ code, message }),
      );
      onChecked({ success: !error, orderNo: params.orderNo, error });
    },
    { keepsRows: true },
  );

  return { startFaceCheck: run, checking: running };
}
