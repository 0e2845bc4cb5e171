// The browser for tests and photographs: Debian's Chromium.
import { execFileSync, spawnSync } from "node:child_process";

const found = (program: string): string | undefined =>
  spawnSync("which", [program], { encoding: "utf8" }).stdout?.trim() || undefined;

const INSTALL = "apt-get install -y chromium";

/** Finds it on the PATH, else installs it when this user may; gives the way to it. */
export function ensureChromium(): string {
  const there = found("chromium") ?? found("chromium-browser") ?? found("google-chrome");
  if (there) return there;
  const asRoot = process.getuid?.() === 0 ? [] : ["sudo", "-n"];
  const may = found("apt-get") && (!asRoot.length || spawnSync("sudo", ["-n", "true"]).status === 0);
  if (!may) throw new Error(`The browser tests need Chromium. Install it, on Debian with: sudo ${INSTALL}`);
  console.log("Installing Chromium (about a minute, once) …");
  const run = (command: string) => {
    const [program, ...args] = [...asRoot, ...command.split(" ")];
    execFileSync(program!, args, {
      stdio: ["ignore", "ignore", "inherit"],
      env: { ...process.env, DEBIAN_FRONTEND: "noninteractive" },
    });
  };
  run("apt-get update");
  run(INSTALL);
  const now = found("chromium");
  if (!now) throw new Error(`Chromium could not be installed; try: sudo ${INSTALL}`);
  return now;
}
