import { Sandbox } from './sandbox';

const port = Number(process.env.PORT ?? 4010);

try {
  const { url } = await Sandbox.start({ port, host: process.env.HOST ?? '0.0.0.0' });
  console.info(`The sandbox answers at ${url.replace('0.0.0.0', 'localhost')}`);
} catch (error) {
  const inUse = (error as NodeJS.ErrnoException).code === 'EADDRINUSE';
  console.error(inUse ? `Port ${port} is in use: stop what runs there, or choose another with PORT=4011.` : error);
  process.exit(1);
}
