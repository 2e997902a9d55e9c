import { EmptyView } from '@pelloq/ui-kit/empty';

/** Stands on a route whose screen isn't there yet. */
export const placeholder = (title: string) =>
  function PlaceholderScreen() {
    return <EmptyView title={title} />;
  };
