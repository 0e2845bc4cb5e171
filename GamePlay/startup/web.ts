// The game on a web page.
import { pagesOf } from "#engine/assets";
import { error } from "#engine/log";
import { browserPlatform } from "#engine/platform/browser";
import { showErrors } from "#main/errorPanel";
import { I18N } from "#main/text";
import { listenBack } from "./backButton";
import { GameConfig } from "./GameConfig";
import { Launcher } from "./Launcher";
import { showDoor } from "./Main";
import { prepare } from "./prepare";

/** Each platform loads its own components; phones' browsers have none. */
async function loadSdk() {
  if (platform.kind !== "browser") return (await import("#main/sdk/setup/app")).app;
  return platform.system.mobile ? undefined : (await import("#main/sdk/setup/browser")).browser;
}

const canvas = document.querySelector("canvas")!;
const platform = browserPlatform(canvas);
if (!platform.system.mobile) showErrors(() => `v:${GameConfig.APP_VERSION} bn:${GameConfig.BUILD_NUMBER}|`);

/** Development builds show any screen that the address asks for, without a login. */
async function start(): Promise<void> {
  if (import.meta.env.DEV) await import("#main/hot");
  const screen = import.meta.env.DEV && new URLSearchParams(location.search).get("screen");
  await prepare(platform, canvas);
  document.title = I18N("店长英雄");
  if (screen) {
    furnish();
    const { showScreen } = await import("./dev/showScreen");
    return showScreen(screen);
  }
  const door = await showDoor();
  furnish();
  if (platform.system.mobile) listenBack();
  if (import.meta.env.DEV) await import("../battle/debug");
  await Launcher(door, loadSdk);
}
/** The page's own first sign has done its work, and the street may go on beside the game. */
function furnish(): void {
  document.querySelector("#first")?.remove();
  // Only wide windows have room for it, and only they fetch it.
  document.body.style.setProperty("--street", `url("${pagesOf("lc/beside")[0]!.url}")`);
}
start().catch((e) => {
  error("start", e);
  // Until now the page's own help speaks of the network.
  if (document.createElement("canvas").getContext("webgl")) return;
  document.querySelector("#noNetwork")?.remove();
  document.querySelector("#noWebGL")?.removeAttribute("hidden");
});
