/*
 * Sets up the duel screens for samples: the default export holds the data each is opened with, and
 * `players` changes the player beforehand. The keys of both have to match, which is why the two
 * entries with a saved formation appear in each.
 */
import type { Samples } from "#main/BaseView";
import { FormationType } from "#shared/FormationType";
import type { SamplePlayers } from "../../sampleGame";

const { DuelAttack, WarRoll } = FormationType;
const nothing = () => {};
const door = { callback: nothing, okCallback: nothing };

/** Both teams were put together before: the second has somebody on only two seats, and no gun. */
const saved: SamplePlayers[string & keyof SamplePlayers] = ({ player }) => {
  const [first] = player.forms.forms[0]!.team;
  // Seats 1 and 2 move to the second team, so the first keeps only the remaining ones.
  const { 1: one, 2: two, ...grid } = structuredClone(first!.grid);
  const second = { grid: { 1: one!, 2: two! }, gunId: 0, skills: {} };
  player.forms.forms.push({ type: DuelAttack, team: [{ ...first!, grid }, second] });
};
export const players: SamplePlayers = { "Formation_RoleArena:saved": saved, "FormationDialog:duel": saved };

export default {
  Formation_RoleArena: { ...door, fmType: DuelAttack, extendParam: { isCheckFmData: true } },
  "Formation_RoleArena:saved": { ...door, fmType: DuelAttack },
  "FormationDialog:duel": { fmType: DuelAttack, callback: nothing },
  Formation_RoleArenaWar: { ...door, fmType: WarRoll },
} satisfies Samples;
