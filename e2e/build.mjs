import { bundle } from '../scripts/bundle.mjs';

/** Builds the app before the browser flows run, unless it is up to date. */
export default async () => void (await bundle());
