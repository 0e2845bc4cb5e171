// What a feature is to the rest of the game. Its index.ts says it once; features.ts lists all features.
import type { BaseModel } from "#main/BaseModel";
import type { BaseServer } from "#main/BaseServer";
import type { AnyView } from "#main/BaseView";
import { comesLater } from "#main/laterScreens";
import { type DataKey, keepData } from "#main/playerData";
import { register } from "#main/registry";
import type { UserData } from "#proto/gen/messages";
import { type Jump, registerJumps } from "#shared/jumps";
import { addApp, type PhoneApp } from "./player/panel/apps";
import { addBoard, type Board } from "./shell/boards/boards";
import { addRoom, type Room } from "./shell/hub/rooms";
import { addSideEntry, type SideEntryRow } from "./shell/hud/sideEntries";
import { type RedDotNotice, watchRedDot } from "./shell/redDots/notices";

type Classes<T> = Record<string, new () => T>;

/** The names of a model's methods that take such a record; null where the model does not want it. */
type Taker<Made, Data> =
  | (Made extends { prototype: infer M }
      ? { [P in keyof M]: M[P] extends (record: Data) => unknown ? P : never }[keyof M]
      : never)
  | null;
/** Which model keeps a key of the player's data: by `setBaseData` and `baseUpdate`, or by methods of its own. */
type Keeper<M, Data> = {
  [Name in keyof M & string]: Name | readonly [model: Name, whole: Taker<M[Name], Data>, change: Taker<M[Name], Data>];
}[keyof M & string];

/** One way in, by its key in the table systemOpen. */
export interface Door {
  /** Goes there: from its entry, from jumps, and from the news that it has opened. */
  open?: Jump;
  /** Its place at the edge of the main screen. */
  entry?: Omit<SideEntryRow, "key" | "open"> & Partial<Pick<SideEntryRow, "open">>;
  /** Its place on the player's phone. */
  app?: PhoneApp;
  /** Its shop window behind the tab "game" or "improve". */
  room?: Room;
  /** What it shows by itself when the player comes to the street. */
  board?: Board;
  redDot?: Omit<RedDotNotice, "icon">;
}

export interface Feature<M extends Classes<BaseModel>> {
  models?: M;
  /** Facades of the server's services that do more than keep the data of an answer. */
  servers?: Classes<BaseServer>;
  /** Screens; or, of all but the first minutes, the function that fetches them from the file `screens.ts`. */
  views?: Classes<AnyView> | (() => Promise<Classes<AnyView>>);
  data?: { [D in DataKey]?: Keeper<M, NonNullable<UserData[D]>> };
  doors?: { [key: string]: Door };
}

type Methods = readonly [model: string, whole: string | null, change: string | null];

export function feature<M extends Classes<BaseModel>>({ models, servers, views, data, doors }: Feature<M>): void {
  register(models, servers);
  if (typeof views === "function") comesLater(async () => register(await views()));
  else register(views);
  for (const [key, keeper] of Object.entries(data ?? {}) as [DataKey, string | Methods][]) {
    const [model, whole, change] = typeof keeper === "string" ? [keeper, "setBaseData", "baseUpdate"] : keeper;
    keepData(key, { model, whole, change });
  }
  for (const [key, { open, entry, app, room, board, redDot }] of Object.entries(doors ?? {})) {
    if (open) registerJumps({ [key]: open });
    if (entry) addSideEntry({ open: () => open?.(undefined), ...entry, key });
    if (room) addRoom(key, room, redDot?.changeModels);
    if (board) addBoard(key, board);
    if (app) addApp({ ...app, key }, redDot?.changeModels);
    if (redDot) watchRedDot({ ...redDot, icon: key });
  }
}
