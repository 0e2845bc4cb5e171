/*
 * Turns the treasure table and the player's records into flat lists of rows for the collection,
 * the album and the star screen. Rows are filtered, then sorted or grouped, and a header is put
 * before each group. Lists with headers end in `listOf`, which also gives the item count and the
 * ids in the order shown. The lists are built anew at each call, so a caller that keeps one must
 * ask again after the records change.
 */
import { tab } from "#content/tab";
import type { Treasure as Row } from "#content/tables/treasures/treasure";
import type { Treasure } from "#proto/gen/messages";
import { levelOf } from "../rules/treasureRules";
import { TreasureSuits } from "./TreasureSuits";

/** How the collection is grouped. */
export enum Treasure_SortType {
  /**
   * The others count on from here: attr is 2, type 3, level 4.
   */
  quality = 1,
  attr,
  type,
  level,
}
const { quality, attr, type, level } = Treasure_SortType;

export interface TreasureHeader {
  tag: "canCompose" | "canStar" | "hasExp" | "qu" | "attr" | "type" | "level";
  id: string;
  /** The group's key. */
  arg1?: string;
  /** Treasures in the group; of the album, those that are owned. */
  length?: number;
  /**
   * Album groups set this to the number owned; for `hasExp` it equals `total`.
   */
  hasNum?: number;
  total?: number;
}
export interface TreasureItem {
  tag: "item";
  id: number;
  cfg: Row;
  /**
   * null when it is not owned; rows that can be made whole leave it out.
   */
  info?: Treasure | null;
  /** Of one that can be made whole: fragments, and how many it takes. */
  frag?: number;
  need?: number;
}
export type TreasureRow = TreasureHeader | TreasureItem;
export type TreasureList = [rows: TreasureRow[], itemCount: number, ids: number[]];

const inOrder = (a: Row, b: Row): number => a.order - b.order || a.id - b.id;
const listOf = (rows: TreasureRow[]): TreasureList => {
  // An empty array vanishes in flatMap, so headers leave no gap, and a place among the ids is not
  // a place among the rows.
  const ids = rows.flatMap((row) => (row.tag === "item" ? row.id : []));
  return [rows, ids.length, ids];
};
/** Groups by a number, the highest first or last. */
function grouped(rows: readonly Row[], key: (row: Row) => number, downwards: boolean): [key: number, rows: Row[]][] {
  const groups = new Map<number, Row[]>();
  // Sorting before grouping keeps each group in table order.
  for (const row of [...rows].sort(inOrder)) groups.set(key(row), [...(groups.get(key(row)) ?? []), row]);
  return [...groups].sort(([a], [b]) => (downwards ? b - a : a - b));
}

/** Treasures as their screens list them: groups with a header each. */
export class TreasureLists extends TreasureSuits {
  /**
   * Despite its name, a set `hide` is what lets a treasure be listed.
   */
  private get rows(): Row[] {
    return (Object.values(tab.treasure) as Row[]).filter(({ hide }) => hide);
  }
  /**
   * An arrow function, so that it keeps `this` when handed to map.
   */
  private ownedItem = (cfg: Row): TreasureItem => ({
    tag: "item",
    id: cfg.id,
    cfg,
    info: this.getTreasureInfo(cfg.id) ?? null,
  });
  private composable(): TreasureItem[] {
    return this.rows
      .filter(({ id }) => this.checkCanCompose(id))
      .sort(inOrder)
      .map((cfg) => ({ tag: "item", id: cfg.id, cfg, frag: this.fragmentsOf(cfg.id), need: cfg.cn3 }));
  }

  getTreasures(sortType: Treasure_SortType): TreasureList {
    // Making one whole requires that it is not owned, so no treasure appears both here and in the
    // groups below.
    const ready = this.composable();
    const owned = this.rows.filter(({ id }) => this.getTreasureInfo(id));
    const keys: { [type: number]: readonly ["qu" | "attr" | "type" | "level", (row: Row) => number] } = {
      [quality]: ["qu", ({ qu }) => qu],
      [attr]: ["attr", (row) => row.attr],
      [type]: ["type", (row) => row.type],
      [level]: ["level", ({ id }) => levelOf(this.getTreasureInfo(id))],
    };
    // An unknown sort type finds no key and leaves only those that can be made whole.
    const [tag, key] = keys[sortType] ?? [];
    // Quality and level run from high to low, attribute and type from low to high.
    const groups = tag && key ? grouped(owned, key, sortType === quality || sortType === level) : [];
    return listOf([
      ...header(ready.length > 0, { tag: "canCompose", id: "canCompose", arg1: "", length: ready.length }),
      ...ready,
      ...groups.flatMap(([group, rows]): TreasureRow[] => [
        {
          tag: tag!,
          id: `${tag}_${group}`,
          arg1: String(group),
          length: rows.length,
          total: sortType === level ? owned.length : this.getTreasureNumBySortT(sortType, group),
        },
        ...rows.map(this.ownedItem),
      ]),
    ]);
  }
  /** Who may be known and still sleeps. */
  getAsleep(): TreasureItem[] {
    // Whoever has enough fragments is left out, since getTreasures already lists them at the top.
    return this.rows
      .filter((row) => this.isInBook(row) && this.checkTreasureCanShow(row.id))
      .filter(({ id }) => !this.getTreasureInfo(id) && !this.checkCanCompose(id))
      .sort(inOrder)
      .map(this.ownedItem);
  }
  /** All of a group that may be known, owned or not. */
  getTreasureNumBySortT(sortType: Treasure_SortType, key: number): number {
    // Level belongs to the player's record and is no column of the table, so it has no total here.
    const column = { [quality]: "qu", [attr]: "attr", [type]: "type", [level]: undefined }[sortType] as
      | "qu"
      | undefined;
    if (!column) return 0;
    return this.rows.filter((row) => row[column] === Number(key) && this.isInBook(row)).length;
  }
  private isInBook(row: Row): boolean {
    // An owned treasure always counts; another needs `book` in its row and as many appraisals as
    // `card` asks.
    return !!this.getTreasureInfo(row.id) || (!!row.book && !this.isShy(row));
  }

  getBookList(): TreasureList {
    const known = this.rows.filter((row) => this.isInBook(row) && this.checkTreasureCanShow(row.id));
    // `fresh` and `others` split the known ones between them, so each is listed once.
    const fresh = known.filter(({ id }) => this.hasNewStars(id)).sort(inOrder);
    const others = known.filter(({ id }) => !this.hasNewStars(id));
    const total = fresh.length;
    return listOf([
      ...header(total > 0, { tag: "hasExp", id: "hasExp", hasNum: total, total }),
      ...fresh.map(this.ownedItem),
      ...grouped(others, ({ qu }) => qu, true).flatMap(([qu, rows]): TreasureRow[] => [
        {
          tag: "qu",
          id: `qu_${qu}`,
          arg1: String(qu),
          hasNum: rows.filter(({ id }) => this.getTreasureInfo(id)).length,
          total: this.getTreasureNumBySortT(quality, qu),
        },
        ...rows.map(this.ownedItem),
      ]),
    ]);
  }

  /** What can be made whole, and who can have another star. */
  getCanStarList(): TreasureList {
    const ready = this.composable();
    // The best quality comes first; only within one quality does the table's order decide.
    const rising = this.rows
      .filter(({ id }) => this.getTreasureInfo(id) && this.checkTreaCanStarUp(id))
      .sort((a, b) => b.qu - a.qu || inOrder(a, b));
    return listOf([
      ...header(ready.length > 0, { tag: "canCompose", id: "canCompose" }),
      ...ready,
      ...header(rising.length > 0, { tag: "canStar", id: "canStar" }),
      ...rising.map(this.ownedItem),
    ]);
  }
}

/**
 * Gives an array so that callers can spread it, and an empty group adds no header.
 */
const header = (shown: boolean, row: TreasureHeader): TreasureHeader[] => (shown ? [row] : []);
