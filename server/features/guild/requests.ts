// Players who want to join: into an open union at once, else they wait for its officers.
import { RET } from "#proto/RET";
import { cards } from "../../cards";
import { companion } from "../../company/company";
import { type Call, Refusal } from "../../Feature";
import { setFree } from "./company";
import { admit } from "./members";
import { isFull, isWaiting, leaderOf, tellUnion, type Union, unionFor, unionOf, unions, waitingAt } from "./unions";

/** Requests that wait at a union, and those of a player. */
const [MOST, EACH] = [50, 10];

export function unionBy(call: Call, id = 0): Union {
  const union = unions(call).get(id);
  if (!union) throw new Refusal(RET.GuildNotExist);
  return union;
}

export function ask(call: Call, id: number | undefined): void {
  const union = unionBy(call, id);
  const { player, own, now } = call;
  if (unionOf(call) || isWaiting(union, call.id, now)) throw new Refusal(RET.GuildRepeatedRequest);
  if (player.guildP.base.cd > now) throw new Refusal(RET.GuildJoinCD);
  if (player.user.power < union.limit.powerLimit) throw new Refusal(RET.GuildPowerLimit);
  if (isFull(union)) throw new Refusal(RET.GuildFull);
  // The company answers at once.
  if (!union.limit.confirm || companion(leaderOf(union))) return admit(call, union, call.id);

  own.guildsAsked = own.guildsAsked.filter((asked) => {
    const other = unions(call).get(asked);
    return !!other && isWaiting(other, call.id, now);
  });
  if (own.guildsAsked.length >= EACH) throw new Refusal(RET.GuildReqMax);
  if (waitingAt(union, now).length >= MOST) throw new Refusal(RET.GuildRequestFull);
  own.guildsAsked.push(union.guildId);
  wait(call, union, call.id);
}
/** Its officers hear of it. */
export function wait(call: Call, union: Union, id: number): void {
  union.requests[id] = call.now;
  tellUnion(call, union);
}

/** Those who wait, in the order in which they came. */
export function waiting(call: Call) {
  const union = unionFor(call, "set11");
  const { get } = cards(call);
  const ids = waitingAt(union, call.now).sort((a, b) => union.requests[a]! - union.requests[b]!);
  return { union, players: ids.flatMap((id) => get(id) ?? []) };
}

interface Answer {
  all?: boolean;
  targetId?: number;
}
/** `call`: an officer. Of all who wait, those come in for whom there is room; the others go on waiting. */
export function answer(call: Call, { all, targetId = 0 }: Answer, isWelcome: boolean): void {
  const { union, players } = waiting(call);
  const ids = players.map(({ id }) => id).filter((id) => all || id === targetId);
  if (!ids.length) throw new Refusal(RET.GuildNotInRequest);
  if (isWelcome && isFull(union)) throw new Refusal(RET.GuildFull);
  for (const id of ids) {
    if (!isWelcome) refuse(call, union, id);
    else if (!isFull(union)) admit(call, union, id);
  }
  tellUnion(call, union);
}
function refuse(call: Call, union: Union, id: number): void {
  delete union.requests[id];
  const { own } = call.for(id) ?? {};
  if (own) own.guildsAsked = own.guildsAsked.filter((asked) => asked !== union.guildId);
  else setFree(call, id);
}
