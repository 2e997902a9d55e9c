/*
 * Prepares a face check in two requests, first for the order and then for a ticket, and signs the
 * result for the phone. The type of authentication decides the paths, the user ID and the request
 * data. The hooks run during rendering, but nothing is requested until the returned function is
 * called.
 */
import { type UserInfo, useApplicationContext } from '@pelloq/application';
import { getDataOrThrow, type ResponseEnvelope, useHttpClient } from '@pelloq/http';
import type { FaceCheckParams } from '@pelloq/platform/face';
import { getOS } from '@pelloq/platform/system';
import { AppURL } from '../paths';
import type { AuthExtraData, AuthType } from '../routes';
import { useAuthFrom } from '../user/useAuthFrom';
import { genRandomString, genSign } from './signature';

/**
 * Both fields are optional because the response may lack them. The check below then stops before
 * signing.
 */
type FaceOrder = { orderNo?: string; faceId?: string };

const apiVersion = '1.0.0';

/**
 * Uses `||`, so an empty or zero `userId` also falls back to `id`.
 */
const getUserId = ({ userId, id }: UserInfo) => userId || id;

/**
 * Returns a function that requests a face check from the service and resolves to the parameters for the check on the
 * phone. Resolves to undefined if the response is incomplete.
 */
export function useGetFaceCheckParams(authType: AuthType, { name, idCard, bizCode, bizType }: AuthExtraData = {}) {
  const { userInfo, config } = useApplicationContext();
  const { AUTH_FROM: origin } = useAuthFrom();

  const isRealName = authType === 'realName';
  const paths = isRealName ? AppURL.REAL_NAME : AppURL.WILL;
  // Only the real-name check falls back to `id`. A signature confirmation without a `userId`
  // resolves to undefined.
  const userId = (isRealName ? getUserId(userInfo) : userInfo.userId)?.toString();
  const order = isRealName ? { origin, identify: true, idCardNumber: idCard, userId, name } : { bizCode, bizType };

  const getFaceId = useHttpClient<ResponseEnvelope<FaceOrder>>({ name: 'agw', url: paths.FACE_ID, method: 'POST' });
  const getNonceTicket = useHttpClient<ResponseEnvelope<string>>({
    name: 'agw',
    url: paths.NONCE_TICKET,
    ...(isRealName ? { method: 'GET', option: { params: { userId, origin } } } : { method: 'POST' }),
  });

  return async (): Promise<FaceCheckParams | undefined> => {
    const { orderNo, faceId } = getDataOrThrow((await getFaceId({ data: order })).data, 'getFaceId 失败') ?? {};
    const ticket = getDataOrThrow((await getNonceTicket()).data, 'getNonceTicket 失败');
    if (!orderNo || !faceId || !ticket || !userId) return undefined;

    const { appid } = config.tencenthuiyan;
    // Each call gets a new nonce. The signature covers this value, so the same one must be
    // returned with it.
    const nonce = genRandomString();
    return {
      userid: userId,
      nonce,
      sign: genSign({ appid, userId, apiVersion, ticket, nonce }),
      appid,
      orderNo,
      apiVersion,
      faceId,
      sdkConfig: getOS() === 'ios' ? { useAdvanceCompare: true } : { compareType: 1 },
    };
  };
}
