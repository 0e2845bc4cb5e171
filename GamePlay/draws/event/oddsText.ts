/*
 * Builds the rules text of a theme from the same ssrConfig row that holds its odds, so the
 * percentages shown follow the table.
 */
import { tab } from "#content/tab";
import { format, Lang } from "#main/text";
import { itemName } from "#uikit/itemName";
import { piecesOf } from "../fair/fairRules";
import { starOf } from "./eventRules";

/** The rules of a star's days, and in them what a draw can bring. */
export function oddsText(themeId: number): string {
  const { showP, showT, score } = tab.ssrConfig[themeId]!;
  const star = starOf(themeId);
  const [pieces, some] = piecesOf(star);
  const line = (name: string, percent: number) => format(Lang("LIMIT_RECRUIT_ODDS"), name, percent);
  const lines = showP.flatMap(([, whole, parts], i) => {
    const things = showT[i]!;
    // A group's chance is shared evenly and rounded to two decimals: 5% among three things shows
    // as 1.67.
    const each = Math.round((100 * whole) / things.length) / 100;
    // Pieces get one line for the whole group, and none at 0%.
    return [
      ...things.map((id) => line(itemName(id), each)),
      ...(parts ? [line(`${itemName(pieces)} ×${some}`, parts)] : []),
    ];
  });
  return `${format(Lang("LIMIT_RECRUIT_RULE"), itemName(star), score)}\n\n${lines.join("\n")}`;
}
