// For developers: a battle just fought must end the same when it is replayed, however that is done.
import { log, warning } from "#engine/log";
import type { ServerBattleInfo } from "../fighters/server";
import { ServerReplayManager } from "../replay/ServerReplayManager";
import { BattleMode } from "../sim/enums";
import type { BattleFrames, BattleResultRecord } from "../sim/types";
import { BattleReplayManager } from "./BattleReplayManager";

/** Switched on in the console of a development build: battles then cost three times as much. */
export const crossCheck = { on: false };

/**
 * Compares check strings and warns when one differs; changes nothing. The record of a match has gone on with it.
 * `theirs`: the server's own result, where its answer tells one.
 */
export function checkBattleResultWithReplay(
  server: ServerBattleInfo,
  local: BattleResultRecord,
  frames: BattleFrames,
  theirs?: BattleResultRecord,
): void {
  if (!crossCheck.on || local.rounds) return;
  const manager = BattleReplayManager.Instance();
  const replay = (done: (result?: BattleResultRecord) => void) =>
    manager.Replay(server, true, (_, result) => done(result), frames);
  replay((first) =>
    replay((second) => {
      const outcome = new ServerReplayManager().Replay({ info: server, frames });
      const atOnce = outcome.code === 1 ? outcome.result : undefined;
      const name = BattleMode[server.typeId];
      const others = {
        本地复盘1: first,
        本地复盘2: second,
        本地服务器复盘: atOnce,
        ...(theirs && { 服务器复盘: theirs }),
      };
      const different = Object.entries(others).filter(([, result]) => result?.check !== local.check);
      if (!different.length) return log(`${name} 校验一致`, local.check);
      warning(`${name} 复盘结果不一致`, "本地结果", local.check);
      for (const [label, result] of different) warning(label, result?.check);
    }),
  );
}
