import { DeviceEventEmitter } from 'react-native';

/** A server that never answers. Android's own word for the end of a request's time is "timeout", told as any failure is. */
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
