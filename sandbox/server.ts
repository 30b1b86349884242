import type { AddressInfo } from 'node:net';
import { createApp } from './app';

const DEFAULT_PORT = 4600;
const PORTS_TO_TRY = 20;

interface SandboxOptions {
  /** 0 takes any free one. A busy one makes way for the next free one, unless it is strict. */
  port?: number;
  strictPort?: boolean;
  /** Folder of the app's web build. */
  webRoot?: string;
}

/** Plays the company's back end on this machine and serves the app beside it. */
export async function startSandbox({
  port = DEFAULT_PORT,
  strictPort = false,
  webRoot,
}: SandboxOptions = {}) {
  const app = await createApp({ webRoot });
  const last = strictPort || port === 0 ? port : port + PORTS_TO_TRY - 1;
  for (let candidate = port; ; candidate += 1) {
    try {
      await app.listen({ port: candidate, host: 'localhost' });
      break;
    } catch (error) {
      const isBusy = error instanceof Error && 'code' in error && error.code === 'EADDRINUSE';
      if (!isBusy || candidate === last) {
        await app.close();
        throw isBusy ? new Error(`Port ${port} is in use. Choose another with the setting PORT.`) : error;
      }
    }
  }
  const { port: taken } = app.server.address() as AddressInfo;
  return { address: `http://localhost:${taken}`, close: () => app.close() };
}

async function run() {
  const { PORT, STRICT_PORT, WEB_ROOT } = process.env;
  const sandbox = await startSandbox({
    port: PORT ? Number(PORT) : undefined,
    strictPort: Boolean(STRICT_PORT),
    webRoot: WEB_ROOT,
  });
  console.log(
    `\n  ${WEB_ROOT ? 'Vantoro runs at' : 'The sandbox runs at'}  ${sandbox.address}\n  Its controls:     ${sandbox.address}/sandbox\n`,
  );
  for (const signal of ['SIGINT', 'SIGTERM'] as const) {
    process.once(signal, () => sandbox.close().then(() => process.exit(0)));
  }
}

if (require.main === module) {
  run().catch((error: Error) => {
    console.error(error.message);
    process.exit(1);
  });
}
