// Two programs that build the same files wait for each other.
import { mkdirSync, readFileSync, rmSync, writeFileSync } from "node:fs";
import { dirname } from "node:path";
import { setTimeout } from "node:timers/promises";

const runs = (pid: number): boolean => {
  try {
    process.kill(pid, 0);
    return true;
  } catch (e) {
    return (e as NodeJS.ErrnoException).code === "EPERM";
  }
};

/** Runs `work` while no other process does so with the same lock file. One that was killed holds up nobody. */
export async function alone(lock: string, work: () => Promise<void>): Promise<void> {
  mkdirSync(dirname(lock), { recursive: true });
  for (let told = false; ; await setTimeout(200))
    try {
      writeFileSync(lock, String(process.pid), { flag: "wx" });
      break;
    } catch {
      const owner = Number(read(lock));
      if (owner && !runs(owner)) rmSync(lock, { force: true });
      else if (!told) console.log("another program is building the same: waiting …");
      told = true;
    }
  try {
    await work();
  } finally {
    rmSync(lock, { force: true });
  }
}

function read(file: string): string {
  try {
    return readFileSync(file, "utf8");
  } catch {
    return "";
  }
}
