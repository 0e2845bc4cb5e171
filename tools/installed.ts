// The browsers for tests and photographs: Debian's.
import { execFileSync, spawnSync } from "node:child_process";

const found = (program: string): string | undefined =>
  spawnSync("which", [program], { encoding: "utf8" }).stdout?.trim() || undefined;

/** Finds one of these on the PATH, else installs the first, by its package, when this user may; gives the way to it. */
function ensure(name: string, others: readonly string[] = [], from = name): string {
  const there = [name, ...others].map(found).find((way) => way);
  if (there) return there;
  const install = `apt-get install -y ${from}`;
  const asRoot = process.getuid?.() === 0 ? [] : ["sudo", "-n"];
  const may = found("apt-get") && (!asRoot.length || spawnSync("sudo", ["-n", "true"]).status === 0);
  if (!may) throw new Error(`The browser tests need ${name}. Install it, on Debian with: sudo ${install}`);
  console.log(`Installing ${name} (about a minute, once) …`);
  const run = (command: string) => {
    const [program, ...args] = [...asRoot, ...command.split(" ")];
    execFileSync(program!, args, {
      stdio: ["ignore", "ignore", "inherit"],
      env: { ...process.env, DEBIAN_FRONTEND: "noninteractive" },
    });
  };
  run("apt-get update");
  run(install);
  const now = found(name);
  if (!now) throw new Error(`${name} could not be installed; try: sudo ${install}`);
  return now;
}
export const ensureChromium = (): string => ensure("chromium", ["chromium-browser", "google-chrome"]);
export const ensureFirefox = (): string => ensure("firefox-esr", ["firefox"]);
/** Draws for programs that want one where there is none. */
export const ensureScreen = (): string => ensure("xvfb-run", [], "xvfb xauth");
