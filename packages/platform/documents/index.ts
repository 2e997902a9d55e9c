import { documents } from './documents';

export type * from './types';

export const { pickDocument, documentPage, openDocument } = documents;
