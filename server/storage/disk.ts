// Records in an embedded database, in one file.
import { spawnSync } from "node:child_process";
import { existsSync, mkdirSync, renameSync } from "node:fs";
import { dirname, resolve } from "node:path";
import { fileURLToPath } from "node:url";
import { open } from "lmdb";
import { error } from "#engine/log";
import type { Store } from "./Store";

/** Which files this process has open. */
const mine = new Set<string>();

/** Throws when another server uses the file. What can't be read is kept aside, and the store starts empty. */
export function diskStore(file: string): Store {
  const path = resolve(file);
  if (mine.has(path)) throw inUse(path);
  mkdirSync(dirname(path), { recursive: true });
  if (existsSync(path)) keepAsideIfUnreadable(path);
  const db = open<string, string>({ path, noSubdir: true, encoding: "string", overlappingSync: false });
  // Puts this process on the list, too: of two that start together neither misses the other.
  db.useReadTransaction().done();
  if (isUsed(db.readerList(), process.pid)) {
    void db.close();
    throw inUse(path);
  }
  mine.add(path);
  return {
    get: (key) => db.get(key),
    keys: (start) => db.getKeys({ start, end: `${start}\uffff` }),
    // After an error all of it is taken back.
    write: (changes) =>
      db.transactionSync(() => {
        for (const [key, text] of changes)
          if (text === undefined) db.removeSync(key);
          else db.putSync(key, text);
      }),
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

function keepAsideIfUnreadable(path: string): void {
  const check = fileURLToPath(new URL("check.mjs", import.meta.url));
  const { pid, status, signal, stdout, stderr, error: failed } = spawnSync(process.execPath, [check, path]);
  if (failed) throw failed;
  if (isUsed(String(stdout), pid)) throw inUse(path);
  if (status === 0) return;
  if (signal && !/BUS|SEGV|ABRT/.test(signal)) throw new Error(`${path} could not be checked: ${signal}`);
  const aside = `${path}.unreadable-${Date.now()}`;
  renameSync(path, aside);
  const why = /^\w*Error: (.*)$/m.exec(String(stderr))?.[1] ?? signal;
  error(`${path} can't be read (${why}). It is kept as ${aside}, and the server starts anew, without players.`);
}
