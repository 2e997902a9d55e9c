import axios from 'axios';
import { isUrl } from '../schema/values';

/** Pages name whole addresses, which the app's own clients refuse. */
export const client = axios.create({ timeout: 60_000, withCredentials: true });

// A phone reads what it takes for the path of a file as well, also of those that the app keeps for itself.
client.interceptors.request.use(request => {
  if (!isUrl(request.url ?? '')) throw new Error('Pages ask web addresses only');
  return request;
});
