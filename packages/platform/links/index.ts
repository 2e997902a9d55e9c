import { links } from './links';

export type * from './types';

export const { openURL, getInitialLink, onIncomingLink } = links;
