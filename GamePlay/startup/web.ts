// The game on a web page.
import "#engine/kinds";
import "../features";
import { loadBundle, loadFile } from "#engine/assets";
import { browserPlatform } from "#engine/platform/browser";
import { startEngine } from "#engine/start";
import { AudioManager } from "#main/AudioManager";
import { createManagers, runManagers } from "#main/managers";
import { Singletons } from "#main/Singleton";
import { ViewManager } from "#main/ViewManager";
import { openByName } from "./openByName";

const canvas = document.querySelector("canvas")!;
const game = browserPlatform(canvas);
createManagers();
await startEngine(game, canvas, ViewManager.Instance().canvas, { resized: Singletons.Resize });
runManagers();
AudioManager.applySettings();
await Promise.all(["lc", "res", "bmfont", "prefab"].map(loadBundle));
await Promise.all(["round", "number"].map((f) => loadFile("font", f)));
await loadFile("bitmapFont", "1common32");
const asked = new URLSearchParams(location.search).get("screen") ?? "ShowcaseView";
await openByName(asked, () => {
  document.title = `ready ${asked}`;
});
