/*
 * Gives the board of two sides the arena's attack and defense teams.
 */
import { FormationType } from "#shared/FormationUtils";
import { BoardOfSides } from "./BoardOfSides";

export class Formation_Arena extends BoardOfSides {
  protected readonly attack = FormationType.ArenaAttack;
  protected readonly defense = FormationType.ArenaDefense;
}
