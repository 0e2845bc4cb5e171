// The whole game in one process: models and screens in front, the local server behind them, all messages on the real wire.
import "#testing";
import { fillTab } from "#content/tab";
import { tables } from "#content/tables.gen";
import { testPlatform } from "#engine/platform/none";
import { getModel } from "#main/ModelManager";
import { fakeServer, net } from "#net/fakeServer";
import type { ServerManager } from "#net/ServerManager";
import { decode, encode } from "#proto/codec";
import { rpcMap } from "#proto/rpc";
import { gameHost } from "../../GamePlay/startup/gameHost";
import type { Call } from "../Call";
import { Clock } from "../Clock";
import { Game } from "../Game";
import { Store } from "../Store";

export interface Play {
  game: Game;
  id: number;
  /** Changes the player on the server and tells the client. */
  change(by: (call: Call) => void): void;
}
let session: ServerManager | undefined;

/** A new player, logged in; `firstDay` may give them things. */
export function play(firstDay?: (call: Call) => void): Play {
  fillTab(structuredClone(tables));
  const game = new Game(new Clock(() => testPlatform().now()), new Store(), 1, "", firstDay);
  const id = game.enter("tester");
  session?.Dispose();
  session = fakeServer(gameHost);
  let sn = 0;
  net.answer = (service, method, request) =>
    game.answer(id, rpcMap[`${service.replace(/Server$/, "")}.${method}`]!, {
      ...request,
      head: { sn: ++sn, guide: 1 },
    });
  const login = () => {
    const data = encode("UserData", game.read(id).data);
    getModel("GlobalModel").handLoginServerData(decode("UserData", data));
  };
  login();
  const change = (by: (call: Call) => void) => {
    game.push(id, "Mail.Sync", (call) => void by(call));
    login();
  };
  return { game, id, change };
}
