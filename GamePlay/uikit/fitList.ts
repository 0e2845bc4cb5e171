import type { TableView } from "#engine/list/TableView";

/** By list: how high its prefab lets it be. */
const most = new WeakMap<TableView<any>, number>();

/** A list in a dialog is as high as its rows need, and no higher than its prefab says; without rows it is gone. */
export function fitList(list: TableView<any>, rows: number): void {
  const { h, gap = 0, pad = 0, cell } = list.node.place!;
  const highest = most.get(list) ?? Number(h);
  most.set(list, highest);
  list.visible = rows > 0;
  list.node.replace({ h: Math.min(highest, rows * (cell.h + gap) - gap + 2 * pad) });
}
