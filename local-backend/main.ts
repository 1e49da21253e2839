import { startBackend } from './server.ts';

const appUrl = process.env.APP_URL;

const { address } = await startBackend({
  port: Number(process.env.PORT ?? 3000),
  dist: 'dist',
  bundler: appUrl ? new URL(appUrl) : undefined,
});
console.log(`Mijn Civalto is ready: ${address}`);
