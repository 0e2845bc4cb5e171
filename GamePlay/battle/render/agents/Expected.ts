/*
 * Works out from the waves which pawns a battle will bring and holds their pictures until the next
 * take or clear lets them go.
 */
import { tab } from "#content/tab";
import { Art } from "#engine/animation/Art";
import type { Scrolling_Center } from "../../layouts/centre/Scrolling_Center";
import type { BattleLayout } from "../../layouts/common/BattleLayout";
import { pawnsOf } from "../../layouts/common/waves";

/** Pictures of those who will come: known when a battle begins, loaded before they are needed, kept until the next. */
export class Expected {
  private arts: Art[] = [];

  take(logic: BattleLayout): void {
    const before = this.arts;
    // Ids are unique here, pictures need not be: one shared by two pawns is used twice and later
    // left twice.
    this.arts = [...new Set(pawns(logic))].map((id) => Art.of(`tex/role/${tab.heroArt[tab.pawn[id]!.heroA]!.art}`));
    // New ones first, so that a picture which both battles need is held throughout.
    for (const art of this.arts) art.use();
    for (const art of before) art.leave();
  }
  clear(): void {
    for (const art of this.arts) art.leave();
    this.arts = [];
  }
}

function* pawns(logic: BattleLayout): Generator<number> {
  // Not every layout has this map; without it, or without an entry, the pawn stands for itself.
  const { pawnReplayMap } = logic as Partial<Scrolling_Center>;
  for (const { D } of logic.spawnPawnInfo.values())
    for (const list of [D.npc, D.building])
      for (const [pawn] of pawnsOf(D, list)) yield pawnReplayMap?.get(pawn) ?? pawn;
}
