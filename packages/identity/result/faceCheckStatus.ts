import type { ResponseEnvelope } from '@pelloq/http';

/** Status of a face check, as reported by the identity service. */
export const PollingAuthResult = { failed: -1, unknown: 0, success: 1 } as const;
export type PollingAuthResult = (typeof PollingAuthResult)[keyof typeof PollingAuthResult];

/** Response with the result of a face check. `msg` explains why the check was rejected. */
export type FaceResultReply = ResponseEnvelope<{ success?: boolean; msg?: string }>;

export function parseFaceCheckStatus({ success, data }: FaceResultReply): PollingAuthResult {
  if (success && data?.success) return PollingAuthResult.success;
  return success && data?.msg ? PollingAuthResult.failed : PollingAuthResult.unknown;
}
