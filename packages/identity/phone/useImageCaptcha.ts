import { useApplicationContext } from '@pelloq/application';
import { captchaKeyOf, newCaptchaAddress } from '@pelloq/business/captcha';
import { useState } from 'react';
import { AppURL } from '../paths';

/** A picture with a text to be read: `picture` is for `CaptchaPicture`, `captcha` the key that goes with the text. */
export function useImageCaptcha() {
  const { agwUrl } = useApplicationContext().config.common;
  const newAddress = () => newCaptchaAddress(agwUrl, String(Date.now()), AppURL.REAL_NAME.CAPTCHA);
  const [address, setAddress] = useState(newAddress);
  const [failed, setFailed] = useState(false);

  function refresh() {
    setFailed(false);
    setAddress(newAddress());
  }

  return {
    captcha: captchaKeyOf(address),
    picture: { address, failed, onFailed: () => setFailed(true), onRefresh: refresh },
  };
}
