import { guarded } from "#engine/log";
import { BaseModel } from "#main/BaseModel";
import { getModel } from "#main/ModelManager";
import { type DataKey, routeOf } from "#main/playerData";
import type { Models } from "#main/registry";
import type { Result, UserData } from "#proto/gen/messages";

/** These go first, before the player's own record: what it announces may be asked about them. */
const first: DataKey[] = ["bag", "battle", "recover"];
/** Then these, for each may read what stands before it; all others follow in any order. */
const second: DataKey[] = [
  "recharge",
  "buy",
  "refresh",
  "reward",
  "chest",
  "miningAdventure",
  "Treasures",
  "privilege",
  "skin",
  "heroes",
  "afk",
  "day",
  "achieve",
  "major",
  "forms",
  "book",
  "guidBook",
  "heroPowers",
  "tower",
  "stageRes",
  "campTower",
  "mainBoss",
  "cityAchieve",
  "act",
  "guild",
  "guildP",
];
const ordered = new Set([...first, ...second]);

/** Hands each part of the player's data to the model that keeps it. */
export class GlobalModel extends BaseModel {
  /** The whole data: at every login and after each midnight. */
  handLoginServerData(data: UserData): void {
    this.hand(data, "whole", () => getModel("UserModel").setData(data));
  }
  /** What an answer or push says has changed. */
  handGeneralServerData(reply: { result?: Result }): void {
    const data = reply.result?.data;
    if (data) this.hand(data, "change", () => getModel("UserModel").updateData(data));
  }

  private hand(data: UserData, how: "whole" | "change", tellUser: () => void): void {
    const sent = (Object.keys(data) as DataKey[]).filter((key) => data[key]);
    const part = (keys: readonly DataKey[]) => {
      for (const key of keys) if (sent.includes(key)) this.handOne(key, data[key], how);
    };
    part(first);
    guarded("player's record", tellUser);
    part(second);
    part(sent.filter((key) => !ordered.has(key)));
  }

  private handOne(key: DataKey, record: unknown, how: "whole" | "change"): void {
    const route = routeOf(key);
    const method = route?.[how];
    if (!route || !method) return;
    guarded(`${route.model}.${method}`, () => (getModel(route.model as keyof Models) as any)[method](record));
  }
}
