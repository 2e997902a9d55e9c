export { MemberManagerDetailScreen } from './MemberManagerDetailScreen';
export { MemberManagerScreen } from './MemberManagerScreen';
