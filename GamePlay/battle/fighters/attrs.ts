import type { AttrValue } from "#content/rows";
import { AttrLength } from "../sim/enums";

/** Attributes by BattleAttr. */
export type Attrs = Float64Array;
/** Parts of a thousand added to attack, defence, hit points. */
export type PerMille = [atk: number, def: number, hp: number];

export const newAttrs = (): Attrs => new Float64Array(AttrLength);

export function addValues(attrs: Attrs, rows: readonly AttrValue[] | undefined, times = 1): Attrs {
  for (const [attribute, value] of rows ?? []) attrs[attribute]! += value * times;
  return attrs;
}

export function addAttrs(attrs: Attrs, more: ArrayLike<number> | undefined): Attrs {
  if (more) for (let i = 1; i < AttrLength; i++) attrs[i]! += more[i] || 0;
  return attrs;
}

/** The sum of what several systems add. */
export function getExtendAttr(...parts: (ArrayLike<number> | undefined)[]): Attrs {
  return parts.reduce<Attrs>(addAttrs, newAttrs());
}
