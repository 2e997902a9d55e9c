export { QueryPagingList } from './QueryPagingList';
