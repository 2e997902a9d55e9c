import { EmptyView } from '@pelloq/ui-kit/empty';

/** Stands on a route whose screen isn't there yet. */
export const placeholder = (title: string) =>
  // biome-ignore lint/correctness/noComponentHookFactories: called once for each route, when the table is loaded
  function PlaceholderScreen() {
    return <EmptyView title={title} />;
  };
