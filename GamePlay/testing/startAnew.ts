// The game that test files share begins and ends with each of them.
import "../features";
import { BulletAnimation, type SFAnimation } from "#engine/animation";
import { pace } from "#engine/frames";
import { testPlatform } from "#engine/platform/none";
import { screen } from "#engine/screen";
import { BaseModel } from "#main/BaseModel";
import { loadLaterCode } from "#main/laterScreens";
import { ModelManager } from "#main/ModelManager";
import { createManagers, runManagers } from "#main/managers";
import { Class } from "#main/registry";
import { ScheduleManager } from "#main/ScheduleManager";
import { Singletons } from "#main/Singleton";
import { ViewManager } from "#main/ViewManager";
import { net } from "#net/fakeServer";
import { ServerManager } from "#net/ServerManager";
import { leaveGame } from "#shared/leaveGame";
import { BattleEffectSFAnimation } from "../battle/render/nodes/BattleEffectSFAnimation";
import { BattleLooperSFAnimation } from "../battle/render/nodes/BattleLooperSFAnimation";
import { BattleSFAnimation } from "../battle/render/nodes/BattleSFAnimation";
import { speak } from "./language";

await loadLaterCode();
const first = { classes: Class.keep(), screen: { ...screen }, rate: pace.rate };
const kinds = [BattleSFAnimation, BattleEffectSFAnimation, BattleLooperSFAnimation, BulletAnimation];
let stop: () => void;

/** The game as it is before its first screen. Tests begin in Chinese. */
export function begin(): void {
  first.classes();
  Object.assign(screen, first.screen);
  pace.rate = first.rate;
  testPlatform().restart();
  speak("Chinese");
  createManagers();
  stop = runManagers();
}

/** Ends the game; gives the names of what should have ended with its screens. */
export function end(): string[] {
  const views = ViewManager.Instance();
  views.returnLogin();
  const moving: SFAnimation[] = kinds.flatMap((kind) => [...kind.animations]);
  // What a model waits for lasts as long as the game.
  const waiting = ScheduleManager.Instance().waiting.filter((owner) => !Class.isA(owner, BaseModel));
  const left = [
    ...views.lockedBy.map((key) => `the lock ${key}`),
    ...ModelManager.listening().map((model) => `a listener of ${model}`),
    ...waiting.map((owner) => `a delayed call of ${owner}`),
    ...moving.map((animation) => `a ${animation.constructor.name} ${animation.name}`.trim()),
  ];
  for (const animation of moving) animation.destroy();
  leaveGame();
  stop();
  Singletons.Dispose();
  ServerManager.Instance()?.Dispose();
  Object.assign(net, { sent: [], answer: () => ({}) });
  return [...new Set(left)];
}
