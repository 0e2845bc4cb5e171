// Development builds open any screen by its name in the address: ?screen=ShopView, ?screen=ShopView:empty.
import "../../features";
import "../../battle/debug";
import "../../demo";
import { filesBelow } from "#engine/assets";
import { runFrame } from "#engine/frames";
import { error } from "#engine/log";
import { Node } from "#engine/Node";
import { underway } from "#engine/pages";
import { platform } from "#engine/platform";
import { loadLaterScreens } from "#main/laterScreens";
import { openAny } from "#main/openAny";
import { Singletons } from "#main/Singleton";
import { leaveGame } from "#shared/leaveGame";
import { BattleReplayManager } from "../../battle/flow/BattleReplayManager";
import { enterSample, sampleData, screenOf } from "../../sampleGame";
import { asked } from "../address";
import { LoadConfig } from "../LoadConfig";
import { loadShared } from "../loadShared";

Singletons.AddSingleton(BattleReplayManager.Create());

/** In ms; by then a screen has opened, with all that pops up on it. ?after=500 shows it earlier. */
const OPENING = Number(asked("after") ?? 1500);
const STEP = 1000 / 60;
/** Frames without anything on its way: what comes then may ask for more. */
const CALM = 5;

/** One screen alone, with its sample. The page's title tells when it has opened and all its pictures are there. */
export async function showScreen(name: string): Promise<void> {
  const paint = paintNothing();
  try {
    await Promise.all([loadShared().then(loadLaterScreens), LoadConfig.loadTexts(), LoadConfig.loadConfigExtend()]);
    leaveGame();
    await open(name);
    await allIsThere();
    pass(OPENING);
    await allIsThere();
    paint();
    await allIsThere();
    document.title = `ready ${name}`;
  } catch (e) {
    paint();
    error(name, e);
    document.title = `failed ${name}`;
  }
}

/** Until then: without a graphics processor painting takes most of the time. */
function paintNothing(): () => void {
  const gl = document.querySelector("canvas")!.getContext("webgl2")!;
  const { drawElements } = gl;
  gl.drawElements = () => {};
  return () => void (gl.drawElements = drawElements);
}

async function open(name: string): Promise<void> {
  const path = filesBelow("ui/").find((p) => p.endsWith(`/${screenOf(name)}`));
  if (!path) throw new Error(`there is no screen ${name}`);
  enterSample(name, Date.now);
  const data = await sampleData(name);
  await new Promise((shown) => openAny(path.split("/")[1]!, screenOf(name), data, shown));
}

async function allIsThere(): Promise<void> {
  for (let calm = 0; calm < CALM; calm++) {
    if (underway.files) calm = 0;
    await new Promise(platform.nextFrame);
  }
}

/** Time passes at once, undrawn. */
function pass(ms: number): void {
  const { now } = platform;
  const begun = now();
  const nowhere = new Node();
  for (let t = 0; t < ms; t += STEP) {
    platform.now = () => begun + t;
    runFrame(nowhere, STEP / 1000);
  }
  nowhere.destroy();
  platform.now = () => now() + ms;
}
