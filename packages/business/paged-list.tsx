import { QueryPaging, type QueryPagingProps } from '@pelloq/ui-kit/query';
import { Colors } from './look';

const footer = { color: '#c3c3c3' };

/** The app's paged list: the kit's in the app's colours. */
export const QueryPagingList = <Row,>(props: QueryPagingProps<Row>) => (
  <QueryPaging refreshTint={Colors.PrimaryColor} footerProps={footer} {...props} />
);
