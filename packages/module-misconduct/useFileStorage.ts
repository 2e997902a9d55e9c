import { useApplicationContext } from '@pelloq/application';
import { FileService } from '@pelloq/fss';
import { useState } from 'react';

const lifetime = 86_400_000;

/**
 * Returns a client for the file storage service, configured with this app's name and secret in the current environment.
 */
export function useFileStorage() {
  const { config } = useApplicationContext();
  const [storage] = useState(() => {
    const service = FileService({ expireInSecs: lifetime });
    service.init({ appEnv: config.env, appName: config.fss.appName, appSecret: config.fss.appSecret });
    return service;
  });
  return storage;
}
