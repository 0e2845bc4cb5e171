import { net } from "#net/fakeServer";
import { rpc } from "#proto/rpc";
import type { Session } from "../door/Session";
import type { Play } from "./serve";

/** The player hears what the server says unasked, too. */
export function hearPushes({ game, id }: Pick<Play, "game" | "id">): void {
  const push = (message: number, fields: object) => {
    const { service, method } = rpc[message]!;
    net.push(`${service}.${method}`, fields);
  };
  game.sessions.set(id, { push } as Session);
}
