// npm run lint: formats what can be formatted, and names what breaks the rules.
import { spawnSync } from "node:child_process";
import { checkAll } from "./rules";

const { status } = spawnSync("node_modules/.bin/biome", ["check", "--write", "."], { stdio: "inherit" });
const found = checkAll(".");
for (const fault of found) console.error(fault);
process.exitCode = status || found.length ? 1 : 0;
