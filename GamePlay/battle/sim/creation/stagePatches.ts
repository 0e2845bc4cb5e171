import type { StageRow } from "#content/tables/stages/stage";
import { AttrLength } from "../enums";

/** What a stage adds to the attributes of its pawns and buildings: to all, and to those of one row. */
export interface StagePatches {
  all: Float64Array | undefined;
  byPawn: Map<number, Float64Array>;
}

export function stagePatches({ gqbd, gwbd }: StageRow): StagePatches {
  const patches: StagePatches = { all: undefined, byPawn: new Map() };
  if (gqbd) {
    patches.all = new Float64Array(AttrLength);
    for (const [attribute, value] of gqbd) patches.all[attribute]! += value;
  }
  for (const [pawn, attribute, value] of gwbd ?? []) {
    if (!patches.byPawn.has(pawn)) patches.byPawn.set(pawn, new Float64Array(AttrLength));
    patches.byPawn.get(pawn)![attribute]! += value;
  }
  return patches;
}
