// A server of its own process, to be killed: one player gives gold to another, again and again. Prints what was answered.
import { GOLD } from "#content/items";
import { fillTab } from "#content/tab";
import { tables } from "#content/tables.gen";
import { rpcMap } from "#proto/rpc";
import { Clock } from "../Clock";
import { grant, pay } from "../features/items";
import { Game } from "../Game";
import { diskStore } from "../storage/disk";

fillTab(tables);
const game = new Game(new Clock(), await diskStore(process.argv[2]!));
const [from, to] = [game.enter("from"), game.enter("to")];
game.change(from, (call) => grant(call, [[GOLD, 1e6]]));
game.overrides.set("Item.UseItem", (call, { count }) => {
  pay(call, GOLD, count);
  grant(call.for(to)!, [[1, count]]);
});
for (let sn = 1; ; sn++) {
  game.answer(from, rpcMap["Item.UseItem"]!, { head: { sn, guide: 1 }, count: 1 } as object);
  process.stdout.write(`${sn}\n`);
}
