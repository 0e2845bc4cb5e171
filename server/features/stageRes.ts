// Both dungeons: tiers to win one after the other, and the highest one to sweep.
import { tab } from "#content/tab";
import { TaskCond } from "#content/tables/pve/taskContent";
import { RET } from "#proto/RET";
import type { FormationType } from "#shared/FormationType";
import { BattleMode } from "../../GamePlay/battle/sim/enums";
import {
  type Dungeon,
  dungeonNames,
  dungeons,
  isTierOpen,
  nextTier,
  tierRow,
} from "../../GamePlay/pve/dungeon/dungeonRules";
import { floorRow, formationOf, towerOf } from "../../GamePlay/pve/tower/towerRules";
import { dropExtra, grantRaised } from "../bonuses";
import { type Call, type Feature, type Keeps, Refusal } from "../Feature";
import { mustBeOpen } from "../unlocks";
import { beginBattle, endBattle } from "./battles";
import type { Report } from "./battles/fight";
import { lineUp } from "./battles/fighter";
import { keepRecord, recordsOf } from "./battles/records";
import { grant } from "./items";
import { did } from "./tasks";

/**
 * Runs two dungeons through the same three functions, begin, end and sweep, with the dungeons
 * table telling which record, mode, formation and counter belong to which. A won battle moves
 * passStage up, and passStage decides both the next tier to fight and the tier that a sweep pays
 * for. PassRecord stands apart: it looks up who holds the records of a dungeon tier or a tower
 * floor.
 */
export const data = (): Keeps<"stageRes"> => ({ stageRes: { coin: { passStage: 0 }, kpi: { passStage: 0 } } });

/**
 * Two unlocks have to be there: the one for resources as a whole and the dungeon's own.
 */
function open(call: Call, dungeon: Dungeon): void {
  mustBeOpen(call, "resources");
  mustBeOpen(call, dungeon);
}

/**
 * The client names no tier: it follows from passStage, so tiers can be neither skipped nor fought
 * again.
 */
function begin(call: Call, dungeon: Dungeon) {
  open(call, dungeon);
  const { part, mode, formation } = dungeons[dungeon];
  const stageId = nextTier(dungeon, call.player.stageRes[part].passStage);
  // Refused when no tier is left, or when the player's main stage does not open the next one yet.
  if (!stageId || !isTierOpen(dungeon, stageId, call.player.battle.stageId)) throw new Refusal(RET.Refused);
  return { info: beginBattle(call, mode, { stageId, fighters: [lineUp(call, formation)] }) };
}

/**
 * A lost battle is closed and changes nothing more; the same tier comes up at the next begin.
 */
function end(call: Call, dungeon: Dungeon, report: Report): void {
  const { part, mode } = dungeons[dungeon];
  const battle = endBattle(call, mode, report);
  if (!battle.result.win) return;
  // The tier is read from the battle that was begun, not from the report.
  const tier = battle.info.stageId!;
  call.player.stageRes[part].passStage = tier;
  grant(call, tierRow(dungeon, tier).reward);
  keepRecord(call, mode, battle);
}

function sweep(call: Call, dungeon: Dungeon): void {
  open(call, dungeon);
  const { part, counter, pays, drops } = dungeons[dungeon];
  const { passStage } = call.player.stageRes[part];
  const { items } = call.player.refresh;
  // Before the first sweep there is no entry for the counter, and both numbers count as 0.
  const { times = 0, buyTimes = 0 } = items[counter] ?? {};
  const { time_free, ggsd = 0 } = tab.reflashBuy[counter]!;
  const seen = call.player.adRI.adInfos[ggsd] ?? 0;
  // passStage 0 means that no tier was won, so there is nothing to sweep. Otherwise free, bought
  // and ad tries add up: with 2 free, 1 bought and 1 ad seen, the fourth sweep passes (3 < 4) and
  // the fifth is refused.
  if (!passStage || times >= time_free + buyTimes + seen) throw new Refusal(RET.Refused);
  // The entry is replaced as a whole, so buyTimes must be carried over or bought tries would be
  // lost.
  items[counter] = { times: times + 1, buyTimes };
  // A sweep pays the row's rewards, raised by bonuses; the first win in end pays its reward as it
  // stands.
  grantRaised(call, pays, tierRow(dungeon, passStage).rewards);
  dropExtra(call, drops);
  did(call, TaskCond.Sweep);
}

/** What is enough for a stage of a mode, and which team goes there. */
function needs(mode: number, id: number): [power: number, team: FormationType] | undefined {
  const dungeon = dungeonNames.find((name) => dungeons[name].mode === mode);
  if (dungeon) {
    const { tiers, formation } = dungeons[dungeon];
    // An id that is no tier of this dungeon gives undefined, which PassRecord refuses.
    return tiers()[id] ? [tierRow(dungeon, id).power, formation] : undefined;
  }
  // Modes other than the tower's fall through to undefined.
  const towerId = mode === BattleMode.Tower ? towerOf(id) : undefined;
  return towerId ? [floorRow(towerId, id)!.power, formationOf(towerId)] : undefined;
}

export default {
  services: {
    Stage: {
      CoinBeginBattle: (call) => begin(call, "gold"),
      CoinEndBattle: (call, report) => void end(call, "gold", report),
      KpiBeginBattle: (call) => begin(call, "performance"),
      KpiEndBattle: (call, report) => void end(call, "performance", report),
      CoinSweep: (call) => void sweep(call, "gold"),
      KpiSweep: (call) => void sweep(call, "performance"),
      /** Of tower floors, too. */
      PassRecord(call, { id, typ }) {
        const asked = needs(typ, id);
        if (!asked) throw new Refusal(RET.Refused);
        const { first, power } = recordsOf(call, typ, id, ...asked);
        // Both holders are needed; if either is missing, the answer is empty.
        return first && power ? { first: first.id, lowPower: power.id } : {};
      },
    },
  },
} satisfies Feature;
