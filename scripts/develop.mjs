// Runs the bundler and the local backend together, with hot reload.
import { spawn } from 'node:child_process';

const bundlerPort = process.env.BUNDLER_PORT ?? '8081';
const run = (command, args, env = {}) =>
  spawn(command, args, {
    stdio: 'inherit',
    env: { ...process.env, ...env },
    shell: process.platform === 'win32',
  });

const processes = [
  run('expo', ['start', '--web', '--port', bundlerPort], { BROWSER: 'none', EXPO_NO_TELEMETRY: '1' }),
  run('node', ['--disable-warning=MODULE_TYPELESS_PACKAGE_JSON', 'local-backend/main.ts'], {
    APP_URL: `http://localhost:${bundlerPort}`,
  }),
];
const stop = () => processes.forEach((process) => process.kill());
processes.forEach((process) => process.on('exit', stop));
process.on('SIGINT', stop);
