import { tab } from "#content/tab";
import { format, I18N, Lang } from "#main/text";
import { type Best, type Deed, deeds, type Unit } from "./rows";

/** From which share of their side's work on it is so much. */
const shares = [
  [0.995, "{0}全包了", "{0}全扛了"],
  [0.6, "大半是{0}干的", "大半是{0}扛的"],
  [0.42, "{0}一个人干了一半", "{0}一个人扛了一半"],
  [0.28, "{0}干了三分之一", "{0}扛了三分之一"],
] as const;
/** How much of the best the second one did, when nobody can tell who is better. */
const CLOSE = 0.95;

const nameOf = ({ kind, stat }: Unit): string =>
  Lang((kind === "skill" ? tab.skillPlayer[stat.id]?.name : tab.heroBase[stat.id]?.name) ?? "");

/** How much of it was whose, in one sentence. */
export function verdict(deed: Deed, { unit, most, side }: Best): string {
  const did = side.map(({ stat }) => deeds[deed](stat));
  const share = most / did.reduce((a, b) => a + b, 0);
  const line = shares.find(([from]) => share >= from);
  if (!line) return I18N("人人都出了力");
  if (did[1]! >= CLOSE * most) return format(I18N("{0}和{1}不相上下"), nameOf(unit), nameOf(side[1]!));
  const [, did1, took] = line;
  return format(I18N(deed === "hurt" ? took : did1), nameOf(unit));
}
