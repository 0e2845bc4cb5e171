// npm run photo -- ShowcaseView [more names] [--height 1366] [--wait 1500]: pictures of single screens in built/photos/.
import { mkdirSync } from "node:fs";
import { parseArgs } from "node:util";
import { studio } from "./studio";

const { values, positionals } = parseArgs({
  allowPositionals: true,
  options: { height: { type: "string", default: "1560" }, wait: { type: "string", default: "1500" } },
});
const folder = "built/photos";
mkdirSync(folder, { recursive: true });
const { address, browser, close } = await studio();
const page = await browser.newPage({ viewport: { width: 720, height: Number(values.height) } });
page.on("console", (m) => m.type() !== "debug" && console.log(`  ${m.type()}: ${m.text()}`));
page.on("pageerror", (e) => console.log(`  page error: ${e.message}`));
for (const name of positionals) {
  await page.goto(`${address}?screen=${name}`);
  await page.waitForFunction(() => document.title.startsWith("ready"), undefined, { timeout: 60_000 });
  await page.waitForTimeout(Number(values.wait));
  await page.screenshot({ path: `${folder}/${name}.png` });
  console.log(`${folder}/${name}.png`);
}
await page.close();
await close();
process.exit(0);
