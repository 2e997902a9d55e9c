import { useApplicationContext } from '@pelloq/application';
import axios from 'axios';
import { useEffect, useState } from 'react';
import { Device } from './Device';

export type NetworkInfo = {
  publicIp: string;
  /** The place that the public address belongs to. */
  publicAddress: string;
  dnsIp: string;
  dnsAddress: string;
  /** What the asked domain resolves to. */
  domainIp: string;
  pingTime: string;
};

const nothingKnown: NetworkInfo = {
  publicIp: '',
  publicAddress: '',
  dnsIp: '',
  dnsAddress: '',
  domainIp: '',
  pingTime: '',
};

/** `service` is the start page of an outside service that tells a caller its own address. */
export async function getNetworkInfo(domain: string, service: string): Promise<NetworkInfo> {
  const startPage = await fetchText(service);
  const resultAddress = startPage.match(/http:.*?(?=\/')/s)?.[0];
  if (!resultAddress) throw new Error('解析错误');
  const addresses = readAddresses(await fetchText(resultAddress));
  const domainIp = await Device.domainResolutionIP(domain);
  return { ...nothingKnown, ...addresses, domainIp, pingTime: await Device.ping(domain) };
}

/** Stays empty as long as nothing could be found out. */
export function useNetworkInfo(domain: string) {
  const { config } = useApplicationContext();
  const service = config?.ipInformationUrl;
  const [info, setInfo] = useState(nothingKnown);

  useEffect(() => {
    if (!service) return;
    let wanted = true;
    getNetworkInfo(domain, service).then(
      found => wanted && setInfo(found),
      () => {},
    );
    return () => {
      wanted = false;
    };
  }, [domain, service]);

  return info;
}

async function fetchText(url: string) {
  const { data } = await axios.get<unknown>(url);
  if (typeof data !== 'string') throw new Error('解析错误');
  return data;
}

function readAddresses(page: string) {
  const found: Partial<NetworkInfo> = {};
  for (const line of page.split('<br>')) {
    const [, ip = '', address = ''] = line.trim().split(/\s+/);
    if (line.includes('IP地址')) Object.assign(found, { publicIp: ip, publicAddress: address });
    if (line.includes('DNS地址')) Object.assign(found, { dnsIp: ip, dnsAddress: address });
  }
  return found;
}
