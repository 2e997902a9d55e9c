export * from './appEnums';
export * from './businessEnums';
