/*
 * Simulates the face check: records the call, then resolves or rejects as the simulated phone's
 * settings say.
 */
import { recordNativeCall, simulatedPhoneSettings } from '../browser-phone';
import type { FaceApi } from './types';

const failures = { refused: '人脸比对未通过', cancelled: '用户取消了人脸认证' };

export const face: FaceApi = {
  async verifyFace(params) {
    recordNativeCall('face', 'verifyFace', params);
    const result = simulatedPhoneSettings.faceResult;
    // The result is both the key of the message and the error's `code`.
    if (result !== 'passed') throw Object.assign(new Error(failures[result]), { code: result });
  },
};
