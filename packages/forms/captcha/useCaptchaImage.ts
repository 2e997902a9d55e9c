import { useState } from 'react';
import { getCaptchaKeyFromUrl } from './captchaUrl';

/**
 * Loads captcha images. Spread `picture` into a `CaptchaImageButton`, and submit `captcha`, the image's key, together
 * with the text that the user has read.
 */
export function useCaptchaImage(newAddress: () => string) {
  const [address, setAddress] = useState(newAddress);
  const [failed, setFailed] = useState(false);

  function refresh() {
    setFailed(false);
    setAddress(newAddress());
  }

  return {
    captcha: getCaptchaKeyFromUrl(address),
    refresh,
    picture: { address, failed, onFailed: () => setFailed(true), onRefresh: refresh },
  };
}
