import { error, guarded, log } from "#engine/log";
import { platform } from "#engine/platform";
import { clone } from "#main/lists";
import { Singleton } from "#main/Singleton";
import { enterBattle } from "../fighters/enterBattle";
import type { ServerBattleInfo } from "../fighters/server";
import type { BattleLayout } from "../layouts/common/BattleLayout";
import { beginReplay } from "../replay/runReplay";
import { BattleState } from "../sim/enums";
import type { BattleFrames, BattleInfo, BattleResultRecord } from "../sim/types";
import { originTag } from "./originTag";

/** ms of a frame that all replays together may take. */
const BUDGET = 5;

/** Hears the end: without a result the battle could not be replayed. `ms`: how long that took. */
export type ReplayDone = (win: boolean, result: BattleResultRecord | undefined, ms: number) => void;
interface Running {
  id: number;
  logic: BattleLayout;
  tick: number;
  begun: number;
  done: ReplayDone;
}

/** Runs battles undrawn, beside the game: a little in every frame. */
export class BattleReplayManager extends Singleton {
  private readonly running = new Map<number, Running>();
  private lastId = 0;

  Replay(server: ServerBattleInfo, done: ReplayDone, frames?: Partial<BattleFrames>): void {
    const begun = platform.now();
    try {
      // A battle changes the record that it is made from; the caller's may belong to one that runs.
      enterBattle(clone(server), server.typeId, { BattleBegin: (info) => this.begin(info, begun, done) }, frames);
    } catch (e) {
      error("a battle can't be replayed", e);
      guarded("replay", done, false, undefined, platform.now() - begun);
    }
  }

  private begin(info: BattleInfo, begun: number, done: ReplayDone): void {
    const logic = beginReplay(info);
    if (!logic) throw new Error(`no logic for battle mode ${info.mode}`);
    const id = ++this.lastId;
    log("Battle Replay start:", id, "seed:", info.seed);
    this.running.set(id, { id, logic, tick: 0, begun, done });
  }

  override OnUpdate(): void {
    if (!this.running.size) return;
    const until = platform.now() + BUDGET;
    for (const replay of this.running.values()) {
      let ended: boolean;
      try {
        ended = run(replay, until);
      } catch (e) {
        error("Battle Replay", replay.id, e);
        ended = true;
      }
      if (ended) this.end(replay);
      if (platform.now() > until) return;
    }
  }

  private end({ id, logic, tick, begun, done }: Running): void {
    this.running.delete(id);
    const over = logic.state === BattleState.Over;
    const result = over ? logic.battleResult : undefined;
    if (result) {
      result.check = logic.GetDamageString(result);
      result.scene = originTag();
    }
    const win = over && !!logic.win;
    log("Battle Replay over:", id, "win:", win, "time:", tick);
    logic.destroy();
    guarded("replay", done, win, result, platform.now() - begun);
  }
}

/** At least a tick; true at the battle's end, or when it does not end in its time. */
function run(replay: Running, until: number): boolean {
  const { logic } = replay;
  do {
    replay.tick += logic.TickFrame;
    if (logic.ReplayUpdate(replay.tick)) return true;
  } while (replay.tick <= logic.battleTime && platform.now() <= until);
  return replay.tick > logic.battleTime;
}
