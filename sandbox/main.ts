/*
 * Starts the sandbox from the command line, restores the log-ins and prints each message that it
 * sends. If starting fails, it prints the reason and exits with code 1.
 */
import { keepLogIns } from './keepLogIns';
import { Sandbox } from './sandbox';

const port = Number(process.env.PORT ?? 4010);

try {
  const sandbox = await Sandbox.start({ port, host: process.env.HOST ?? '0.0.0.0' });
  keepLogIns(sandbox);
  sandbox.onSend = ({ to, kind, text }) => console.info(`\nNew ${kind} for ${to}: ${text}`);
  console.info(`The sandbox answers at ${sandbox.url.replace('0.0.0.0', 'localhost')}`);
} catch (error) {
  const inUse = (error as NodeJS.ErrnoException).code === 'EADDRINUSE';
  console.error(inUse ? `Port ${port} is in use: stop what runs there, or choose another with PORT=${port + 1}.` : error);
  process.exit(1);
}
