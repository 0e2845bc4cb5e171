// What makes a player's heroes and main guns stronger. Each feature names its own part in its strength.ts, from which
// screens, battles and the server take it; a list of all such files makes itself.
import type { HeroBase } from "#content/tables/heroes/heroBase";
import type { PlayerData } from "#main/playerData";
import type { Hero, HeroSeat, Team } from "#proto/gen/messages";
import type { ServerFighterInfo, ServerHero } from "../../battle/fighters/server";

/** Whose power is worked out. */
export interface Who {
  row: HeroBase;
  /** Of heroes: what they have of their own, and what they wear. */
  hero?: Hero;
  equips?: HeroSeat["equips"];
}

/** What comes to power beside growth. Ratios are per mille. */
export interface PowerBonuses {
  /** Equipment, before all ratios. */
  gear?: number;
  /** With the lord's stage. */
  systems?: number;
  /** With the star. */
  growth?: number;
  /** As it stands. */
  flat?: number;
}

/** One of the player's systems. The data are the server's own, or what the client's models keep; `now` is in seconds. */
export interface Strength {
  power?(data: PlayerData, who: Who, now: number): PowerBonuses | undefined;
  /** To the power of a team, beside that of its heroes and its gun. */
  team?(data: PlayerData, team: Team): number;
  /** What battles hear of it; the attributes follow from that, on screens too. Lists that several give are joined. */
  battle?(data: PlayerData, now: number): Partial<ServerFighterInfo>;
  /** The same for each hero. */
  hero?(data: PlayerData, hero: Hero): Partial<ServerHero>;
}
export type Strengths = { [name: string]: Strength };
