// The first thing every command runs. Plain JavaScript without packages: on a fresh clone there are none yet.
import { execFileSync, spawn } from "node:child_process";
import { existsSync, readFileSync } from "node:fs";
import { fileURLToPath } from "node:url";

const root = fileURLToPath(new URL("..", import.meta.url));
process.chdir(root);

/** By path; npm lists what is installed in the same form as what is wanted. */
const packages = (list) => (existsSync(list) ? JSON.parse(readFileSync(list, "utf8")).packages : {});
const installed = packages("node_modules/.package-lock.json");
const wanted = Object.entries(packages("package-lock.json")).filter(([path, { optional }]) => path && !optional);
if (wanted.some(([path, { version }]) => installed[path]?.version !== version)) {
  console.log("Installing packages (about half a minute, once) …");
  execFileSync("npm", ["ci", "--no-fund", "--no-audit"], { stdio: "inherit", shell: process.platform === "win32" });
}

const args = process.argv.slice(2);
const child = spawn(process.execPath, ["--import", "tsx", "tools/command.ts", ...args], { stdio: "inherit" });
for (const signal of ["SIGINT", "SIGTERM"]) process.on(signal, () => child.kill(signal));
// Whoever ends npm ends the game with it: npm itself does not pass on every signal.
const parent = process.ppid;
if (process.env.npm_lifecycle_event) setInterval(() => process.ppid !== parent && child.kill(), 1000).unref();
child.on("exit", (code, signal) => process.exit(code ?? (signal ? 1 : 0)));
