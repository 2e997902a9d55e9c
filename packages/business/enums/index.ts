export * from './app-enums';
export * from './business-enums';
