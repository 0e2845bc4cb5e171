// Game servers that run until somebody ends them.
import type { RunningServer } from "../server/start";

/** Says why one can't start. */
export async function untilEnded(start: () => Promise<RunningServer>): Promise<RunningServer> {
  const server = await start().catch((e: Error) => {
    console.error(`\n  ${e.message}\n`);
    return process.exit(1);
  });
  async function end(): Promise<void> {
    await server.close();
    process.exit(0);
  }
  for (const signal of ["SIGINT", "SIGTERM"] as const) process.on(signal, () => void end());
  return server;
}
