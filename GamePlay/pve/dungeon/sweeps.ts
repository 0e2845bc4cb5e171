import { type Counter, counterOf } from "#uikit/popups/questions/counterRules";
import { type Dungeon, dungeons } from "./dungeonRules";

/** How often the player can sweep a dungeon today, and what more of it costs. */
export const sweepsOf = (dungeon: Dungeon): Counter => counterOf(dungeons[dungeon].counter, dungeons[dungeon].talent);
