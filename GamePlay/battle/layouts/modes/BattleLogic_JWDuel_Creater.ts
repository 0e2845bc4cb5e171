import type { FighterHeroInfo, FighterInfo } from "../../sim/types";
import { RoundDuel } from "./RoundDuel";

/** Played live. */
export class BattleLogic_JWDuel_Creater extends RoundDuel {
  /** Every hero that the other side brings to the match. */
  override GetEnemyFighter(): FighterInfo {
    const { target } = this.battleInfo.serverInfo!;
    return { hero: target.flatMap(({ hero }) => Object.values(hero ?? {}) as FighterHeroInfo[]) };
  }
}
