// Starts the app with fast refresh on Metro's port, and the sandbox on its own port.
import { spawn } from 'node:child_process';
import { startSandbox } from '../sandbox/server';

await startSandbox({ port: 4010 });
const metro = spawn('npx', ['expo', 'start', '--web', '--port', process.env.PORT ?? '8081'], {
  stdio: 'inherit',
  env: { ...process.env, PRODUCTION: 'no', EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1' },
});
metro.on('close', code => process.exit(code ?? 0));
