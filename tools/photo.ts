// npm run photo -- ShopView [more names] [--height 1366] [--wait 1500]: pictures of single screens in built/photos/.
import { mkdirSync } from "node:fs";
import { parseArgs } from "node:util";
import type { ConsoleMessage } from "playwright-core";
import { studio } from "./studio";

const { values, positionals: names } = parseArgs({
  allowPositionals: true,
  options: { height: { type: "string", default: "1560" }, wait: { type: "string", default: "1500" } },
});
if (!names.length) throw new Error("Which screens? npm run photo -- ShopView");

const folder = "built/photos";
mkdirSync(folder, { recursive: true });
const { address, browser } = await studio();
const page = await browser.newPage({ viewport: { width: 720, height: Number(values.height) } });
page.on("console", (m) => m.type() !== "debug" && console.log(`  ${m.type()}: ${m.text()}`));
page.on("pageerror", (e) => console.log(`  page error: ${e.message}`));

for (const name of names)
  try {
    const predicate = (m: ConsoleMessage) => m.text().includes(`there is no screen ${name}`);
    const unknown = page.waitForEvent("console", { predicate, timeout: 0 });
    await page.goto(`${address}?screen=${name}`);
    const ready = page.waitForFunction((title) => document.title === title, `ready ${name}`, { timeout: 60_000 });
    await Promise.race([ready, unknown.then(() => Promise.reject(new Error("there is no such screen")))]);
    await page.waitForTimeout(Number(values.wait));
    await page.screenshot({ path: `${folder}/${name}.png` });
    console.log(`${folder}/${name}.png`);
  } catch (e) {
    console.error(`✗ ${name}: ${(e as Error).message}`);
    process.exitCode = 1;
  }
await browser.close();
process.exit();
