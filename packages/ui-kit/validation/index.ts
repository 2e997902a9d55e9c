export * from './identity';
export * from './phone';
export * from './url';
