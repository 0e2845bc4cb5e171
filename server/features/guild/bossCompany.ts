// The company hits the guild's boss, too, as hard as somebody of their power does.
import { lifeOf, mostOf, triesOf } from "../../../GamePlay/unionwars/boss/chain";
import { companion } from "../../company/company";
import { shuffled } from "../../company/steady";
import type { Call, World } from "../../Feature";
import { bossNow, chainOf, damageOf, isDone, strike, tellOfNext } from "./bossChain";
import { memberIds, type Union } from "./unions";

/** Of so many who are here, one has a go in an hour. */
const HITTERS = 4;
const LUCK = [0.8, 0.9, 1, 1.1, 1.2];
/** The last bit of a boss is left to players, wherever there are some. */
const LEFT = 0.03;

export function strikeForAnHour(at: World | Call, union: Union, here: readonly number[], now: number): void {
  const members = memberIds(union);
  const chain = chainOf(at, union);
  const day = at.clock.day(now);
  if (chain.day !== day) Object.assign(chain, { day, tried: {} });
  const hour = Math.floor(now / 3600);
  for (const id of here) {
    const tries = chain.tried[id] ?? 0;
    if (isDone(chain) || tries >= triesOf().free || shuffled([...Array(HITTERS).keys()], id, hour)[0]) continue;
    const boss = bossNow(chain);
    const [luck] = shuffled(LUCK, id, hour, 1);
    const spared = members.every(companion) ? 0 : LEFT * lifeOf(boss);
    const damage = Math.floor(Math.min(luck! * damageOf(id), mostOf(boss, chain.hp + spared)));
    if (damage <= 0) continue;
    chain.tried[id] = tries + 1;
    if (strike(at, union, id, damage)) tellOfNext(at, union, 0);
  }
}
