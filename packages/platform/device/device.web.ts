import type { Device } from './types';

export const device: Device = {
  getDeviceProfile: () => ({
    appId: location.hostname,
    appName: document.title,
    brand: '',
    manufacturer: '',
    model: '',
  }),
  supports64Bit: () => true,
  isJailBroken: async () => false,
  isSimulator: async () => false,
  async ping(domain) {
    const start = performance.now();
    await fetch(`${location.protocol}//${domain}`, { method: 'HEAD', mode: 'no-cors', cache: 'no-store' });
    return String(Math.round(performance.now() - start));
  },
  async resolveDomain() {
    throw new Error('A browser tells no addresses');
  },
  // Asks the server from which the page was loaded, since a web page can't read its own IP address.
  async getIpAddress() {
    const answer = await fetch('/pages/client-address');
    if (!answer.ok) throw new Error('网络错误');
    return answer.text();
  },
};
