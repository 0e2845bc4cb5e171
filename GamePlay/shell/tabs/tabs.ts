// The six tabs of the main screen. A tab opens when its feature has registered the layer's class.
import { GUILD_COINS, MEDALS } from "#content/items";
import type { Picture } from "#content/pictures.gen";
import { Class } from "#main/registry";
import { I18N } from "#main/text";
import { SystemUtils } from "#shared/SystemUtils";
import { hasRooms, type Room } from "../hub/rooms";
import { diamonds, goldAndGain, power } from "../topBar/entries";
import type { TopNodeData } from "../topBar/record";
import { askForUnion } from "./unionTab";

export type LayerName = readonly [group: string, name: string];
export interface Tab {
  /** The feature's key in systemOpen; none for the battle, which is always open. */
  key: string;
  name: string;
  icon: Picture;
  /** Prefab group and class of what it shows. */
  layer?: LayerName;
  /** Features have their doors behind it. */
  rooms?: Room["tab"];
  /** Must be answered before it opens. */
  ask?: typeof askForUnion;
  top: TopNodeData;
  /** While it has a red dot. */
  glows?: true;
}

const all = [power, goldAndGain, diamonds];

export const tabs: readonly Tab[] = [
  { key: "", name: "战斗", icon: "tex/ui/icon/fight", top: { showNode: all, showStage: true } },
  {
    key: "player",
    name: "英雄",
    icon: "tex/ui/heroIcon/courier",
    layer: ["heroesView", "HeroesView"],
    top: { showNode: [power, goldAndGain, { type: 1, id: MEDALS }] },
  },
  {
    key: "improve",
    name: "强化",
    icon: "tex/ui/icon/forge",
    layer: ["camp", "ImproveMainView"],
    rooms: "improve",
    top: { showNode: [power, goldAndGain], showStage: true },
  },
  {
    key: "chest",
    name: "宝箱",
    icon: "tex/ui/icon/box",
    layer: ["boxView", "BoxMainTabView"],
    top: { showNode: all, showStage: true },
    glows: true,
  },
  {
    key: "game",
    name: "玩法",
    icon: "tex/ui/icon/play",
    layer: ["entrance", "EntranceView"],
    rooms: "game",
    top: { showNode: all, showStage: true },
  },
  {
    key: "union",
    name: "商会",
    icon: "tex/ui/icon/union",
    layer: ["union", "UnionCreateTabView"],
    ask: askForUnion,
    top: { showNode: [power, { type: 1, id: GUILD_COINS }, diamonds] },
  },
];

/** Why a tab can't be opened; nothing when it can. */
export function lockOf({ key, layer, rooms }: Tab): string | undefined {
  if (!layer) return undefined;
  // Promises no stage for what is still to be built.
  if (!Class.has(layer[1]) || (rooms && !hasRooms(rooms))) return I18N("这里还在装修，开张了告诉您");
  return SystemUtils.whyClosed(key);
}
