// The first thing every command runs. Plain JavaScript without packages: on a fresh clone there are none yet.
import { execFileSync, spawn } from "node:child_process";
import { createHash } from "node:crypto";
import { existsSync, readFileSync, writeFileSync } from "node:fs";
import { fileURLToPath } from "node:url";

const root = fileURLToPath(new URL("..", import.meta.url));
process.chdir(root);

const mark = "node_modules/.installed";
const wanted = createHash("sha1").update(readFileSync("package-lock.json")).digest("hex");
if (!existsSync(mark) || readFileSync(mark, "utf8") !== wanted) {
  console.log("Installing packages (about half a minute, once) …");
  execFileSync("npm", ["ci", "--no-fund", "--no-audit"], { stdio: "inherit", shell: process.platform === "win32" });
  writeFileSync(mark, wanted);
}

const [command, ...args] = process.argv.slice(2);
const child = spawn(process.execPath, ["--import", "tsx", `tools/${command}.ts`, ...args], { stdio: "inherit" });
for (const signal of ["SIGINT", "SIGTERM"]) process.on(signal, () => child.kill(signal));
child.on("exit", (code, signal) => process.exit(code ?? (signal ? 1 : 0)));
