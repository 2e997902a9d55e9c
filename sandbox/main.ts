/*
 * Starts the sandbox from the command line and lists the sample accounts for signing in. A failed
 * start prints its message and sets exit code 1.
 */
import { parseArgs } from 'node:util';
import { createAccounts } from './accounts';
import { startSandbox } from './server';

const { values } = parseArgs({ options: { port: { type: 'string' }, site: { type: 'string' } } });

// `--port` takes precedence over `PORT`, and 4010 is the fallback.
startSandbox({ port: Number(values.port ?? process.env.PORT ?? 4010), site: values.site }).then(
  ({ port }) => {
    console.log(`\n  http://localhost:${port}\n`);
    for (const { loginName, password, user } of createAccounts()) {
      console.log(`  ${loginName.padEnd(10)} ${password}   ${user.mobile}   ${user.companyName}`);
    }
    console.log('\n  Picture captcha 8888, text-message code 1234\n');
  },
  (error: Error) => {
    console.error(error.message);
    process.exitCode = 1;
  },
);
