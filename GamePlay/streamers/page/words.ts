// What the pages of streamers say about tags, breakthroughs and gains.
import { tab } from "#content/tab";
import type { Ui } from "#engine/prefab";
import { HintSide, ShowHintView } from "#main/BaseView";
import { format, I18N, Lang } from "#main/text";
import { written } from "#uikit/numbers";
import type { Several } from "#uikit/pieces/Several";
import { getVtuberInfo } from "../../battle/fighters/collections";
import { type Grown, stepRow } from "../rules/growth";
import type { brings, gains, growth, step, tags } from "./parts";

type CellOf<S> = S extends { h?: Several<infer C> } ? C : never;
type Bonus = readonly [attack: number, hp: number];
/** What one of them adds to attack and health, per mille. */
export function bonusOf(id: number, { level, lastBreakPoint }: Pick<Grown, "level" | "lastBreakPoint">): Bonus {
  const [attack, , hp] = getVtuberInfo({ [id]: { level, lastBreakPoint } }, false).addPro;
  return [attack, hp];
}
const share = (perMille: number): string => `${written(perMille / 10)}%`;
const percent = (perMille: number): string => `+${share(perMille)}`;
const icons = ["tex/ui/icon/fight", "tex/ui/icon/heart"] as const;
const names = ["攻击", "生命"] as const;
/** Now, and after the next step; without a step there is one number. */
export function showGains(rows: Several<CellOf<ReturnType<typeof gains>>>, now: Bonus, next?: Bonus): void {
  rows.show(icons, (cell, icon, i) => {
    cell.icon.pic = icon;
    const [before, after] = [share(now[i]!), next && share(next[i]!)];
    const grows = !!after && after !== before;
    cell.now.text = before;
    cell.to.visible = cell.next.visible = grows;
    cell.next.text = grows ? after : "";
  });
}

/** At a feast they are named. */
export function showGrowth(rows: Several<CellOf<ReturnType<typeof growth>>>, before: Bonus, now: Bonus): void {
  rows.show(icons, (cell, icon, i) => {
    cell.icon.pic = icon;
    cell.what.text = I18N(names[i]!);
    cell.now.text = percent(before[i]!);
    cell.next.text = percent(now[i]!);
  });
}
export function showWhatComes(row: Several<CellOf<ReturnType<typeof brings>>>, bonus: Bonus): void {
  row.show(icons, (cell, icon, i) => {
    cell.icon.pic = icon;
    cell.what.text = I18N(names[i]!);
    cell.next.text = percent(bonus[i]!);
  });
}

const plates = ["purple", "blue", "red"] as const;
/** The color of a topic. */
export const plateOf = (topic: number) => `tex/ui/pill/${plates[tab.vtuberTags[topic]!.qu - 1]!}` as const;
/** A tap says what a topic is good for. */
export function showTopics(
  row: Several<CellOf<ReturnType<typeof tags>>>,
  topics: readonly number[],
  side = HintSide.Above,
): void {
  row.show(topics, ({ plate, tag }, topic) => {
    const { name, exp } = tab.vtuberTags[topic]!;
    const desc = format(Lang("VTUBER_UI_27"), written(exp / 10));
    tag.text = Lang(name);
    plate.pic = plateOf(topic);
    plate.onTap(() => ShowHintView("globalPrefab", "Wd5_7_small", plate.node, side, { desc, languageType: 2 }));
  });
}
/** What a streamer is about. */
export const showTags = (row: Several<CellOf<ReturnType<typeof tags>>>, id: number): void =>
  showTopics(row, tab.vtuber[id]!.tag);

/** `last`: the one that was done last. `waits`: its level is reached, and only the breakthrough is missing. */
export function showStep(
  cell: Ui<ReturnType<typeof step>>,
  id: number,
  last: number,
  isNext = false,
  waits = false,
): void {
  const { name, level, des } = stepRow(id);
  const isDone = id <= last;
  cell.key.pic = `tex/streamers/key/${isDone ? "done" : isNext ? "next" : "later"}`;
  cell.level.text = level;
  cell.tick.visible = isDone;
  cell.waits.visible = waits;
  cell.name.text = Lang(name);
  cell.des.text = Lang(des);
}
