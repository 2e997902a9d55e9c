/*
 * Creates the address functions anew on each call, from the hosts in the application's config.
 */
import { useApplicationContext } from '@pelloq/application';
import { createAddresses } from './addresses';

export const useResolveUrl = () => createAddresses(useApplicationContext().config);
