import { POLISH } from "#content/items";
import { tab } from "#content/tab";
import type { Samples } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import { FormationType } from "#shared/FormationType";
import type { Call } from "../../server/Feature";
import { collect, valued } from "../../server/features/treasure";
import type { SamplePlayers } from "../sampleGame";

/** Two whole suits, one that lacks a piece, and somebody who could wake up. */
const own: [id: number, star: number, level: number][] = [
  [108004, 2, 0],
  [108005, 3, 4],
  [108008, 2, 12],
  [108009, 4, 0],
  [108011, 2, 0],
  [108023, 7, 0],
  [108024, 5, 0],
  [108025, 5, 0],
  [108001, 1, 3],
  [108042, 1, 0],
  [108038, 3, 0],
  [108035, 1, 0],
];
export function collector(call: Call): void {
  const { player } = call;
  for (const [id, star, level] of own) {
    collect(call, id);
    Object.assign(player.Treasures.treasure[id]!, { star, level });
    valued(player, id);
  }
  const pieces = { 108010: 25, 108003: 34, 108004: 60, 108005: 12, 108030: 11 };
  for (const [id, count] of Object.entries(pieces)) player.bag.items.push({ id: tab.treasure[id]!.fr, count });
  player.bag.items.push({ id: POLISH, count: 480 });
  Object.assign(player.Treasures.album, {
    info: { id: 4, exp: 3, takenId: 2 },
    progress: { 108004: 2, 108005: 1, 108008: 2, 108009: 4, 108011: 2, 108023: 7, 108024: 5, 108025: 4, 108001: 1 },
  });
  player.forms.forms[0]!.team[0]!.skills = { 1: { id: 1 }, 2: { id: 18 } };
  player.privilege.progress = { 101: 380, 102: 36, 103: 44, 104: 12, 107: 60 };
}
/** Everything that there is, at every star. */
export function everything(call: Call): void {
  for (const [i, id] of Object.keys(tab.treasure).map(Number).entries()) {
    collect(call, id);
    Object.assign(call.player.Treasures.treasure[id]!, { star: (i % 10) + 1, level: i % 31 });
    valued(call.player, id);
  }
}
const nobody = (): void => {};

export default {
  TreasureInfoDialog: { treasureId: 108008, list: [108004, 108008, 108005] },
  "TreasureInfoDialog:skill": { treasureId: 108005, tabIdx: 1 },
  "TreasureInfoDialog:sleeps": { treasureId: 108034 },
  "TreasureInfoDialog:suit": { treasureId: 108001 },
  "TreasureInfoDialog:look": { treasureId: 108041, showMax: true },
  TreasureStarUpDialog: { id: 108008, oldInfo: { star: 1 } },
  "TreasureStarUpDialog:skill": { id: 108005, oldInfo: { star: 2 } },
  TreasureMaxInfoLayer: { id: 108008 },
  TreasureGetView: { id: 108004 },
  "TreasureGetView:skill": { id: 108005 },
  TreasureActive2Dialog: { id: 108008 },
  "TreasureActive2Dialog:star": { id: 108008, isUp: true },
  TreasureActiveDialog: { id: 108017 },
  TreasureSuitInfoLayer: { id: 108030 },
  TreasureSuitSkillDialog: { suitId: 11 },
  "TreasureSuitSkillDialog:cast": { suitId: 18 },
  TreasureOptLayer: {},
  TreasureOptLayer1: {},
  "TreasureOptLayer1:all": {},
  "TreasureOptLayer1:none": {},
  TreasureOptLayer3: {},
  "TreasureOptLayer3:all": {},
  TreasureOptLayer4: {},
  "TreasureOptLayer4:none": {},
  TreasureOptLayer2: {},
  "TreasureOptLayer2:none": {},
  TreasureSkillLayer: {},
  "TreasureSkillLayer:new": {},
  TreasureSkillChangeDialog: { type: 0 },
  "TreasureSkillChangeDialog:duel": () => {
    const forms = getModel("FormationModel");
    const [team] = forms.getDataByType(FormationType.PVE)!;
    const others = { ...team!, grid: {}, skills: { 1: { id: 18 } } };
    forms.setSaveClientFormationData({ type: FormationType.DuelAttack, team: [team!, others] });
    return { type: FormationType.DuelAttack, formationIndex: 0 };
  },
  TreasureChangeDialog: { type: 0 },
} satisfies Samples;

const collectors = [
  ...["TreasureMainView", "TreasureInfoDialog", "TreasureInfoDialog:skill", "TreasureInfoDialog:sleeps"],
  ...[
    "TreasureInfoDialog:suit",
    "TreasureInfoDialog:look",
    "TreasureStarUpDialog",
    "TreasureStarUpDialog:skill",
    "TreasureMaxInfoLayer",
  ],
  ...["TreasureGetView", "TreasureGetView:skill", "TreasureActive2Dialog", "TreasureActive2Dialog:star"],
  ...["TreasureActiveDialog", "TreasureSuitInfoLayer", "TreasureSuitSkillDialog", "TreasureSuitSkillDialog:cast"],
  ...["TreasureOptLayer2", "TreasureBookPreDialog", "TreasureSkillLayer", "TreasureSkillChangeDialog"],
  "TreasureSkillInfoLayer",
  ...["TreasureSkillChangeDialog:duel", "TreasureChangeDialog"],
  ...["TreasureAttrDetail", "TreasureOptLayer", "TreasureOptLayer1", "TreasureOptLayer3", "TreasureOptLayer4"],
];
export const players: SamplePlayers = {
  ...Object.fromEntries(collectors.map((name) => [name, collector])),
  "TreasureOptLayer1:all": everything,
  "TreasureOptLayer3:all": everything,
  "TreasureOptLayer1:none": nobody,
  "TreasureOptLayer4:none": nobody,
  "TreasureOptLayer2:none": nobody,
  "TreasureSkillLayer:new": nobody,
};
