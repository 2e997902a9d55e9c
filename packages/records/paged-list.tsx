import { useApplicationContext } from '@pelloq/application';
import { Colors } from '@pelloq/look';
import { QueryPaging, type QueryPagingProps } from '@pelloq/ui-kit/query';

const footer = { color: Colors.PlaceholderTextColor };

/** Paged list with the app's colours for the refresh spinner and the footer. */
export function QueryPagingList<Row>(props: QueryPagingProps<Row>) {
  const { primaryColor } = useApplicationContext();
  return <QueryPaging refreshTint={primaryColor} footerProps={footer} {...props} />;
}
