/*
 * Gives the board of two sides the peak arena's attack and defense teams.
 */
import { FormationType } from "#shared/FormationUtils";
import { BoardOfSides } from "./BoardOfSides";

export class Formation_ArenaPeak extends BoardOfSides {
  protected readonly attack = FormationType.ArenaPeakAttack;
  protected readonly defense = FormationType.ArenaPeakDefense;
}
