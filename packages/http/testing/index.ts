export { createTestNetwork, type TestRequest } from './testNetwork';
