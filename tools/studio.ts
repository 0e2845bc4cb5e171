// npm run studio: keeps a server and a browser warm, so that photographs take seconds. Ends with Ctrl+C.
import { existsSync, mkdirSync, readFileSync, rmSync, writeFileSync } from "node:fs";
import { pathToFileURL } from "node:url";
import { type Browser, chromium } from "playwright-core";
import { openBrowser } from "./browser";
import { buildContent } from "./content";
import { startClient } from "./dev";

/** Where a running studio says how to reach it. */
const note = "built/studio.json";
const CONTROL = 9333;

interface Studio {
  address: string;
  browser: Browser;
}

/** The running studio, or one for this program only. Closing its browser leaves the running one open. */
export async function studio(): Promise<Studio> {
  try {
    const { address } = JSON.parse(readFileSync(note, "utf8"));
    return { address, browser: await chromium.connectOverCDP(`http://127.0.0.1:${CONTROL}`, { timeout: 20_000 }) };
  } catch {
    console.log("no studio is open (npm run studio): this takes a little longer");
    await buildContent();
    return { address: await startClient(0, undefined, false), browser: await openBrowser() };
  }
}

const isOpen = async (): Promise<boolean> =>
  existsSync(note) && (await fetch(`http://127.0.0.1:${CONTROL}/json/version`).catch(() => undefined))?.ok === true;

if (import.meta.url === pathToFileURL(process.argv[1] ?? "").href) {
  if (await isOpen()) {
    console.log("a studio is open already");
    process.exit();
  }
  await buildContent();
  await openBrowser([`--remote-debugging-port=${CONTROL}`]);
  const address = await startClient(0, undefined, false);
  mkdirSync("built", { recursive: true });
  const own = JSON.stringify({ address });
  writeFileSync(note, own);
  console.log(`studio open: ${address}`);
  for (const signal of ["SIGINT", "SIGTERM"] as const)
    process.on(signal, () => {
      // Another studio may have written its own since.
      if (existsSync(note) && readFileSync(note, "utf8") === own) rmSync(note);
      process.exit();
    });
}
