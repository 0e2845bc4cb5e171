// Tells who uses a database, then reads all of it. Runs in a process of its own: a damaged one may end whoever reads it.
// Plain JavaScript, to be quick.
import { statSync, writeSync } from "node:fs";
import { open } from "lmdb";

const path = process.argv[2];
if (!statSync(path).size) throw new Error("it is empty");
// The database copies each value, and so notices what is missing; turning all of them into texts would take most of the time.
const passOver = { decode: () => undefined };
const db = open({ path, noSubdir: true, encoder: passOver, overlappingSync: false });
writeSync(1, db.readerList());
const keys = Array.from(db.getRange(), ({ key }) => key);
// In a copy that was made while a server wrote, whole branches may be gone.
if (keys.length < db.getStats().entryCount) throw new Error("records are missing");
for (const key of keys) if (isForAll(key)) read(key, db.getBinary(key));

/** Any other record concerns one player, or a few. */
function isForAll(key) {
  return /^shared\/[^/]+$/.test(key);
}
function read(key, value) {
  try {
    JSON.parse(value);
  } catch {
    throw new Error(`${key} is damaged`);
  }
}
