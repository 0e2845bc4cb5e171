// What battles hear about all that makes a player strong; the attributes follow from it, in a battle and on screens.
import type { PlayerData } from "#main/playerData";
import type { Hero } from "#proto/gen/messages";
import type { ServerFighterInfo, ServerHero } from "../../battle/fighters/server";
import { strengths } from "../../strengths.gen";
import type { Strength } from "./Strength";

const systems: Strength[] = Object.values(strengths);
type Rec = Record<string, any>;

/** Records are joined field by field, and lists follow each other. */
function join(into: Rec, more: Rec): Rec {
  for (const [key, value] of Object.entries(more)) {
    const own = into[key];
    if (Array.isArray(own) && Array.isArray(value)) into[key] = [...own, ...value];
    else if (own && value && typeof own === "object") into[key] = join({ ...own }, value);
    else if (value !== undefined) into[key] = value;
  }
  return into;
}

/** The part of a fighter's record that comes from the player's systems. */
export const battleSystems = (data: PlayerData, now: number): Partial<ServerFighterInfo> =>
  systems.reduce((record: Rec, system) => join(record, system.battle?.(data, now) ?? {}), {});
/** The part of a hero's record in it that is neither growth nor skills. */
export const battleHero = (data: PlayerData, hero: Hero): Partial<ServerHero> =>
  systems.reduce((record: Rec, system) => join(record, system.hero?.(data, hero) ?? {}), {});
