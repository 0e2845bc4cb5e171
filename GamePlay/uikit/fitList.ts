import type { TableView } from "#engine/list/TableView";

/** A list in a dialog is as high as its rows need, and no higher than its prefab says; without rows it is gone. */
export function fitList(list: TableView<any>, rows: number): void {
  const { h, gap = 0, pad = 0, cell } = list.node.place!;
  list.visible = rows > 0;
  list.node.replace({ h: Math.min(Number(h), rows * (cell.h + gap) - gap + 2 * pad) });
}
