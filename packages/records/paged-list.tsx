import { useApplicationContext } from '@pelloq/application';
import { Colors } from '@pelloq/look';
import { QueryPaging, type QueryPagingProps } from '@pelloq/ui-kit/query';

const footer = { color: Colors.PlaceholderTextColor };

/** Paged list of the component kit in the app's colours. */
export function QueryPagingList<Row>(props: QueryPagingProps<Row>) {
  const { primaryColor } = useApplicationContext();
  return <QueryPaging refreshTint={primaryColor} footerProps={footer} {...props} />;
}
