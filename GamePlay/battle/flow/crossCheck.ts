// For developers: a battle just fought must end the same when it is replayed, however that is done.
import { log, warning } from "#engine/log";
import { clone } from "#main/lists";
import type { ServerBattleInfo } from "../fighters/server";
import { ServerReplayManager } from "../replay/ServerReplayManager";
import type { BattleFrames, BattleResultRecord } from "../sim/types";
import { BattleReplayManager } from "./BattleReplayManager";

/** Switched on in the console of a development build: battles then cost three times as much. */
export const crossCheck = { on: false };

type Source = [label: string, result: BattleResultRecord | undefined];

/** Compares check strings and warns when one differs; changes nothing. */
export function checkBattleResultWithReplay(
  label: string,
  server: ServerBattleInfo,
  local: BattleResultRecord,
  frames: BattleFrames,
  serverResult?: BattleResultRecord,
): void {
  if (!crossCheck.on) return;
  const manager = BattleReplayManager.Instance();
  // The next stage begins to change both while the replays still run.
  const record = clone(server);
  const operations: BattleFrames = {
    cannon: new Map(frames.cannon),
    skill: new Map(frames.skill),
    speed: new Map(frames.speed),
  };
  manager.Replay(
    record,
    (_, first) =>
      manager.Replay(
        record,
        (_win, second) => {
          const outcome = new ServerReplayManager().Replay({ info: clone(record), frames: operations });
          const sources: Source[] = [
            ["本地复盘1", first],
            ["本地复盘2", second],
            ["本地服务器复盘", outcome.code === 1 ? outcome.result : undefined],
          ];
          if (serverResult) sources.push(["服务器复盘", serverResult]);
          const different = sources.filter(([, result]) => result?.check !== local.check);
          if (!different.length) return log(`${label}校验一致`, local.check);
          warning(`${label}复盘结果不一致`, "本地结果", local.check);
          for (const [name, result] of different) warning(name, result?.check);
        },
        operations,
      ),
    operations,
  );
}
