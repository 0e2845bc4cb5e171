// The game on a web page.
import { pagesOf } from "#engine/assets";
import { error } from "#engine/log";
import { browserPlatform } from "#engine/platform/browser";
import { showErrors } from "#main/errorPanel";
import { I18N } from "#main/text";
import { GameConfig } from "./GameConfig";
import { Main, prepare } from "./Main";

const canvas = document.querySelector("canvas")!;
const platform = browserPlatform(canvas);
if (!platform.system.mobile) showErrors(() => `v:${GameConfig.APP_VERSION} bn:${GameConfig.BUILD_NUMBER}|`);

/** Development builds show any screen that the address asks for, without a login. */
async function start(): Promise<void> {
  if (import.meta.env.DEV) await import("#main/hot");
  const screen = import.meta.env.DEV && new URLSearchParams(location.search).get("screen");
  await prepare(platform, canvas);
  document.querySelector("#help")?.remove();
  document.title = I18N("店长英雄");
  // Only wide windows have room for it, and only they fetch it.
  document.body.style.setProperty("--street", `url("${pagesOf("lc/beside")[0]!.url}")`);
  if (!screen) return Main();
  const { showScreen } = await import("./dev/showScreen");
  await showScreen(screen);
}
start().catch((e) => error("start", e));
