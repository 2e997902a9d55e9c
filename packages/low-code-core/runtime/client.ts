import axios from 'axios';

/** Pages name whole addresses, which the app's own clients refuse. */
export const client = axios.create({ timeout: 60_000, withCredentials: true });
