/*
 * Lays out a duelist's card: head and facts on top, then one panel for each team.
 */
import { row } from "#engine/prefab";
import { dialog, playerHead } from "#uikit/pieces";
import { facts, shift } from "./parts";

export default dialog("player", "", {
  _about: row({ w: "fill", gap: 20 }, { head: playerHead({ w: 128, h: 128 }), facts: facts() }),
  team1: shift("早班", "day"),
  team2: shift("晚班", "night"),
});
