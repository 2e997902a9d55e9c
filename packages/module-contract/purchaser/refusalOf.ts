import type { ResponseEnvelope } from '@pelloq/http';

/** Not every answer of the purchasers' service says that it is a success. */
export const refusalOf = ({ success, message }: ResponseEnvelope) =>
  success === false ? new Error(message) : undefined;
