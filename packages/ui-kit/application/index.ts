export * from './context';
export * from './type';
