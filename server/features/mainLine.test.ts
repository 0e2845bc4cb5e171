/*
 * Checks that a won stage counts only if it was fought at a speed the player could choose. A
 * battle is begun through the game's own calls, played out here at a fixed speed, and reported
 * back with its frames. Between the playing and the report the speed-up's end is set, since that
 * is what the server judges by.
 */
import { expect, test } from "vitest";
import { fillTab } from "#content/tab";
import { tables } from "#content/tables.gen";
import type { SC_CommonBattle } from "#proto/gen/messages";
import { RET } from "#proto/RET";
import { rpcMap } from "#proto/rpc";
import { enterBattle } from "../../GamePlay/battle/fighters/enterBattle";
import type { ServerBattleInfo } from "../../GamePlay/battle/fighters/server";
import { writeFrames } from "../../GamePlay/battle/replay/frames";
import { BattleConst } from "../../GamePlay/battle/sim/BattleConst";
import { playLive } from "../../tools/battles/live";
import { Clock } from "../Clock";
import { type AnyReply, Game } from "../Game";
import { memoryStore } from "../storage/Store";

fillTab(tables);

// Columns: the case, the speed played, whether the win counts, and the seconds the speed-up has
// left at the report. Begin and end must lie within 10 seconds of each other, or the -70 case
// would fall inside the 60 seconds of grace.
test.each([
  ["no speed-up", 1, true, -Infinity],
  ["no speed-up", 2, false, -Infinity],
  ["one that ended just before", 2, true, -50],
  ["one that ended long before", 2, false, -70],
  ["one that came meanwhile", 2, true, 1000],
  ["a speed-up, but no talent", 3, false, 1000],
])("with %s a stage won at speed %i counts: %s", (_, speed, counts, left) => {
  const game = new Game(new Clock(), memoryStore());
  const id = game.enter("a");
  let sn = 0;
  const ask = (name: string, request: object = {}): AnyReply =>
    game.answer(id, rpcMap[name]!, { ...request, head: { sn: ++sn, guide: 1 } });
  const fight = () => {
    const { info } = ask("Battle.StageBegin") as unknown as SC_CommonBattle;
    const logic = enterBattle(structuredClone(info) as ServerBattleInfo, info!.typeId, {
      BattleBegin: (battle) =>
        playLive(battle, (logic) => {
          // Speed and auto battle are set only at tick 0, so the whole battle runs at one speed.
          if (logic.tick) return;
          logic.SetAutoBattle(true);
          logic.TickFrame = BattleConst.SpeedTickFrame[speed]!;
          logic.SetSpeedUpBattle(speed);
        }),
    });
    game.change(id, ({ player, now }) => {
      // -Infinity becomes 0, the value of a player who never had a speed-up.
      player.battle.auto.endTime = Math.max(now + left, 0);
    });
    const report = { result: logic.battleResult!, frames: writeFrames(logic.GetBattleFrames()) };
    return { won: report.result.win, code: ask("Battle.StageEnd", report).result.code };
  };
  let end = fight();
  // Only wins have their speed checked, so a lost battle is fought again, up to ten fights in all.
  for (let fights = 0; !end.won && fights < 9; fights++) end = fight();
  expect(end).toEqual({ won: true, code: counts ? RET.Success : RET.BattleVerifyFailed });
});
