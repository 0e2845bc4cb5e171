/*
 * Receives the server's championship pushes and hands each to the matching method of RollWarModel,
 * which changes the record and tells the pages. No state is kept here, and the first argument of a
 * push is not used.
 */
import { BaseServer } from "#main/BaseServer";
import { getModel } from "#main/ModelManager";
import type {
  S_NotifyWarRollBeginBattle,
  S_NotifyWarRollEndSeason,
  S_NotifyWarRollGuess,
  S_NotifyWarRollGuessData,
  S_NotifyWarRollLike,
} from "#proto/gen/messages";

/**
 * Looked up at each push, so the model is not needed when the module loads.
 */
const championship = () => getModel("RollWarModel");

export class WarRollServer extends BaseServer {
  NotifyGuess(_: unknown, push: S_NotifyWarRollGuess): void {
    championship().notifyGuess(push);
  }
  NotifyGuessData(_: unknown, push: S_NotifyWarRollGuessData): void {
    championship().notifyGuessData(push);
  }
  NotifyBeginBattle(_: unknown, push: S_NotifyWarRollBeginBattle): void {
    championship().notifyBeginBattle(push);
  }
  NotifyLike(_: unknown, push: S_NotifyWarRollLike): void {
    championship().notifyLike(push);
  }
  NotifyEndSeason(_: unknown, push: S_NotifyWarRollEndSeason): void {
    championship().notifyEndSeason(push);
  }
  NotifyEndScoreStage(): void {
    championship().notifyEndScoreStage();
  }
}
