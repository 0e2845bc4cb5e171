// Writes down who did what to whom, as marked-up text, while a battle's debugLog is set.
import type { SkillBuff } from "#content/tables/skills/skillBuff";
import { BattleAgent } from "./BattleAgent";
import type { Attacker } from "./BattleLogic_Main";
import { BattleDamageEffType } from "./enums";
import { type BattleCaster, BattleHit } from "./skill/types";

type Row = { id?: number; name?: string } | undefined;

/** What a line tells of besides the kinds of damage. */
export const LOG_DRAIN = 50;
export const LOG_THORNS = 51;
export const LOG_HEAL = 52;
export const LOG_SHIELD = 53;

const kinds: { [kind: number]: ((row: Row) => string) | undefined } = {
  [BattleDamageEffType.MeleeAttack]: () => "普攻 ",
  [BattleDamageEffType.BulletDamage]: () => "普攻 ",
  [BattleDamageEffType.SkillDamage]: (row) => `技能 ${row?.id} `,
  [BattleDamageEffType.TotemDamage]: (row) => `图腾 ${row?.id} `,
  [BattleDamageEffType.DotDamage]: (row) => `Dot ${row?.name ?? ""} `,
  [BattleDamageEffType.ShareDamage]: () => "分担伤害 ",
  [LOG_DRAIN]: () => "吸血 ",
  [LOG_THORNS]: () => "反伤 ",
  [LOG_HEAL]: (row) => `${row?.name ?? row?.id ?? "治疗"} `,
  [LOG_SHIELD]: (row) => `破盾伤害 ${row?.id ?? ""} `,
};

const span = (color: string, text: string | number) => `<span style="color:${color}">${text}</span>`;
const line = (...parts: string[]) => `${parts.join(`\n${" ".repeat(8)}`)}<br/>`;

function nameOf(who: Attacker | BattleCaster | undefined): string {
  const actor = who instanceof BattleHit ? who.caster : who;
  if (!actor) return "";
  const id = actor instanceof BattleAgent ? actor.id : "";
  const row: Row = actor instanceof BattleAgent ? actor.D : actor.skillInfo?.D;
  return span(actor.camp === 1 ? "#32CD32" : "#4D4DFF", `[${id} ${row?.name ?? ""}]`);
}

/** `absorbed` is what shields kept from the hit points. */
export function hitLine(
  source: Attacker | BattleCaster | undefined,
  target: BattleAgent,
  amount: number,
  kind: number,
  row: object | undefined,
  absorbed: number,
): string {
  const effect =
    kind === LOG_HEAL || kind === LOG_DRAIN
      ? span("green", `${amount}治疗`)
      : span("#ff0000", `血量降低${amount}${absorbed ? `,护盾抵挡${absorbed}` : ""}`);
  const by = span("#ffffff", kinds[kind]?.(row) ?? "");
  return line(nameOf(source), "对", nameOf(target), "通过", by, "造成了", effect);
}

export function buffLine(caster: BattleCaster | undefined, target: BattleAgent, { id }: SkillBuff): string {
  return line(nameOf(caster), "对", nameOf(target), "添加buff", span("green", id));
}
