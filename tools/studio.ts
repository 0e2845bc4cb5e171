// npm run studio: keeps a server and a browser warm, so that photographs take seconds. Ends with Ctrl+C.
import { existsSync, mkdirSync, readFileSync, rmSync, writeFileSync } from "node:fs";
import { pathToFileURL } from "node:url";
import { type Browser, chromium } from "playwright-core";
import { openBrowser } from "./browser";
import { startClient } from "./dev";

const note = "built/studio.json";
const CONTROL = 9333;

export interface Studio {
  address: string;
  browser: Browser;
  close(): Promise<void>;
}

/** The running studio, or one for this call only. */
export async function studio(): Promise<Studio> {
  if (existsSync(note))
    try {
      const { address } = JSON.parse(readFileSync(note, "utf8"));
      const browser = await chromium.connectOverCDP(`http://127.0.0.1:${CONTROL}`, { timeout: 20_000 });
      return { address, browser, close: () => browser.close() };
    } catch {
      console.log("the studio does not answer, starting alone");
    }
  const browser = await openBrowser();
  return { address: await startClient(0, undefined, false), browser, close: () => browser.close() };
}

if (import.meta.url === pathToFileURL(process.argv[1] ?? "").href) {
  mkdirSync("built", { recursive: true });
  await openBrowser([`--remote-debugging-port=${CONTROL}`]);
  const address = await startClient(0, undefined, false);
  writeFileSync(note, JSON.stringify({ address }));
  console.log(`studio open: ${address}`);
  for (const signal of ["SIGINT", "SIGTERM"] as const)
    process.on(signal, () => {
      rmSync(note, { force: true });
      process.exit(0);
    });
}
