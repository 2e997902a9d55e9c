import axios from 'axios';
import { isObject } from '../schema/records';
import { isUrl } from '../schema/values';

/** A phone takes a record with a `uri`, as a body or in a form, for the file there. Pages send what they hold, and no files. */
class PageForm extends FormData {
  append(name: string, value: unknown) {
    super.append(name, isObject(value) ? JSON.stringify(value) : String(value));
  }
}
const copy = (body: unknown) => (isObject(body) ? JSON.parse(JSON.stringify(body)) : body);

/** Pages name whole addresses, which the app's own clients refuse. */
export const client = axios.create({
  timeout: 60_000,
  withCredentials: true,
  transformRequest: [copy, axios.defaults.transformRequest ?? []].flat(),
  env: { FormData: PageForm },
});

// A phone reads what it takes for the path of a file as well, also of those that the app keeps for itself.
client.interceptors.request.use(request => {
  if (!isUrl(request.url ?? '')) throw new Error('Pages ask web addresses only');
  return request;
});
