// What a moment is in a championship.
import { knockoutRound, raceRound, type SeasonTimes } from "./schedule";

/** What stands on the posters. */
export enum Roll_Wall_Status {
  None = -1,
  ScorePre,
  Score,
  FinalPre,
  Final,
}
/** What is played. */
export enum Roll_Battle_Stage {
  None = -1,
  Score,
  /** Between the race and the knock-out. */
  ScoreToGroup,
  Group,
  Qualify,
  Final,
}

export function phaseAt({ spt, sot, scoreEndT, kpt, kot, killEndT }: SeasonTimes, now: number): Roll_Wall_Status {
  if (now < spt) return Roll_Wall_Status.None;
  if (now < sot) return Roll_Wall_Status.ScorePre;
  if (now < scoreEndT) return Roll_Wall_Status.Score;
  if (now < kpt) return Roll_Wall_Status.None;
  if (now < kot) return Roll_Wall_Status.FinalPre;
  return now < killEndT ? Roll_Wall_Status.Final : Roll_Wall_Status.None;
}

export interface Stage {
  status: Roll_Battle_Stage;
  /** Of this stage, from 1; 0 while nothing is played. */
  currentBattleRound: number;
}
export const noStage: Stage = { status: Roll_Battle_Stage.None, currentBattleRound: 0 };
export function stageAt({ sot, scoreEndT, kot, killEndT }: SeasonTimes, now: number): Stage {
  const since = (start: number, seconds: number) => Math.floor((now - start) / seconds) + 1;
  if (now < sot || now >= killEndT) return noStage;
  if (now < scoreEndT) return { status: Roll_Battle_Stage.Score, currentBattleRound: since(sot, raceRound()) };
  if (now < kot) return { status: Roll_Battle_Stage.ScoreToGroup, currentBattleRound: 0 };
  return { status: Roll_Battle_Stage.Final, currentBattleRound: since(kot, knockoutRound()) };
}

/** Everybody in the race, then half of those before; before third place is played, the finalists still wait. */
const [RACERS, KNOCKOUT, THIRD_PLACE, LAST] = [256, 64, 6, 7];
export function isPlaying(rank: number, { status, currentBattleRound: round }: Stage): boolean {
  if (!rank) return false;
  if (status === Roll_Battle_Stage.None) return true;
  if (status === Roll_Battle_Stage.Score) return rank >= 1 && rank <= RACERS;
  if (status !== Roll_Battle_Stage.Final || rank < 1) return false;
  if (round === THIRD_PLACE) return rank <= 4;
  return rank <= (round === LAST ? 2 : KNOCKOUT / 2 ** (round - 1));
}
/** The two best have no match while third place is played. */
export const waitsForFinal = (rank: number, { status, currentBattleRound }: Stage): boolean =>
  rank >= 1 && rank <= 2 && status === Roll_Battle_Stage.Final && currentBattleRound === THIRD_PLACE;
