import { documents } from './documents';

export type * from './types';

export const { pickDocument, getDocumentWebSource, openDocument } = documents;
