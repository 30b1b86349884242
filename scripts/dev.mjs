// npm run dev: the app with fast refresh at its own address, against the sandbox at another.
import { spawn } from 'node:child_process';
import { join } from 'node:path';
import { ensureInstalled, follow, root, sandboxSettings, startTypeScript } from './lib/project.mjs';

const SANDBOX_PORT = process.env.SANDBOX_PORT ?? '4601';

ensureInstalled();
const sandbox = startTypeScript('sandbox/server.ts', { PORT: SANDBOX_PORT, STRICT_PORT: '1' });
const app = spawn(process.execPath, [join(root, 'node_modules', 'expo', 'bin', 'cli'), 'start', '--web'], {
  cwd: root,
  stdio: 'inherit',
  env: { ...process.env, EXPO_NO_TELEMETRY: '1', ...sandboxSettings(`http://localhost:${SANDBOX_PORT}`) },
});
sandbox.on('exit', () => app.kill());
app.on('exit', () => sandbox.kill());
follow(app);
