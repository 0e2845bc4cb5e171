// Equipment: four pieces for each seat of the team, whoever sits there.
import { TaskCond } from "#content/tables/pve/taskContent";
import { RET } from "#proto/RET";
import {
  EQUIP_ITEM,
  levelRoom,
  levelsCost,
  newEquips,
  qualityCost,
  raiseLevels,
  raiseQualities,
  spentOn,
} from "../../GamePlay/gear/equipment/equipRules";
import { type Call, type Feature, Refusal } from "../Feature";
import { wholeCount } from "../limits";
import { mustBeOpen } from "../unlocks";
import { countOf, grant, pay } from "./items";
import { did } from "./tasks";

/**
 * Hands out the seat's own array, not a copy, so whatever a caller changes in a piece is changed
 * in the player's data.
 */
function piecesOf(call: Call, seat: number) {
  mustBeOpen(call, "weapon");
  const grows = call.player.heroes.grids[seat];
  if (!grows) throw new Refusal(RET.Refused);
  return grows.equips;
}
function pieceOf(call: Call, seat: number, id: number) {
  const piece = piecesOf(call, seat).find((one) => one.id === id);
  if (!piece) throw new Refusal(RET.Refused);
  return piece;
}
/** One tap for the whole seat; when not even one step can be paid, it is refused. */
function raise(call: Call, seat: number, by: (equips: ReturnType<typeof piecesOf>, have: number) => number): void {
  const equips = piecesOf(call, seat);
  const steps = () => equips.reduce((sum, { level, quality }) => sum + level + quality, 0);
  const before = steps();
  // The callback must raise these same pieces and return the cost, because steps() reads them
  // again afterwards: going from 12 steps to 17 counts 5 for the task.
  const spent = by(equips, countOf(call, EQUIP_ITEM));
  if (!spent) throw new Refusal(RET.Refused);
  pay(call, EQUIP_ITEM, spent);
  did(call, TaskCond.GearUp, steps() - before);
}

export default {
  services: {
    Equip: {
      Upgrade(call, { gridId, equipId, count }) {
        const piece = pieceOf(call, gridId, equipId);
        if (wholeCount(count) > levelRoom(piece, call.player.heroes.laird.level)) throw new Refusal(RET.Refused);
        // Priced from the level before the raise, so it has to come before the next line: level 5
        // and count 3 pay levelsCost(5, 3) and end at level 8.
        pay(call, EQUIP_ITEM, levelsCost(piece.level, count));
        piece.level += count;
        did(call, TaskCond.GearUp, count);
      },
      UpQuality(call, { gridId, equipId }) {
        const piece = pieceOf(call, gridId, equipId);
        const cost = qualityCost(piece);
        // Only undefined refuses; a cost of 0 would go through.
        if (cost === undefined) throw new Refusal(RET.Refused);
        pay(call, EQUIP_ITEM, cost);
        piece.quality++;
        did(call, TaskCond.GearUp);
      },
      DisLevel: (call, { gridId }) =>
        void raise(call, gridId, (equips, have) => raiseLevels(equips, call.player.heroes.laird.level, have)),
      DisQuality: (call, { gridId }) => void raise(call, gridId, raiseQualities),
      /** Back to the beginning, and everything that was paid comes back. */
      Rebirth(call, { gridId }) {
        const equips = piecesOf(call, gridId);
        // Summed before the pieces are replaced, since the old ones tell what was paid. A sum of 0
        // is refused, so a seat that cost nothing isn't reset.
        const spent = equips.reduce((sum, piece) => sum + spentOn(piece), 0);
        if (!spent) throw new Refusal(RET.Refused);
        // The seat exists here, because piecesOf has already refused a missing one.
        call.player.heroes.grids[gridId]!.equips = newEquips();
        grant(call, [[EQUIP_ITEM, spent]]);
      },
    },
  },
} satisfies Feature;
