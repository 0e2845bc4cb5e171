// npm run photo -- ShopView ShopView:empty [--language German] [--height 1366] [--after 500]: pictures of single screens in
// built/photos/, each taken so long after it opened, in ms.
import { mkdirSync } from "node:fs";
import { parseArgs } from "node:util";
import { studio } from "./studio";

const { values, positionals: names } = parseArgs({
  allowPositionals: true,
  options: {
    language: { type: "string", default: "Chinese" },
    height: { type: "string", default: "1560" },
    after: { type: "string" },
  },
});
if (!names.length) throw new Error("Which screens? npm run photo -- ShopView");

const { language, after } = values;
const folder = language === "Chinese" ? "built/photos" : `built/photos/${language}`;
mkdirSync(folder, { recursive: true });
const { address, browser } = await studio();
const page = await browser.newPage({ viewport: { width: 720, height: Number(values.height) } });
page.on("console", (m) => m.type() !== "debug" && console.log(`  ${m.type()}: ${m.text()}`));
page.on("pageerror", (e) => console.log(`  page error: ${e.message}`));

/** In ms: a busy machine takes its time to load the game. */
const PATIENCE = 120_000;
/** The page stays for all screens: only the first has to wait for the game. */
async function show(name: string): Promise<void> {
  const first = page.url() === "about:blank";
  if (first) await page.goto(`${address}?${new URLSearchParams({ screen: name, language, ...(after && { after }) })}`);
  else
    await page.evaluate(
      `import("/GamePlay/startup/dev/showScreen.ts").then((dev) => dev.showScreen(${JSON.stringify(name)}))`,
    );
  const ended = (end: string) => document.title.endsWith(end) && document.title;
  const told = await page.waitForFunction(ended, ` ${name}`, { timeout: PATIENCE });
  if ((await told.jsonValue()) !== `ready ${name}`) throw new Error("it does not open");
}

for (const name of names)
  try {
    await show(name);
    const path = `${folder}/${name.replace(":", "-")}.png`;
    await page.screenshot({ path });
    console.log(path);
  } catch (e) {
    console.error(`✗ ${name}: ${(e as Error).message}`);
    process.exitCode = 1;
  }
await browser.close();
process.exit();
