/*
 * Saves tokens and devices to a cache file when the process exits, and puts them back into the
 * world at the next start.
 */
import { mkdirSync, readFileSync, writeFileSync } from 'node:fs';
import { dirname } from 'node:path';
import type { Sandbox } from './sandbox';
import type { World } from './world';

const file = 'node_modules/.cache/sandbox/log-ins.json';

/** Keeps cleaners logged in when the sandbox restarts, which it does after each change of its files. */
export function keepLogIns(sandbox: Sandbox) {
  const { accounts } = sandbox.world;
  const exists = (accountId: number) => accounts.some(({ id }) => id === accountId);
  const { tokens, devices } = read();
  // Skips accounts that the new world doesn't have, such as one that signed up before the restart.
  for (const [token, session] of Object.entries(tokens)) if (exists(session.accountId)) sandbox.world.tokens[token] = session;
  for (const [device, id] of Object.entries(devices)) if (exists(id)) sandbox.world.devices[device] = id;

  process.on('exit', () => {
    // Read only now, because a reset replaces the world. Exit handlers can't wait for asynchronous
    // work, hence the synchronous calls.
    const { world } = sandbox;
    mkdirSync(dirname(file), { recursive: true });
    writeFileSync(file, JSON.stringify({ tokens: world.tokens, devices: world.devices }));
  });
  // By default, these signals end the process without an `exit` event, and nothing would be saved.
  for (const signal of ['SIGINT', 'SIGTERM', 'SIGHUP'] as const) process.on(signal, () => process.exit());
}

function read(): Pick<World, 'tokens' | 'devices'> {
  try {
    return JSON.parse(readFileSync(file, 'utf8'));
  } catch {
    return { tokens: {}, devices: {} };
  }
}
