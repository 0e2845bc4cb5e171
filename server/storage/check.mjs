// Tells who uses a database, then reads all of it. Runs in a process of its own: a damaged one may end whoever reads it.
// Plain JavaScript, to be quick.
import { writeSync } from "node:fs";
import { open } from "lmdb";

const db = open({ path: process.argv[2], noSubdir: true, encoding: "string", overlappingSync: false });
writeSync(1, db.readerList());
for (const { value } of db.getRange()) JSON.parse(value);
