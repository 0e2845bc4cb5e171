// Records in an embedded database, in one file.
import { execFile } from "node:child_process";
import { closeSync, existsSync, fsyncSync, mkdirSync, openSync, renameSync, rmSync, statSync } from "node:fs";
import { dirname, resolve } from "node:path";
import { fileURLToPath } from "node:url";
import { promisify } from "node:util";
import { open, type RootDatabase } from "lmdb";
import { log } from "#engine/log";
import type { Store } from "./Store";

type Database = RootDatabase<string, string>;
const connect = (path: string): Database =>
  open<string, string>({ path, noSubdir: true, encoding: "string", overlappingSync: false });

/** In ms. */
const MINUTE = 60_000;
/** Which files this process has open. */
const mine = new Set<string>();

/** Throws with a sentence for whoever starts the server when the file is in use, or can't be opened, read or written. */
export async function diskStore(file: string): Promise<Store> {
  const path = resolve(file);
  if (mine.has(path)) throw new InUse(path);
  mine.add(path);
  try {
    return storeIn(path, await openAlone(path));
  } catch (e) {
    mine.delete(path);
    throw e;
  }
}
function storeIn(path: string, db: Database): Store {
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
    write([["started", new Date().toISOString()]]);
  } catch (e) {
    void db.close();
    throw e;
  }
  // Whoever was killed while reading, such as a backup, would keep all from being used again that is deleted from then on.
  const round = setInterval(() => db.readerCheck(), MINUTE).unref();
  return {
    get: (key) => db.get(key),
    keys: (start) => db.getKeys({ start, end: `${start}\uffff` }),
    write,
    together,
    close() {
      clearInterval(round);
      mine.delete(path);
      void db.close();
    },
  };
}

async function openAlone(path: string): Promise<Database> {
  if (existsSync(path)) await check(path);
  const db = connectAlone(path);
  if (unusedPages(db) <= ROOM || !(await hasShrunk(db, path))) return db;
  await db.close();
  return connectAlone(path);
}
function connectAlone(path: string): Database {
  const numberOf = () => statSync(path, { throwIfNoEntry: false })?.ino;
  const before = numberOf();
  const db = tried(path, () => {
    mkdirSync(dirname(path), { recursive: true });
    return connect(path);
  });
  try {
    // Puts this process on the list, too: of two that start together neither misses the other.
    db.useReadTransaction().done();
    // Nor does one keep a file in whose place the other has put a smaller one.
    if (isUsed(db.readerList(), process.pid) || (before && numberOf() !== before)) throw new InUse(path);
  } catch (e) {
    void db.close();
    throw e;
  }
  return db;
}

/** Pages that may lie about unused: each commit looks through all of them. */
const ROOM = 10_000;
interface Pages {
  treeBranchPageCount: number;
  treeLeafPageCount: number;
  overflowPages: number;
}
function unusedPages(db: Database): number {
  const { lastPageNumber, free, ...all } = db.getStats() as Pages & { lastPageNumber: number; free: Pages };
  const used = [all, free].map((of) => of.treeBranchPageCount + of.treeLeafPageCount + of.overflowPages);
  return lastPageNumber - used.reduce((sum, count) => sum + count);
}
/** A full disk keeps the file as it is. */
async function hasShrunk(db: Database, path: string): Promise<boolean> {
  try {
    log(`${path} has much room that nobody needs any more, and is written anew without it`);
    await copyTo(db, path);
    return true;
  } catch (e) {
    log(`${path} stays as it is:`, (e as Error).message);
    return false;
  }
}

/** Copies the players, also while a server works with them. */
export async function backUp(file: string, to: string): Promise<void> {
  const [path, copy] = [resolve(file), resolve(to)];
  if (!existsSync(path)) throw new Error(`there are no players in ${path}`);
  if (existsSync(copy)) throw new Error(`${copy} is there already: choose another name`);
  await check(path).catch((e) => {
    if (!(e instanceof InUse)) throw e;
  });
  const db = tried(path, () => connect(path));
  try {
    await copyTo(db, copy);
  } finally {
    await db.close();
  }
}
/** All that is kept now, without gaps. The file is there once it is whole. */
async function copyTo(db: Database, path: string): Promise<void> {
  const part = `${path}.part`;
  const remove = (...files: string[]) => {
    for (const file of files) rmSync(file, { force: true });
  };
  try {
    remove(part);
    await db.backup(part, true);
    await check(part);
    const written = openSync(part, "r+");
    fsyncSync(written);
    closeSync(written);
    renameSync(part, path);
  } finally {
    remove(part, `${part}-lock`);
  }
}

export class InUse extends Error {
  constructor(path: string) {
    super(`another server is using ${path}: end it, or choose another file with --data`);
  }
}

/** The database lists the processes that have it open; the system takes those off that were killed. */
const isUsed = (list: string, self: number): boolean =>
  [...list.matchAll(/^ *(\d+) /gm)].some(([, process]) => Number(process) !== self);

async function check(path: string): Promise<void> {
  tried(path, () => closeSync(openSync(path, "r+")));
  const reader = fileURLToPath(new URL("check.mjs", import.meta.url));
  const reading = promisify(execFile)(process.execPath, [reader, path]);
  const { pid } = reading.child;
  const { stdout, stderr, signal, message } = await reading.catch((e) => e);
  if (isUsed(stdout, pid!)) throw new InUse(path);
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
