import { startSandbox } from '../sandbox/server';
import { bundle } from './bundle.mjs';

const site = await bundle();
const { port } = await startSandbox({ port: Number(process.env.PORT ?? 4010), site });

console.log(`
The app runs on http://localhost:${port}

  account     password   phone         who
  supplier    Abc12345   13800000001   administrator of a supplier, all rights
  supplier2   Abc12345   13800000002   member of another supplier, without special rights
  buyer       Abc12345   13800000003   purchasing staff
  buyer2      Abc12345   13800000004   purchasing staff with the older approvals

Picture captcha: 8888, text-message code: 1234. Ctrl+C ends it.`);
