export * from './basics';
export * from './inputs';
export * from './lists';
export * from './navigation';
export * from './selectors';
export * from './signs';
