import { useState } from 'react';
import { captchaKeyOf } from './address';

/** A picture with a text to be read: `picture` is for `CaptchaPicture`, `captcha` the key that goes with the text. */
export function useCaptchaImage(newAddress: () => string) {
  const [address, setAddress] = useState(newAddress);
  const [failed, setFailed] = useState(false);

  function refresh() {
    setFailed(false);
    setAddress(newAddress());
  }

  return {
    captcha: captchaKeyOf(address),
    refresh,
    picture: { address, failed, onFailed: () => setFailed(true), onRefresh: refresh },
  };
}
