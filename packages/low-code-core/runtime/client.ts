import axios from 'axios';
import { isObjectOrFunction } from '../schema/records';
import { isUrl } from '../schema/values';

/**
 * Form data that can't contain files. React Native would replace an object that has a `uri` with the file at that path,
 * so objects are sent as JSON.
 */
class PageForm extends FormData {
  append(name: string, value: unknown) {
    super.append(name, isObjectOrFunction(value) ? JSON.stringify(value) : String(value));
  }
}
const copy = (body: unknown) => (isObjectOrFunction(body) ? JSON.parse(JSON.stringify(body)) : body);

/** HTTP client for the requests of low-code pages. Accepts absolute URLs, unlike the app's own clients. */
export const pageHttpClient = axios.create({
  timeout: 60_000,
  withCredentials: true,
  transformRequest: [copy, axios.defaults.transformRequest ?? []].flat(),
  env: { FormData: PageForm },
});

// Only allows http(s) URLs. On phones, the HTTP client would also load local files, including the app's private ones.
pageHttpClient.interceptors.request.use(request => {
  if (!isUrl(request.url ?? '')) throw new Error('Pages ask web addresses only');
  return request;
});
