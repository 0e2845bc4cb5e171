// One screen in a browser, as developers see it: the game's sources, and the local server within the page.
import { createServer } from "vite";
import { expect } from "vitest";
import { type Opened, startBrowser } from "./browser";
import { ownTime } from "./eyes";

export interface ShownAlone extends Opened {
  /** Asks the running game; `views` is the view manager, `view` the screen, `ui` its nodes. */
  ask<T>(code: string): Promise<T>;
  /** Taps the middle of a node. */
  tap(node: string): Promise<void>;
  /** What the game says before long; `about` tells one question from its likes. */
  soon(code: string, about?: string): ReturnType<typeof expect.poll>;
  end(): Promise<void>;
}

const SIZE = [720, 1560] as const;

/** How much faster time passes while nothing is painted. */
const PACE = 3;

/** Unpainted, it is quick: everything is computed, and nothing drawn. */
export async function showAlone(screen: string, painted = true): Promise<ShownAlone> {
  const site = await createServer({ server: { port: 0, hmr: false }, logLevel: "error" });
  await site.listen();
  const browser = await startBrowser();
  const opened = await browser.open("about:blank", [...SIZE]);
  const { page, errors } = opened;
  if (!painted) {
    await page.addInitScript(ownTime);
    await page.addInitScript(`hurry(${PACE})`);
  }
  await page.goto(`${site.resolvedUrls!.local[0]}?screen=${screen}`);
  await page
    .waitForFunction(() => document.title.startsWith("ready"), undefined, { timeout: 100_000 })
    .catch(() => expect(errors).toBe("none, and the screen stands"));
  const ask = <T>(code: string) =>
    page.evaluate<T>(`import("/main/ViewManager.ts").then(({ ViewManager }) => {
      const views = ViewManager.Instance(), view = views.getViewByName("${screen.split(":")[0]}"), { ui } = view;
      return ${code};
    })`);
  return {
    ...opened,
    ask,
    async tap(node) {
      const { x, y } = await ask<{ x: number; y: number }>(`${node}.toWorld()`);
      await page.mouse.click(SIZE[0] / 2 + x, SIZE[1] / 2 - y);
    },
    soon: (code, about = "") => expect.poll(() => ask(code), { timeout: 20_000, message: `${about} ${code}` }),
    async end() {
      await browser.end();
      await site.close();
    },
  };
}
