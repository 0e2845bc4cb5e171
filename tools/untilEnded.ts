// Game servers that run until somebody ends them.
import type { RunningServer } from "../server/start";

/** Says why something can't be done, and ends. */
export async function orSay<T>(run: () => Promise<T>): Promise<T> {
  try {
    return await run();
  } catch (e) {
    console.error(`\n  ${(e as Error).message}\n`);
    return process.exit(1);
  }
}

export async function untilEnded(start: () => Promise<RunningServer>): Promise<RunningServer> {
  const server = await orSay(start);
  async function end(): Promise<void> {
    await server.close();
    process.exit(0);
  }
  for (const signal of ["SIGINT", "SIGTERM"] as const) process.on(signal, () => void end());
  return server;
}
