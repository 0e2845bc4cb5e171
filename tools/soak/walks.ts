// Everything is touched once, by those who visit the game; then somebody goes for what opens only now and then.
import { onLog } from "#engine/log";
import { platform } from "#engine/platform";
import { testPlatform } from "#engine/platform/none";
import { MemoryStorage } from "#engine/platform/storage";
import { BaseCommonView, BaseDialog, BaseView } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import { Class, type Views } from "#main/registry";
import { Singletons } from "#main/Singleton";
import { DeviceManager } from "#main/sdk/DeviceManager";
import { leaveGame } from "#shared/leaveGame";
import { errors, openScreen } from "#testing";
import { BattleReplayManager } from "../../GamePlay/battle/flow/BattleReplayManager";
import { enterSample, sampleData, screenOf } from "../../GamePlay/sampleGame";
import { GameLoginManager } from "../../GamePlay/startup/login/GameLoginManager";
import startup from "../../GamePlay/startup/samples";
import { hearPushes } from "../../server/testing/hearPushes";
import { type Play, serve, startingAt } from "../../server/testing/serve";
import { type Errand, errands } from "./errands";
import { type Visit, visits } from "./visits";
import { Walker } from "./Walker";

/**
 * In seconds, while the clocks in `visit` count milliseconds, hence the factor of 1000 there.
 */
const DAY = 86_400;
/** Minutes, at most. */
const ERRAND = 0.3;

/** What players never see: for developers, or in the trial version. */
const others = Object.keys(import.meta.glob("../../GamePlay/{showcase,demo,battle/debug}/**/*.prefab.ts"));
/**
 * The slash before the name makes the whole file name count: "Dialog" does not match a file
 * "SomeDialog.prefab.ts".
 */
const isForPlayers = (name: string): boolean => !others.some((file) => file.endsWith(`/${name}.prefab.ts`));

/** Somebody types a name wherever there is a field. */
function type(): void {
  // Counts on over all fields, so that each empty one gets a name of its own: "Bao 1", then "Bao
  // 2". A field that has text already keeps it.
  let typed = 0;
  testPlatform().edit = (field) => {
    // The answer waits for a later turn of the event loop, so that the caller holds the returned
    // handle before its callbacks run.
    setTimeout(() => {
      const text = field.text || `Bao ${++typed}`;
      field.onInput(text);
      field.onDone(text, true);
    });
    return { end() {} };
  };
}

/**
 * The function it returns can be called again on the same game, as `visit` does for each stage;
 * `enter` in `goFor` makes a new game at every call instead.
 */
const comingTo = (game: Play) => () => {
  leaveGame();
  game.change(() => {});
  return openScreen("MainView");
};

async function visit(walker: Walker, minutes: number, tell: Tell, one: Visit): Promise<void> {
  const { who, time, day, away = 0, player, stages = [0] } = one;
  const clock = startingAt(time, () => platform.now());
  // Whoever has been away begins that many days before `time`.
  const now = () => clock() - 1000 * DAY * away;
  // In seconds. For day 10 with 7 days away, the server opened 10 - 7 - 1 = 2 days before the
  // player's first moment: they begin on its third day, and 7 days later it is the tenth.
  const game = serve(now, { firstDay: player, openTime: Math.floor(now() / 1000) - (day - away - 1) * DAY });
  if (away) game.comeBack(away);
  hearPushes(game);
  const enter = comingTo(game);
  for (const stage of stages) {
    // 0, which stands in for a missing list, leaves the player at the stage they have.
    if (stage)
      game.change(({ player }) => {
        player.battle.stageId = getModel("BattleModel").getBattleStageLevel()[stage]!;
      });
    await walker.walk(minutes, enter);
    const at = stage ? `, stage ${stage}` : "";
    tell(`${who}, ${time}, day ${day}${at}: ${walker.touches} touches, ${seen.size} screens seen so far`);
  }
}

async function goFor(walker: Walker, tell: Tell, { who, at = who, player, back, sees }: Errand): Promise<void> {
  // Worked out anew at each call, because `seen` grows while the walker is at it.
  const missing = () => sees.filter((name) => !seen.has(name));
  if (!missing().length) return;
  const name = screenOf(at) as keyof Views;
  // Has to be read before `show` runs, which opens the screen itself and so brings the name into
  // `seen`. If it was not there before, `show` takes it out again, and only a touch can earn it.
  const isOpened = seen.has(name);
  const show = async (game: Play) => {
    await comingTo(game)();
    // Parts lie on another screen.
    if (!Class.isA(name, BaseView) && !Class.isA(name, BaseDialog)) await openScreen("CounterView");
    await openScreen(name, await sampleData(at));
    // Nobody's touch has opened it.
    if (!isOpened) seen.delete(name);
  };
  /** Whoever is lost, or has left their guild, begins anew. */
  const enter = async () => {
    // Comes before the new game, so that it finds nothing the last player stored.
    testPlatform().storage = new MemoryStorage();
    const game = enterSample(who, () => platform.now());
    if (player) game.change(player);
    await show(game);
    // The screen is opened once before the absence and once more after it.
    if (back) {
      game.comeBack(back);
      await show(game);
    }
    hearPushes(game);
  };
  await walker.look(ERRAND, enter, () => !missing().length);
  const found = missing().length ? `not seen: ${missing().join(", ")}` : "all seen";
  tell(`${who}, at ${at}: ${walker.touches} touches, ${found}`);
}

type Tell = (line: string) => void;
/**
 * Shared by all visits and errands: what a visit has met, no errand needs to look for.
 */
const seen = new Set<string>();
/** Gives the errors, and the screens that nobody saw. With names of screens, the errands for these are all. */
export async function walk(
  minutes: number,
  only: readonly string[],
  tell: Tell,
  trace: Tell,
): Promise<{ errors: string[]; unseen: string[] }> {
  // Set before the first screen opens, or that one would be missing from `seen`.
  Class.patch = (name) => void seen.add(name);
  onLog((level, text) => level === "error" && trace(`✗ ${text.split("\n")[0]}`));
  const { device } = Singletons.AddSingleton(DeviceManager.Create());
  device.restartGame = leaveGame;
  Singletons.AddSingleton(BattleReplayManager.Create());
  Object.assign(GameLoginManager.Create(), { servers: async () => startup.ChooseServerDialog, switchServer() {} });
  type();
  const walker = new Walker(trace);
  if (!only.length) for (const one of visits) await visit(walker, minutes, tell, one);
  const isWanted = ({ sees }: Errand) => !only.length || sees.some((name) => only.includes(name));
  // An errand that throws becomes a fault and the next one still runs, whereas a visit that throws
  // ends the whole walk.
  for (const one of errands.filter(isWanted))
    await goFor(walker, tell, one).catch((e) => walker.faults.push(`${one.who}, for ${one.sees}: ${e.stack}`));
  // Covers all screens for players, even when `only` has narrowed the errands.
  const unseen = Class.names(BaseCommonView).filter((name) => isForPlayers(name) && !seen.has(name));
  return { errors: [...new Set([...errors, ...walker.faults])], unseen };
}
