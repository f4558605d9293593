import { spawn } from 'node:child_process';
import { once } from 'node:events';
import { createServer, type AddressInfo } from 'node:net';

async function freePort(): Promise<number> {
  const server = createServer().listen(0);
  await once(server, 'listening');
  const { port } = server.address() as AddressInfo;
  await once(server.close(), 'close');
  return port;
}

/** Runs `npm start` as a newcomer does. It answers some seconds later. */
export async function startDevServer(): Promise<{ address: string; stop: () => void }> {
  const port = await freePort();
  const child = spawn('npm', ['start', '--', '--port', String(port)], {
    env: { ...process.env, BROWSER: 'none', CI: '1' },
    stdio: ['ignore', 'ignore', 'inherit'],
    // In a process group of its own, which ends with all its workers.
    detached: true,
  });
  return { address: `http://localhost:${port}`, stop: () => process.kill(-child.pid!) };
}
