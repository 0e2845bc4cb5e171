import type { IconData } from "#uikit/icons/IconData";

/** Kinds of itemGift: as much as idle work earns, and one thing of several. */
export const [WORK, CHOICE] = [2, 3];

/** What the dialogs that use an item are given: the item as a cell shows it. */
export type Using = IconData & { closeCallBack?: () => void };
