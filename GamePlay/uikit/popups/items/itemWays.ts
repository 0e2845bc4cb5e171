// Where an item is found.
import { tab } from "#content/tab";
import type { Ui } from "#engine/prefab";
import { getItemCfg } from "#shared/itemRows";
import { SystemUtils } from "#shared/SystemUtils";
import type { wayRow } from "../../pieces";

export interface Way {
  name: string;
  /** Nothing: it is only named. */
  go?: () => void;
  /** Why the player can't go there yet. */
  locked?: string;
}

/** Features with a way there, features that are only named, then the activities that run now. */
export function itemWays(itemId: number): Way[] {
  const { get = [], get1 = [], jumpA = [] } = getItemCfg(itemId) ?? {};
  /** Whether an entry is the icon of a feature that has a way already. */
  const repeats = (icon: number, activity?: number): boolean => {
    const { belong, systemId = 0 } = tab.mainIcon[icon] ?? {};
    return !!belong && activity === undefined && get.includes(systemId);
  };
  return [
    ...get.map((id): Way => {
      const go = () => SystemUtils.systemJump(id, itemId, true);
      return { name: SystemUtils.nameOf(id), go, locked: SystemUtils.whyClosed(id) };
    }),
    ...get1.map((id): Way => ({ name: SystemUtils.nameOf(id) })),
    ...jumpA
      .filter((entry) => !repeats(...entry) && SystemUtils.checkActivityOpen([entry]))
      .map((entry): Way => ({ name: SystemUtils.nameOf(entry), go: () => SystemUtils.jumpActivity([entry]) })),
  ];
}

export function fillWay(cell: Ui<ReturnType<typeof wayRow>>, { name, go, locked }: Way): void {
  cell.way.text = name;
  cell.locked.visible = !!locked;
  cell.locked.text = locked ?? "";
  cell.go.visible = !!go && !locked;
}
