// The adventure, so far as its teams and battles go: one encounter after the other, and wounds stay until it begins anew.
import { tab } from "#content/tab";
import type { Init, RogueCandidate, RogueStage } from "#proto/gen/messages";
import { RET } from "#proto/RET";
import { BattleMode } from "../../GamePlay/battle/sim/enums";
import { BENCH, RogueStageTypeS } from "../../GamePlay/exploration/runRules";
import { FormationType } from "../../GamePlay/formations/FormationType";
import { nearPower } from "../company/company";
import { type Call, type Feature, type Keeps, Refusal, type Whole } from "../Feature";
import type { Player } from "../player";
import { beginBattle, endBattle } from "./battles";
import { fighterOf } from "./battles/fighter";
import { saveForm } from "./formations";
import { GOLD, grant } from "./items";

const { Rogue } = FormationType;
const REWARD = 2000;
/** Of the player's power: the first rival's, and by how much each further one is stronger. */
const [EASY, HARDER] = [0.5, 0.05];
/** Every so many encounters the landlord himself waits. */
const BOSS = 5;

/** Until stages can be chosen there is one. */
function offered(progress: number): { [slot: number]: Whole<RogueStage> } {
  const id = progress + 1;
  const rType = id % BOSS ? RogueStageTypeS.NormalBattle : RogueStageTypeS.BossBattle;
  const tbId = Math.min(id, Object.keys(tab.rogueMonster).length);
  return { 1: { id, rType, tbId, levelId: 0, ext: { awarded: false, monsterPower: 0, ids: [] } } };
}

export const data = (): Keeps<"rogue"> => ({
  rogue: {
    seasonId: 1,
    entered: 1,
    chapterId: 1,
    storyId: 1,
    progress: 0,
    maxProgress: 0,
    resetStageTimes: 0,
    prepare: false,
    stages: offered(0),
    takenProgress: {},
    ownEntries: {},
    trade: { randEntries: [] },
    talent: { active: {} },
    event: { TradeDiscount: 0 },
    treasureInfo: { selectTime: 0, ownSelectTimes: 0, randTreasures: [] },
    ownTreasures: {},
    business: { passTime: 0, passed: false },
    battleInfo: { candidate: {}, heroes: {}, normalRewardCount: 0, eliteRewardCount: 0, bossRewardCount: 0 },
    blessEntryInfo: {
      ...{ initialSelectTimes: 0, selectTimes: 0, ownSelectTimes: 0, resetTimes: 0 },
      ...{ randInitialEntries: [], randEntries: [] },
    },
  },
});

const seatedIn = ({ forms }: Player): number[] => {
  const form = forms.forms.find(({ type }) => type === Rogue) ?? forms.forms[0]!;
  return Object.values(form.team[0]?.grid ?? {}).map(({ heroId }) => heroId);
};
/** The slots that are named get somebody else, or nobody; each hero is owned and sits in one place. */
function bench({ player }: Call, named: readonly Init<RogueCandidate>[]): void {
  const { candidate } = player.rogue.battleInfo;
  for (const { pos = 0, heroId = 0 } of named) {
    if (!BENCH.includes(pos as 1) || (heroId && !player.heroes.hero[heroId])) throw new Refusal(RET.Refused);
    candidate[pos] = heroId;
  }
  const everybody = [...seatedIn(player), ...Object.values(candidate).filter(Boolean)];
  if (new Set(everybody).size < everybody.length) throw new Refusal(RET.Refused);
}

/** Whoever has fallen stays behind, the others come as they are. */
function stillStanding({ player, now }: Call) {
  const fighter = fighterOf(player, now, Rogue);
  const { heroes } = player.rogue.battleInfo;
  const standing = Object.entries(fighter.hero ?? {}).flatMap(([seat, hero]) => {
    const hp = heroes[hero!.id!] ?? 100;
    return hp > 0 ? [[seat, { ...hero, hp }] as const] : [];
  });
  if (!standing.length) throw new Refusal(RET.Refused);
  return { ...fighter, hero: Object.fromEntries(standing) };
}

export default {
  whole: ["rogue"],

  /** Also when the team was changed elsewhere, nobody is in two places. */
  changed({ player }) {
    const { candidate } = player.rogue.battleInfo;
    const seated = player.forms.forms.some(({ type }) => type === Rogue) ? seatedIn(player) : [];
    for (const slot of BENCH) if (seated.includes(candidate[slot] ?? 0)) candidate[slot] = 0;
  },

  services: {
    Rogue: {
      Save(call, { form, candidates = [] }) {
        if (form?.type !== Rogue) throw new Refusal(RET.Refused);
        saveForm(call, form);
        bench(call, candidates);
      },
      SavePrepare({ player }) {
        if (!seatedIn(player).length) throw new Refusal(RET.Refused);
        player.rogue.prepare = true;
      },
      /** All begins anew, and everybody is well again. */
      ResetStage({ player }) {
        Object.assign(player.rogue, { ...data().rogue, maxProgress: player.rogue.maxProgress });
        return { rogue: player.rogue };
      },

      BeginBattle(call, { id }) {
        const { rogue, user } = call.player;
        const stage = Object.values(rogue.stages).find((offer) => offer.id === id);
        if (!stage) throw new Refusal(RET.RogueStageNotExist);
        const [rival] = nearPower(user.power * (EASY + HARDER * rogue.progress), 1);
        const fighters = [stillStanding(call), fighterOf(rival!, call.now)];
        return { info: beginBattle(call, BattleMode.Rogue, { stageId: stage.tbId, fighters }) };
      },
      /** A lost battle has not happened: whoever fell in it may try again. */
      EndBattle(call, report) {
        const { result } = endBattle(call, BattleMode.Rogue, report);
        if (!result.win) return;
        const { rogue } = call.player;
        for (const { id = 0, hp = 0 } of result.stat?.[0]?.hero ?? []) rogue.battleInfo.heroes[id] = hp;
        rogue.battleInfo.normalRewardCount++;
        rogue.progress++;
        rogue.maxProgress = Math.max(rogue.maxProgress, rogue.progress);
        rogue.stages = offered(rogue.progress);
        grant(call, [[GOLD, REWARD]]);
      },
    },
  },
} satisfies Feature;
