// The schools of the four groups: heroes who teach there strengthen all.
import { tab } from "#content/tab";
import type { Camp } from "#content/tables/formations/camp";
import { TaskCond } from "#content/tables/pve/taskContent";
import { RET } from "#proto/RET";
import { ArmySaveType, belongsTo, deskState, desksOf, lesson, staffed } from "../../GamePlay/camps/campRules";
import { workOutPowers } from "../../GamePlay/heroes/power/powers";
import { type Call, type Feature, type Keeps, Refusal } from "../Feature";
import type { Player } from "../player";
import { mustBeOpen } from "../unlocks";
import { pay } from "./items";
import { did } from "./tasks";

export const data = (): Keeps<"army"> => ({ army: { info: { level: 1 }, arms: {} } });

const progressOf = ({ battle, vip, guidBook }: Player) => ({
  stage: battle.stageId,
  vip: vip.level,
  book: guidBook.level,
});
/**
 * A heroId of 0 marks an empty desk, and the checks below rely on its being falsy. isBuy is true
 * only for desks that Unlock adds.
 */
const newDesk = (isBuy = false) => ({ heroId: 0, isBuy, star: 0 });
const camps = () => Object.entries(tab.camp) as [string, Camp][];

/** The open desks of open schools are listed, and no others; tells whether there are new ones. */
function openDesks(player: Player): boolean {
  const { army } = player;
  const progress = progressOf(player);
  // Desks already listed drop out, so their teachers and isBuy stay as they are.
  const opened = camps()
    .filter(([, { ob }]) => progress.stage >= ob)
    .flatMap(([camp, { info }]) => info.map((desk) => ({ camp: Number(camp), desk })))
    .filter(({ camp, desk }) => !army.arms[camp]?.grids[desk] && deskState(desk, progress, false).unlock);
  // A school gets its entry together with its first open desk. One without any has none, and
  // schoolOf refuses it.
  for (const { camp, desk } of opened) (army.arms[camp] ??= { grids: {} }).grids[desk] = newDesk();
  return opened.length > 0;
}

const teachersOf = ({ army }: Player) => desksOf(army.arms).flatMap(({ hero }) => hero || []);
const freeFor = (player: Player, camp: number): number[] => {
  // Teachers of all schools count as busy, so nobody who teaches is offered for a second desk.
  const busy = new Set(teachersOf(player));
  return Object.keys(player.heroes.hero)
    .map(Number)
    .filter((id) => !busy.has(id) && belongsTo(tab.camp[camp]!, tab.heroBase[id]!));
};
/** The best heroes who are free come to teach; tells whether anybody did. */
function staff(player: Player, camp: number): boolean {
  const desks = Object.values(player.army.arms[camp]!.grids);
  const worth = (hero: number) => lesson(hero, player.heroes.hero[hero]?.star ?? 0);
  // The answer is read by position: now[i] belongs to desks[i].
  const now = staffed(
    desks.map(({ heroId }) => heroId),
    freeFor(player, camp),
    worth,
  );
  // Compared before the next loop overwrites the old teachers; afterwards nothing would differ,
  // and Quick would refuse each time.
  const changed = desks.filter((desk, i) => desk.heroId !== now[i]);
  for (const [i, desk] of desks.entries()) desk.heroId = now[i]!;
  return changed.length > 0;
}
/** In all schools that are open by now. */
export function staffAll(player: Player): void {
  // Desks come first, so that new ones can get teachers in the same run. Each school then asks
  // anew who is free, so a hero placed in one is not taken for the next.
  openDesks(player);
  for (const camp of Object.keys(player.army.arms)) staff(player, Number(camp));
}

function schoolOf(call: Call, camp: number) {
  mustBeOpen(call, "camp");
  const school = call.player.army.arms[camp];
  if (!school) throw new Refusal(RET.ArmyNotExist);
  return school;
}
const opening = ["user", "battle", "guidBook", "vip"] as const;

export default {
  changedFirst({ player, now }, keys) {
    if (opening.some((key) => keys.has(key)) && openDesks(player)) workOutPowers(player, now);
  },

  services: {
    Army: {
      Save(call, { id, gridId, heroId, typ }) {
        const desk = schoolOf(call, id).grids[gridId];
        if (!desk) throw new Refusal(RET.ArmyGridNotExist);
        const { army, heroes } = call.player;
        if (typ === ArmySaveType.Remove) {
          // Without the check for 0, a removal that names no hero would match an empty desk, as 0
          // equals 0, and pass as done.
          if (!heroId || desk.heroId !== heroId) throw new Refusal(RET.ArmyGridHeroNotExist);
          desk.heroId = 0;
          return;
        }
        if (!heroes.hero[heroId] || !belongsTo(tab.camp[id]!, tab.heroBase[heroId]!)) throw new Refusal(RET.Refused);
        const before = desksOf(army.arms).find(({ hero }) => hero === heroId);
        if (typ !== ArmySaveType.Replace && (desk.heroId || before)) throw new Refusal(RET.ArmyGridHeroExist);
        // The old desk is emptied before the new one is filled. With Replace both may be the same
        // desk: hero 7 on it goes to 0 and back to 7, while the other order would leave it at 0.
        if (before) army.arms[before.camp]!.grids[before.desk]!.heroId = 0;
        desk.heroId = heroId;
        did(call, TaskCond.Teach);
      },

      Unlock(call, { id, gridId }) {
        const { grids } = schoolOf(call, id);
        // An unknown gridId gives two undefined values and is refused below, like a desk of
        // another school or one without a price.
        const { camp, con3 } = tab.campInfo[gridId] ?? {};
        if (camp !== id || !con3) throw new Refusal(RET.ArmyGridNotExist);
        if (grids[gridId]) throw new Refusal(RET.ArmyGridExist);
        if (!deskState(gridId, progressOf(call.player), true).unlock) throw new Refusal(RET.Refused);
        pay(call, ...con3);
        grids[gridId] = newDesk(true);
      },

      Quick(call, { id = 0 }) {
        schoolOf(call, id);
        if (!freeFor(call.player, id).length) throw new Refusal(RET.ArmyHasNotFreeHero);
        if (!staff(call.player, id)) throw new Refusal(RET.ArmyQuickFailed);
        did(call, TaskCond.Teach);
      },

      /** One level of all teachers at a time. */
      Upgrade(call, { count }) {
        mustBeOpen(call, "camp");
        const { info } = call.player.army;
        // The price stands in the row of the present level: going from 1 to 2 reads row 1. Without
        // a row or a cost there, the level can't rise.
        const [price] = tab.campBonus[info.level]?.cost ?? [];
        if (count !== 1 || !price) throw new Refusal(RET.Refused);
        pay(call, ...price);
        info.level++;
      },
    },
  },
} satisfies Feature;
