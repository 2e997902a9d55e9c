import { bundle } from '../scripts/bundle.mjs';

/** Flows run on what the sources say now. */
export default async () => void (await bundle());
