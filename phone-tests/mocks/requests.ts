import { DeviceEventEmitter } from 'react-native';

/**
 * Mock of a server that never responds. Android reports a timeout like any other error, with "timeout" as the message.
 */
export const Networking = {
  sendRequest(...[, url, id, , , , , timeout]: Request) {
    const isLost = url.startsWith('https://lost.');
    const reason = isLost ? 'Unable to resolve host' : 'timeout';
    setTimeout(() => DeviceEventEmitter.emit('didCompleteNetworkResponse', [id, reason]), isLost ? 0 : timeout);
  },
};

type Request = [
  method: string,
  url: string,
  id: number,
  headers: unknown,
  body: unknown,
  responseType: string,
  incremental: boolean,
  timeout: number,
];
