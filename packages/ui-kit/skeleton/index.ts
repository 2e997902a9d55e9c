export { Line, type LineProps, type RowWidth } from './Line';
export { Skeleton, type SkeletonProps } from './Skeleton';
