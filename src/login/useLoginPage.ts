import { useApplicationContext } from '@pelloq/application';
import { useState } from 'react';
import { useConfig } from '../config';

/** State shared by the login screen and the registration screen, such as the accepted terms. */
export function useLoginPage() {
  const config = useConfig();
  const { firstAgree = false, setFirstAgree } = useApplicationContext();
  const [privacyVisible, setPrivacyVisible] = useState(false);
  const [checked, setChecked] = useState(firstAgree);

  return { config, privacyVisible, setPrivacyVisible, checked, setChecked, setFirstAgree };
}
