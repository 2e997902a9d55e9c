import { useApplicationContext } from '@pelloq/application';
import axios from 'axios';
import { useEffect, useState } from 'react';
import { Device } from './Device';

export type NetworkInfo = {
  publicIp: string;
  /** Geographic location of the public IP address. */
  publicAddress: string;
  dnsIp: string;
  dnsAddress: string;
  /** IP address of the requested domain. */
  domainIp: string;
  pingTime: string;
};

const emptyInfo: NetworkInfo = {
  publicIp: '',
  publicAddress: '',
  dnsIp: '',
  dnsAddress: '',
  domainIp: '',
  pingTime: '',
};

/**
 * Looks up the device's public IP address and DNS server, and pings a domain. `serviceUrl` is a third-party page that
 * shows visitors their own IP address.
 */
export async function getNetworkInfo(domain: string, serviceUrl: string): Promise<NetworkInfo> {
  const startPage = await fetchText(serviceUrl);
  const resultUrl = startPage.match(/http:.*?(?=\/')/s)?.[0];
  if (!resultUrl) throw new Error('解析错误');
  const addresses = parseAddresses(await fetchText(resultUrl));
  const domainIp = await Device.domainResolutionIP(domain);
  return { ...emptyInfo, ...addresses, domainIp, pingTime: await Device.ping(domain) };
}

/**
 * Returns information about the phone's network connection. All values are empty strings until they have loaded, and
 * remain unchanged if a reload fails.
 */
export function useNetworkInfo(domain: string) {
  const { config } = useApplicationContext();
  const serviceUrl = config?.ipInformationUrl;
  const [info, setInfo] = useState(emptyInfo);

  useEffect(() => {
    if (!serviceUrl) return;
    let isCurrent = true;
    getNetworkInfo(domain, serviceUrl).then(
      result => isCurrent && setInfo(result),
      () => {},
    );
    return () => {
      isCurrent = false;
    };
  }, [domain, serviceUrl]);

  return info;
}

async function fetchText(url: string) {
  const { data } = await axios.get<unknown>(url);
  if (typeof data !== 'string') throw new Error('解析错误');
  return data;
}

function parseAddresses(page: string) {
  const found: Partial<NetworkInfo> = {};
  for (const line of page.split('<br>')) {
    const [, ip = '', address = ''] = line.trim().split(/\s+/);
    if (line.includes('IP地址')) Object.assign(found, { publicIp: ip, publicAddress: address });
    if (line.includes('DNS地址')) Object.assign(found, { dnsIp: ip, dnsAddress: address });
  }
  return found;
}
