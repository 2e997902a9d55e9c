import { useApplicationContext } from '@pelloq/application';
import { useState } from 'react';
import { useConfig } from '../config';

/** What the login and the registration share beside their forms. */
export function useLoginPage() {
  const config = useConfig();
  const { firstAgree = false, setFirstAgree } = useApplicationContext();
  const [privacyVisible, setPrivacyVisible] = useState(false);
  const [checked, setChecked] = useState(firstAgree);

  return { config, privacyVisible, setPrivacyVisible, checked, setChecked, setFirstAgree };
}
