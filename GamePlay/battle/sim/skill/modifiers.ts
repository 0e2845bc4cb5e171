import type { BattleCaster } from "./types";

/** What a modifier belongs to. */
export enum ModifierKind {
  Hero = 1,
  Player,
  Attr,
  Totem,
  Buff,
}

type Values = Map<string, unknown>;
const rows = 0x1000000;
const at = (kind: ModifierKind, id = 0) => kind * rows + id;

/** Changes to the rows of an agent's skills, made by other skills and by buffs. */
export class SkillModifiers {
  /** Values that replace a row's, by kind and row id. */
  private ids: Map<number, Values> | undefined = undefined;
  /** Values that are combined with a row's, by kind and skill type. */
  private types: Map<number, Values> | undefined = undefined;
  /** Chance in percent that buffs add, by skill id. */
  private poss: Map<number, number> | undefined = undefined;

  setById(kind: ModifierKind, id: number, key: string, value: unknown): void {
    this.ids ??= new Map();
    set(this.ids, at(kind, id), key, value);
  }

  setByType(kind: ModifierKind, type: number, key: string, value: unknown): void {
    this.types ??= new Map();
    set(this.types, at(kind, type), key, value);
  }

  addChance(id: number, percent: number): void {
    this.poss ??= new Map();
    this.poss.set(id, (this.poss.get(id) ?? 0) + percent);
  }

  takeChance(id: number, percent: number): void {
    const before = this.poss?.get(id);
    if (before !== undefined) this.poss!.set(id, before - percent);
  }

  get<T>(kind: ModifierKind, type: number | undefined, id: number, key: string, row: T): T {
    if (!this.ids && !this.types && !this.poss) return row;
    const replaced = this.ids?.get(at(kind, id))?.get(key);
    if (replaced) return replaced as T;
    const combine = combiners[kind]?.[key];
    if (!combine) return row;
    return combine(this.types?.get(at(kind, type))?.get(key), row, this.poss?.get(id) ?? 0) as T;
  }
}

function set(to: Map<number, Values>, id: number, key: string, value: unknown): void {
  let values = to.get(id);
  if (!values) to.set(id, (values = new Map()));
  values.set(key, value);
}

/** From the value by skill type, the row's value and the chance that buffs add. */
type Combine = (byType: any, row: any, chance: number) => unknown;

const sum: Combine = (s, row) => (s ? (row ?? 0) + s : row);
const sumOfLists: Combine = (s, row) => (s && row ? row.map((v: number, i: number) => v + s[i]) : row);

const combiners: { [kind: number]: { [key: string]: Combine | undefined } | undefined } = {
  [ModifierKind.Hero]: {
    poss: (s, row, chance) => (s ? (0.01 * s[0]) | 0 : 0) + row + chance,
    cdL: (s, row) => (s ? s[0] : 0) + row,
    nh1: sumOfLists,
    sh1: sumOfLists,
    p1: (s, row) => s ?? row,
    pc: sum,
    nL: sum,
  },
  [ModifierKind.Totem]: { time: sumOfLists, mTime: sumOfLists },
};

/** The value `key` of a row as it holds for this agent. */
export function getSkillsEx<T>(
  agent: BattleCaster | undefined,
  kind: ModifierKind,
  type: number | undefined,
  id: number,
  key: string,
  row: T,
): T {
  const changes = agent && (agent as { skillsEx?: SkillModifiers }).skillsEx;
  return changes ? changes.get(kind, type, id, key, row) : row;
}
