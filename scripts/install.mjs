// Installs what is missing, so that the first command on a fresh machine works. Runs on any Node from 20 on; the
// project's own Node comes with the installation and serves every script after it.
import { execFileSync } from 'node:child_process';
import { existsSync, readFileSync, writeFileSync } from 'node:fs';

const stamp = 'node_modules/.installed';
const lock = readFileSync('package-lock.json', 'utf8');

if (!existsSync(stamp) || readFileSync(stamp, 'utf8') !== lock) {
  console.log('Installing what is missing…');
  execFileSync('npm', ['ci', '--no-audit', '--no-fund', '--loglevel', 'error'], {
    stdio: 'inherit',
    // The crash reporter's upload tool is only for releases.
    env: { ...process.env, SENTRYCLI_SKIP_DOWNLOAD: '1' },
    shell: process.platform === 'win32',
  });
  writeFileSync(stamp, lock);
}
