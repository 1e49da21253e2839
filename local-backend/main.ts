import { startBackend } from './server.ts';

const port = Number(process.env.PORT ?? 3000);
const appUrl = process.env.APP_URL;

try {
  const { address } = await startBackend({
    port,
    host: process.env.HOST || undefined,
    bundler: appUrl ? new URL(appUrl) : undefined,
  });
  console.log(`Mijn Civalto is ready: ${address}`);
} catch (error) {
  if ((error as NodeJS.ErrnoException).code !== 'EADDRINUSE') throw error;
  console.error(`Port ${port} is in use. Choose another one with PORT.`);
  process.exitCode = 1;
}
