import { error, guarded, log } from "#engine/log";
import { platform } from "#engine/platform";
import { clone } from "#main/lists";
import { getModel } from "#main/ModelManager";
import { Singleton } from "#main/Singleton";
import { enterBattle } from "../fighters/enterBattle";
import type { ServerBattleInfo } from "../fighters/server";
import { beginReplay, endReplay, type Replay, runOn } from "../replay/runReplay";
import type { BattleFrames, BattleInfo, BattleResultRecord } from "../sim/types";
import { originTag } from "./originTag";

/** ms of a frame that all replays together may take. */
const BUDGET = 5;

/** Hears the end: without a result the battle could not be replayed. `ms`: how long that took. */
export type ReplayDone = (win: boolean, result: BattleResultRecord | undefined, ms: number) => void;
interface Running extends Replay {
  id: number;
  begun: number;
  done: ReplayDone;
}

/** Runs battles undrawn, beside the game: a little in every frame. */
export class BattleReplayManager extends Singleton {
  private readonly running = new Map<number, Running>();
  private lastId = 0;

  /** `direct`: the record is whole. Otherwise it says only what differs from the last stage of the main line that began. */
  Replay(record: Partial<ServerBattleInfo>, direct: boolean, done: ReplayDone, frames?: Partial<BattleFrames>): void {
    const begun = platform.now();
    try {
      // A battle changes the record that it is made from; the caller's may belong to one that runs.
      const whole = direct ? record : { ...getModel("BattleModel").getBattleInfo(), ...record };
      const server = clone(whole) as ServerBattleInfo;
      enterBattle(server, server.typeId, { BattleBegin: (info) => this.begin(info, begun, done) }, frames);
    } catch (e) {
      error("a battle can't be replayed", e);
      guarded("replay", done, false, undefined, platform.now() - begun);
    }
  }

  private begin(info: BattleInfo, begun: number, done: ReplayDone): void {
    const replay = beginReplay(info);
    if (!replay) throw new Error(`no logic for battle mode ${info.mode}`);
    const id = ++this.lastId;
    log("Battle Replay start:", id, "seed:", info.seed);
    this.running.set(id, { ...replay, id, begun, done });
  }

  override OnUpdate(): void {
    if (!this.running.size) return;
    const until = platform.now() + BUDGET;
    for (const replay of this.running.values()) {
      try {
        if (runOn(replay, () => platform.now() <= until)) this.end(replay, endReplay(replay));
      } catch (e) {
        error("Battle Replay", replay.id, e);
        this.end(replay);
      }
      if (platform.now() > until) return;
    }
  }

  private end({ id, tick, begun, done }: Running, outcome: ReturnType<typeof endReplay> = undefined): void {
    this.running.delete(id);
    const { win, result } = outcome ?? { win: false };
    if (result) result.scene = originTag();
    log("Battle Replay over:", id, "win:", win, "time:", tick);
    guarded("replay", done, win, result, platform.now() - begun);
  }
}
