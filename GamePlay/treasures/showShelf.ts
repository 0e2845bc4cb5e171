// How shelves are filled: with a group of treasures, or with a suit and its skill.
import { tab } from "#content/tab";
import type { Ui } from "#engine/prefab";
import { tween } from "#engine/tween";
import { getModel } from "#main/ModelManager";
import { format, I18N, Lang } from "#main/text";
import { HeroesUtils } from "#shared/HeroesUtils";
import { openItem } from "#uikit/icons/openItem";
import type { TreasureHeader, TreasureItem, TreasureRow } from "./models/TreasureLists";
import type { shelfRow, suitMembers } from "./parts";
import type { CellLook, TreasureCell } from "./pieces/TreasureCell";
import type { Mood } from "./pieces/Wonder";

export type ShelfUi = Ui<ReturnType<typeof shelfRow>>;
const ROW = 4;
/** So many of a suit stand side by side in a dialog; more of them are smaller. */
const STAND = 4;
/** Where nothing else says so. */
const PLAIN = 5;
/** Walls of shelves by quality, darker than their titles. */
export const walls: { [quality: number]: number } = { 4: 0x71479a, 5: 0x9a6a30, 6: 0x97382f, 7: 0x4f3a86 };

export interface Shelf {
  title?: TreasureHeader;
  items: TreasureItem[];
  quality: number;
}
/** Each board takes four; the first of a group bears its name. */
export function shelvesOf(rows: readonly TreasureRow[]): Shelf[] {
  const shelves: Shelf[] = [];
  let title: TreasureHeader | undefined;
  let quality = PLAIN;
  for (const row of rows) {
    if (row.tag !== "item") {
      title = row;
      quality = row.tag === "qu" ? Number(row.arg1) : PLAIN;
      continue;
    }
    const last = shelves.at(-1);
    if (title || !last || last.items.length === ROW) shelves.push({ title, items: [row], quality });
    else last.items.push(row);
    title = undefined;
  }
  return shelves;
}

/** Places that would be empty go to those of the same quality who still sleep. */
export function fillShelves(shelves: readonly Shelf[], asleep: readonly TreasureItem[]): void {
  const left = [...asleep];
  for (const { items, quality } of shelves)
    while (items.length < ROW) {
      const at = left.findIndex(({ cfg }) => cfg.qu === quality);
      if (at < 0) break;
      items.push(...left.splice(at, 1));
    }
}

const groups: { [tag in TreasureHeader["tag"]]: (key: string) => string } = {
  canCompose: () => I18N("可合成"),
  canStar: () => I18N("可升星"),
  hasExp: () => I18N("可领取"),
  qu: (key) => HeroesUtils.qualityName(Number(key)),
  attr: (key) => Lang(`TREASURE_2_${key}`),
  type: (key) => I18N(key === "1" ? "主动" : "被动"),
  level: (key) => format(I18N("精炼{0}级"), key),
};

export function setTitle(ui: ShelfUi, quality: number, name: string, count: string): void {
  const style = `shelf${quality as 4}` as const;
  ui.plate.pic = `tex/treasure/plate${quality as 4}`;
  ui.shelfName.text = name;
  ui.count.text = count;
  ui.shelfName.style = ui.count.style = style;
}

/** Who is missing sleeps; a tap tells about each. */
export function showSuitMembers(
  { niche, members }: Ui<ReturnType<typeof suitMembers>>,
  ids: readonly number[],
  mood: Mood = "awake",
): void {
  const model = getModel("TreasureModel");
  niche.tint = walls[tab.treasure[ids[0]!]!.qu] ?? walls[PLAIN]!;
  members.show(
    ids,
    ({ one }, id) => {
      one.show({ id, mood: model.getTreasureInfo(id) ? mood : "sleep" });
    },
    { one: (id) => openItem({ itemId: id }) },
  );
  members.node.scale = Math.min(STAND / ids.length, 1);
}

export function showBoards(
  ui: ShelfUi,
  boards: readonly (readonly CellLook[])[],
  quality: number,
  lit: boolean,
  tap: (id: number, cell: TreasureCell) => void,
): void {
  ui.boards.show(boards, (board, members) => {
    board.niche.tint = walls[quality]!;
    board.niche.visible = !lit;
    board.lit.visible = lit;
    board.raccoon.visible = members.length <= ROW / 2;
    board.members.show(members, ({ member }, look) => {
      member.show(look);
      member.onTap(() => tap(look.id, member));
    });
  });
}

/** A board of the collection; `look` says what is special about a treasure there. */
export function showShelf(
  ui: ShelfUi,
  { title, items, quality }: Shelf,
  look: (item: TreasureItem) => CellLook,
  tap: (item: TreasureItem, cell: TreasureCell) => void,
): void {
  ui.plate.visible = !!title;
  if (title) {
    const { tag, arg1 = "", total } = title;
    const count = title.hasNum ?? title.length;
    const plain = tag === "canCompose" || tag === "canStar" || tag === "hasExp";
    setTitle(ui, quality, groups[tag](arg1), plain ? "" : `${count}/${total}`);
  }
  const byId = new Map(items.map((item) => [item.id, item]));
  showBoards(ui, [items.map(look)], quality, false, (id, cell) => tap(byId.get(id)!, cell));
  ui.words.visible = false;
}

/** The last piece clicks in: it drops, the burst says so, and everybody hops. */
export function celebrate(ui: ShelfUi, newcomer?: number): void {
  const cells = ui.boards.cells.flatMap(({ members }) => members.cells.map(({ member }) => member));
  const last = cells.find(({ treasure }) => treasure === newcomer) ?? cells.at(-1)!;
  last.ui.wonder.drop(() => {
    ui.bang.visible = true;
    ui.bang.node.scale = 0;
    tween(ui.bang.node).to(0.12, { scale: 1.2 }).to(0.1, { scale: 1 }).start();
    for (const [i, cell] of cells.entries()) if (cell !== last) cell.ui.wonder.hop(0.15 * (i + 1));
  });
}
