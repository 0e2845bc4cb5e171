// What a treasure does, part by part: as it is, as it could be, and what its last star has changed.
import { tab } from "#content/tab";
import type { Treasure as Row } from "#content/tables/treasures/treasure";
import { getModel } from "#main/ModelManager";
import { format, I18N, Lang } from "#main/text";
import { written } from "#uikit/numbers";
import { attributeGain } from "../heroes/attributeText";
import { bothWaits, castKind } from "../heroes/skills/castKinds";
import { SkillUtils } from "../heroes/skills/SkillUtils";
import { suitSkillIcon, suitSkillName, suitSkillText } from "./rules/suitWords";
import { type BaseKey, baseColumns, baseValue } from "./rules/treasureRules";
import { skillKinds } from "./showSuit";
import { attributeOf, getTreaStarUpDes, getTreaTalentDes, type Line } from "./talentText";

export interface Section {
  title: string;
  note?: string;
  icon?: string;
  dark?: boolean;
  lines: Line[];
  tap?: () => void;
  /** Tells more about such lines. */
  explain?: () => void;
}
const CASTS = 1;

/** "全体攻击", and its value: attack and hit points of everybody are in per mille, too. */
export function baseName(key: BaseKey): string {
  if (typeof key === "number") return attributeOf(0, key);
  return I18N(key === "aBase" ? "全体攻击" : "全体生命");
}
export const baseGain = (key: BaseKey, value: number): string =>
  typeof key === "number" ? attributeGain(key, value) : `+${written(value / 10)}%`;

/** What it adds by itself at a star, and what the next one adds to that. */
function baseLines(row: Row, star: number, next?: number): Line[] {
  return baseColumns(row).flatMap((column): Line[] => {
    const [key, value] = baseValue(row, column, star);
    const more = next ? baseValue(row, column, next)[1] - value : 0;
    if (!value && !more) return [];
    return [{ text: baseName(key), value: baseGain(key, value), gain: more > 0 ? baseGain(key, more) : undefined }];
  });
}
function skillSection(row: Row, star: number): Section[] {
  const skill = tab.skillPlayer[row.skill?.[star - 1] ?? 0];
  if (!skill) return [];
  const id = row.skill![star - 1]!;
  return [
    {
      title: Lang(skill.name),
      note: [castKind(id)?.word, bothWaits(skill)].filter(Boolean).join(" · "),
      icon: `tex/ui/iconSkill/${id}`,
      lines: [{ text: SkillUtils.getSkillPlayerDesc(id, { skillLevel: star }) }],
    },
  ];
}
const extras = (row: Row, star: number): Section[] =>
  row.skillDes
    ? [
        {
          title: I18N("额外效果"),
          lines: row.skillDes.map(([from, text]) => {
            const locked = star - 1 < from;
            return { text: I18N(text), value: locked ? format(I18N("{0}星解锁"), from + 1) : undefined, locked };
          }),
        },
      ]
    : [];
const section = (title: string, lines: Line[], note?: string): Section[] =>
  lines.length ? [{ title, note, lines }] : [];

/** The skill of its suit; `open` tells all about it. */
function suitSection({ suit }: Row, open: (suit: number) => void): Section[] {
  if (!suit) return [];
  const model = getModel("TreasureModel");
  const { name, skillType } = tab.treasureSuit[suit]!;
  const star = model.getSuitStarLv(suit) ?? 0;
  return [
    {
      title: suitSkillName(suit),
      note: `${I18N(skillKinds[skillType][0])} · ${format(I18N("套装：{0}"), Lang(name))}`,
      icon: suitSkillIcon(suit),
      dark: !star,
      lines: [{ text: suitSkillText(suit, star) }],
      tap: () => open(suit),
    },
  ];
}

export interface Shown {
  id: number;
  /** 1 stars, 2 refining: what the next step adds shows for it. */
  tab?: 1 | 2;
  /** As it would be at the end of all steps. */
  most?: boolean;
  openSuit?: (suit: number) => void;
  explain?: () => void;
}
/** All that a treasure does. Of one that nobody has yet it says what it will be. */
export function describe({ id, tab: step, most = false, openSuit = () => {}, explain }: Shown): Section[] {
  const model = getModel("TreasureModel");
  const row = tab.treasure[id]!;
  const owned = !!model.getTreasureInfo(id);
  const dreams = most || (!owned && !model.checkCanCompose(id));
  const star = dreams ? model.maxStar : model.grownOf(id).star;
  const full = model.checkStarMax(id);
  const noDifference = !owned || (step === 1 ? full : model.checkLvMax(id));
  const note = dreams ? I18N(model.checkCanShowLv(id) ? "满星满级时" : "满星时") : undefined;
  const talent = getTreaTalentDes(id, undefined, step, noDifference, dreams);
  const next = owned && !dreams && step === 1 && !full ? star + 1 : undefined;
  return [
    ...(row.type === CASTS
      ? skillSection(row, star)
      : section(I18N("核心效果"), baseLines(row, star, next), note).map((core) => ({ ...core, explain }))),
    ...section(I18N("天赋"), talent, note),
    ...(row.type === CASTS ? extras(row, star) : []),
    ...(most ? [] : suitSection(row, openSuit)),
  ];
}

/** What the star that was just reached has brought. */
export function describeStar(id: number): Section[] {
  const row = tab.treasure[id]!;
  const { star } = getModel("TreasureModel").grownOf(id);
  const lines = baseColumns(row).flatMap((column): Line[] => {
    const [key, before] = baseValue(row, column, star - 1);
    const [, now] = baseValue(row, column, star);
    return now ? [{ text: baseName(key), value: baseGain(key, before), gain: `→ ${baseGain(key, now)}` }] : [];
  });
  const fresh = (row.skillDes ?? []).filter(([from]) => from === star - 1).map(([, text]) => ({ text: I18N(text) }));
  return [
    ...(row.type === CASTS
      ? [...skillSection(row, star), ...section(I18N("新的效果"), fresh)]
      : section(I18N("核心效果"), lines)),
    ...section(I18N("天赋"), getTreaStarUpDes(id)),
  ];
}
