// Records in an embedded database, in one file.
import { execFile } from "node:child_process";
import { closeSync, existsSync, mkdirSync, openSync } from "node:fs";
import { dirname, resolve } from "node:path";
import { fileURLToPath } from "node:url";
import { promisify } from "node:util";
import { open } from "lmdb";
import type { Store } from "./Store";

/** Which files this process has open. */
const mine = new Set<string>();

/** Throws with a sentence for whoever starts the server when the file is in use, or can't be opened, read or written. */
export async function diskStore(file: string): Promise<Store> {
  const path = resolve(file);
  if (mine.has(path)) throw inUse(path);
  if (existsSync(path)) await check(path);
  const db = tried(path, () => {
    mkdirSync(dirname(path), { recursive: true });
    return open<string, string>({ path, noSubdir: true, encoding: "string", overlappingSync: false });
  });
  /** After an error all of it is taken back. */
  function together(run: () => void): void {
    try {
      db.transactionSync(run);
    } catch (e) {
      throw new Error(`${path} can't be written: ${(e as Error).message}. Is the disk full?`);
    }
  }
  const write: Store["write"] = (changes) =>
    together(() => {
      for (const [key, text] of changes)
        if (text === undefined) db.removeSync(key);
        else db.putSync(key, text);
    });
  try {
    // Puts this process on the list, too: of two that start together neither misses the other.
    db.useReadTransaction().done();
    if (isUsed(db.readerList(), process.pid)) throw inUse(path);
    write([["started", new Date().toISOString()]]);
  } catch (e) {
    void db.close();
    throw e;
  }
  mine.add(path);
  return {
    get: (key) => db.get(key),
    keys: (start) => db.getKeys({ start, end: `${start}\uffff` }),
    write,
    together,
    close() {
      mine.delete(path);
      void db.close();
    },
  };
}

const inUse = (path: string) =>
  new Error(`another server is using ${path}: end it, or choose another file with --data`);

/** The database lists the processes that have it open; the system takes those off that were killed. */
const isUsed = (list: string, self: number): boolean =>
  [...list.matchAll(/^ *(\d+) /gm)].some(([, process]) => Number(process) !== self);

async function check(path: string): Promise<void> {
  tried(path, () => closeSync(openSync(path, "r+")));
  const reader = fileURLToPath(new URL("check.mjs", import.meta.url));
  const reading = promisify(execFile)(process.execPath, [reader, path]);
  const { pid } = reading.child;
  const { stdout, stderr, signal, message } = await reading.catch((e) => e);
  if (isUsed(stdout, pid!)) throw inUse(path);
  if (message === undefined) return;
  const isDamaged = /BUS|SEGV|ABRT/.test(signal);
  const said = /^\w*Error: (.*)$/m.exec(stderr)?.[1] ?? signal ?? message;
  throw unusable(path, isDamaged ? "it is damaged" : said);
}
function tried<T>(path: string, run: () => T): T {
  try {
    return run();
  } catch (e) {
    throw unusable(path, (e as Error).message);
  }
}
const unusable = (path: string, why = "") =>
  new Error(
    `the players in ${path} can't be used: ${why}. It stays as it is. To begin anew, without players, move it away or choose another file with --data`,
  );
