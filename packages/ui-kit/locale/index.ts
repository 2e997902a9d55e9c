export * from './context';
export * from './en_US';
export * from './zh_CN';
