// Runs the steps of a long command and says what takes how long.
import { spawn } from "node:child_process";

/** Runs a program of node_modules/.bin; its output is shown when it fails. */
export function program(name: string, ...args: string[]): () => Promise<void> {
  return () =>
    new Promise((resolve, reject) => {
      const child = spawn(`node_modules/.bin/${name}`, args, { env: { ...process.env, FORCE_COLOR: "0" } });
      let out = "";
      child.stdout.on("data", (d) => (out += d));
      child.stderr.on("data", (d) => (out += d));
      child.on("error", reject);
      child.on("exit", (code) => (code === 0 ? resolve() : reject(new Error(`${name} ${args.join(" ")}\n${out}`))));
    });
}

export async function step(title: string, run: () => unknown): Promise<void> {
  const start = Date.now();
  const waiting = setInterval(() => console.log(`  … ${title}, ${Math.round((Date.now() - start) / 1000)} s`), 15_000);
  try {
    await run();
    console.log(`✓ ${title} (${((Date.now() - start) / 1000).toFixed(1)} s)`);
  } catch (e) {
    console.error(`✗ ${title}`);
    throw e;
  } finally {
    clearInterval(waiting);
  }
}
