export { PrimaryLoading } from './PrimaryLoading';
