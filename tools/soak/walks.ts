// Everything is touched once, as somebody new and as somebody who has everything, on a Monday and on a Saturday evening.
import { onLog } from "#engine/log";
import { platform } from "#engine/platform";
import { testPlatform } from "#engine/platform/none";
import { BaseCommonView } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import { Class } from "#main/registry";
import { Singletons } from "#main/Singleton";
import { DeviceManager } from "#main/sdk/DeviceManager";
import { leaveGame } from "#shared/leaveGame";
import { errors, openScreen } from "#testing";
import { GameLoginManager } from "../../GamePlay/startup/login/GameLoginManager";
import startup from "../../GamePlay/startup/samples";
import { atWar } from "../../GamePlay/unionwars/war/sampleWar";
import type { Call } from "../../server/Feature";
import { makeRich } from "../../server/rich";
import { hearPushes } from "../../server/testing/hearPushes";
import { serve, startingAt } from "../../server/testing/serve";
import { Walker } from "./Walker";

interface Visit {
  who: string;
  time: string;
  /** Of the server. */
  day: number;
  player?(call: Call): void;
  /** The stages at which all is touched again; else only at the player's own. */
  stages?: readonly number[];
}
const DAY = 86_400;
const visits: readonly Visit[] = [
  { who: "new", time: "2027-03-15 08:00", day: 1, stages: [1, 8, 18] },
  { who: "new", time: "2027-03-20 20:00", day: 6, stages: [30, 60] },
  { who: "rich", time: "2027-03-15 08:00", day: 15, player: makeRich },
  {
    who: "rich",
    time: "2027-03-20 20:00",
    day: 27,
    player(call) {
      makeRich(call);
      atWar(call);
    },
  },
];

/** What players never see: for developers, or in the trial version. */
const others = Object.keys(import.meta.glob("../../GamePlay/{showcase,demo,battle/debug}/**/*.prefab.ts"));
const isForPlayers = (name: string): boolean => !others.some((file) => file.endsWith(`/${name}.prefab.ts`));

/** Somebody types a name wherever there is a field. */
function type(): void {
  let typed = 0;
  testPlatform().edit = (field) => {
    setTimeout(() => {
      const text = field.text || `Bao ${++typed}`;
      field.onInput(text);
      field.onDone(text, true);
    });
    return { end() {} };
  };
}

async function visit(
  { who, time, day, player, stages = [0] }: Visit,
  minutes: number,
  tell: Tell,
  trace: Tell,
): Promise<void> {
  const now = startingAt(time, () => platform.now());
  const game = serve(now, { firstDay: player, openTime: Math.floor(now() / 1000) - (day - 1) * DAY });
  hearPushes(game);
  const enter = () => {
    leaveGame();
    game.change(() => {});
    return openScreen("MainView");
  };
  for (const stage of stages) {
    if (stage)
      game.change(({ player }) => {
        player.battle.stageId = getModel("BattleModel").getBattleStageLevel()[stage]!;
      });
    await enter();
    const walker = new Walker(enter, trace);
    await walker.walk(minutes);
    for (const fault of walker.faults) errors.push(fault);
    const at = stage ? `, stage ${stage}` : "";
    tell(`${who}, ${time}, day ${day}${at}: ${walker.touches} touches, ${seen.size} screens seen so far`);
  }
}

type Tell = (line: string) => void;
const seen = new Set<string>();
/** Gives the errors, and the screens that nobody saw. */
export async function walk(minutes: number, tell: Tell, trace: Tell): Promise<{ errors: string[]; unseen: string[] }> {
  Class.patch = (name) => void seen.add(name);
  onLog((level, text) => level === "error" && trace(`✗ ${text.split("\n")[0]}`));
  const { device } = Singletons.AddSingleton(DeviceManager.Create());
  device.restartGame = leaveGame;
  Object.assign(GameLoginManager.Create(), { servers: async () => startup.ChooseServerDialog, switchServer() {} });
  type();
  for (const one of visits) await visit(one, minutes, tell, trace);
  const unseen = Class.names(BaseCommonView).filter((name) => isForPlayers(name) && !seen.has(name));
  return { errors: [...new Set(errors)], unseen };
}
