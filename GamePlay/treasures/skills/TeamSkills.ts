// The skills of one team, wherever it is kept: with the server, with the board that edits two teams, or with a trial.
import { tab } from "#content/tab";
import { getModel } from "#main/ModelManager";
import { format, I18N, Lang, LangWithParam } from "#main/text";
import { ask } from "#net/ask";
import type { Team } from "#proto/gen/messages";
import { FormationType } from "#shared/FormationType";
import { SystemUtils } from "#shared/SystemUtils";
import { dialogWd1_1 } from "#uikit/openPopups";
import { trialSkillLevel } from "../../draws/event/trials/trialRules";
import type { UsableSkill } from "../models/TreasureSuits";
import { castLevel, suitOfSkill } from "../rules/treasureRules";
import { type Edit, SLOTS, type Slots, slotOf } from "./slotEdits";

export interface SkillsOf {
  type?: FormationType;
  formationIndex?: number;
  /** Of a trial. */
  extendParam?: { openId?: number; themeId?: number; ysgId?: number };
}
/** A skill that can be chosen. */
export interface Choice extends UsableSkill {
  /** Without a suit there is none. */
  level?: number;
  /** The slot that holds it here. */
  equip?: number;
  /** The number of the other team that has it. */
  otherEquip?: number;
}
const together = new Set([FormationType.DuelAttack, FormationType.DuelDefense, FormationType.WarRoll]);
const LAST = 99;
const emptyTeam: Team = { grid: {}, gunId: 0, skills: {} };

const inOrder = (a: Choice, b: Choice): number => {
  const [one, other] = [a.suitCfg, b.suitCfg];
  const bySuit = one && other ? other.color - one.color || other.order - one.order : 0;
  return (a.equip ?? LAST) - (b.equip ?? LAST) || bySuit;
};

export class TeamSkills {
  private readonly type: FormationType;
  private readonly index: number;
  private readonly trial: { openId: number; themeId: number; ysgId: number } | undefined;

  constructor({ type = FormationType.PVE, formationIndex = 0, extendParam }: SkillsOf = {}) {
    this.type = type;
    this.index = formationIndex;
    const { openId = 0, themeId = 0, ysgId } = extendParam ?? {};
    this.trial = ysgId ? { openId, themeId, ysgId } : undefined;
  }

  private get teams(): readonly Team[] {
    const forms = getModel("FormationModel");
    if (this.trial) {
      const { openId, themeId, ysgId } = this.trial;
      return getModel("LimitTimeDrawModel").getFormationData(openId, themeId, ysgId, true)!;
    }
    if (!together.has(this.type)) return forms.getDataByType(this.type, true) ?? [];
    // The second team may begin with its skills.
    const [first = emptyTeam, second = emptyTeam] = forms.getDataByType(this.type, false, 1) ?? [];
    return [first, second];
  }
  get skills(): Slots {
    return this.teams[this.index]?.skills ?? {};
  }
  private get otherIndex(): number | undefined {
    return this.teams.length > 1 ? 1 - this.index : undefined;
  }
  private get others(): Slots {
    return this.teams[this.otherIndex ?? -1]?.skills ?? {};
  }

  // ---- slots
  /** Skills that stay where they are; a trial opens as many slots as it names. */
  private get fixed(): readonly number[] | undefined {
    return this.trial && (tab.ysg[this.trial.ysgId]?.ssjn ?? [0, 0, 0, 0]);
  }
  isFixed(id: number): boolean {
    return !!id && !!this.fixed?.includes(id);
  }
  isOpen(slot: number): boolean {
    return this.fixed ? slot <= this.fixed.length : SystemUtils.isOpen(`skill${slot}`);
  }
  /** What a closed one shows, and what a tap on it answers. */
  lockOf(slot: number): readonly [word?: string, why?: string] {
    const [, , row, word, why] = SystemUtils.checkSystemOpen(`skill${slot}`);
    const album = row?.tS;
    return this.fixed ? [] : [album ? format(I18N("图鉴要{0}级"), album) : word, why];
  }
  levelOf(id: number): number {
    const suit = suitOfSkill(id);
    if (!suit) return 0;
    return this.trial
      ? trialSkillLevel(this.trial.ysgId, id)
      : castLevel(id, getModel("TreasureModel").getTreasureData());
  }
  /** The row of skillPlayer that is cast. */
  castOf(id: number): number {
    const level = Math.max(this.levelOf(id), 1);
    return tab.treasureSkill[id]?.skill[level - 1]?.[1] ?? 0;
  }

  /** All that can be chosen: those in slots first. */
  choices(): Choice[] {
    const { skills, others, otherIndex } = this;
    const usable = this.trial ? this.lent(this.trial.ysgId) : getModel("TreasureModel").getTreasureSuitIdByMainSkill();
    return usable
      .map((one): Choice => {
        const id = one.treasureSkillId;
        const there = slotOf(others, id) && otherIndex !== undefined ? otherIndex + 1 : undefined;
        return {
          ...one,
          id: this.castOf(id),
          level: this.levelOf(id) || undefined,
          equip: slotOf(skills, id),
          otherEquip: there,
        };
      })
      .sort(inOrder);
  }
  private lent(stage: number): UsableSkill[] {
    return tab.ysg[stage]!.skill.map((id) => ({
      suitCfg: tab.treasureSuit[suitOfSkill(id)!],
      id,
      treasureSkillId: id,
    }));
  }

  // ---- changes
  get otherSkills(): Slots {
    return this.others;
  }
  /** `name`: of the skill that would leave the other team; the player is asked before it does. */
  keep({ skills, others }: Edit, name: string, done: () => void): void {
    if (this.trial) return this.keepTrial(skills, done);
    if (!together.has(this.type)) return this.save(skills, done);
    const store = () => {
      const teams = this.teams.map((team, i) => ({
        ...team,
        skills: (i === this.index ? skills : (others ?? team.skills)) as Team["skills"],
      }));
      getModel("FormationModel").setSaveClientFormationData({ type: this.type, team: teams });
      done();
    };
    if (!others) return store();
    dialogWd1_1({
      descType: 2,
      lab1: Lang("CURRENCY_TEXT_5"),
      lab2: Lang("CURRENCY_TEXT_4"),
      callback1: store,
      desc: { desc1: LangWithParam("ROLL_ARENA_PLACE_24", [name, this.otherIndex! + 1]), desc2: "" },
    });
  }
  /** Whoever never saved this kind of team saves the main line's with it. */
  private save(skills: Slots, done: () => void): void {
    const team = { ...(this.teams[0] ?? emptyTeam), skills: skills as Team["skills"] };
    ask("FormationServer", "Save", { form: { type: this.type, team: [team] } }, done);
  }
  private keepTrial(skills: Slots, done: () => void): void {
    const { openId, themeId, ysgId: stageId } = this.trial!;
    const stays = this.fixed!.every((id, i) => !id || skills[i + 1]?.id === id);
    if (!stays || SLOTS.some((slot) => skills[slot] && !this.isOpen(slot))) return;
    const team = { ...(this.teams[0] ?? emptyTeam), skills: skills as Team["skills"] };
    ask("TimeLimitDrawServer", "SaveFormation", { openId, themeId, stageId, formation: { team: [team] } }, done);
  }
}
