export { FileService } from './FileService';
export { FssClient, type FssClientOptions, type FssExtra } from './FssClient';
export { FssError } from './FssError';
export { type FssEnvironment, setFssServerUrl } from './servers';
