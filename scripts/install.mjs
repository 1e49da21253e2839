// Installs missing dependencies, so that the first command works on a fresh machine. Runs on Node 20 or later; later
// scripts use the project's own Node, which this installs.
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
