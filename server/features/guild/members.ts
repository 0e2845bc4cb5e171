// Who comes to a union and who goes: players, and the company, which has no data of its own.
import { RET } from "#proto/RET";
import { UnionLevel } from "../../../GamePlay/union/titles";
import { cards } from "../../cards";
import { companion } from "../../company/company";
import { type Call, Refusal } from "../../Feature";
import { friendsOf, setFree, takeIn } from "./company";
import {
  type Founding,
  follow,
  guildParts,
  isFull,
  memberIds,
  newUnion,
  ownUnion,
  tellUnion,
  type Union,
  unionOf,
  unions,
} from "./unions";

const { HUIZHANG, HUIYUAN } = UnionLevel;

/** `call`: the founder. A few of the company come along, so that nobody cooks alone. */
export function found(call: Call, about: Founding): Union {
  const union = newUnion(call, about);
  admit(call, union, call.id, HUIZHANG);
  for (const id of friendsOf(call, call.player.user.power)) admit(call, union, id);
  return union;
}

/** Somebody takes a seat. */
export function admit(call: Call, union: Union, id: number, title = HUIYUAN): void {
  const member = call.for(id);
  if (member && unionOf(member)) throw new Refusal(RET.GuildRepeatedRequest);
  if (isFull(union)) throw new Refusal(RET.GuildFull);
  const power = member?.player.user.power ?? cards(call).get(id)?.power;
  // Their account is gone.
  if (power === undefined) throw new Refusal(RET.GuildNotInRequest);
  union.members[id] = { title, enterTime: call.now, contribution: 0, power };
  delete union.requests[id];
  if (member) {
    withdraw(member);
    member.player.guildP.base.guildId = union.guildId;
    // By this the client shows the union in place of the list.
    member.push("Guild.Notify", {});
  } else takeIn(call, id);
  tellUnion(call, union);
}

/** Whoever finds a seat, or goes for good, asks nobody any more. */
export function withdraw(call: Call): void {
  for (const id of call.own.guildsAsked) {
    const union = unions(call).get(id);
    if (!union?.requests[call.id]) continue;
    delete union.requests[call.id];
    tellUnion(call, union);
  }
  call.own.guildsAsked = [];
}

/** Somebody goes, or is sent away. The head's place goes to the highest title; without any player a union ends. */
export function remove(call: Call, union: Union, id: number): void {
  const { [id]: gone, ...others } = union.members;
  if (!gone) throw new Refusal(RET.GuildNoMember);
  union.members = others;
  delete union.needHelpInfo.needHelpInfo[id];
  for (const part of guildParts()) part.left?.(call, union, id);
  const member = call.for(id);
  if (member) {
    member.player.guildP.base.guildId = 0;
    follow(member);
    delete member.once.guild;
    member.push("Guild.Notify", {});
  } else setFree(call, id);

  if (!union.builtIn && memberIds(union).every(companion)) return close(call, union);
  if (gone.title === HUIZHANG) union.members[heirOf(union)]!.title = HUIZHANG;
  tellUnion(call, union);
}
/** Players first: the company would never answer their requests. */
const heirOf = ({ members }: Union): number =>
  Object.keys(members)
    .map(Number)
    .sort((a, b) => {
      const [one, other] = [members[a]!, members[b]!];
      return (
        Number(!!companion(a)) - Number(!!companion(b)) || one.title - other.title || one.enterTime - other.enterTime
      );
    })[0]!;
function close(call: Call, union: Union): void {
  for (const id of memberIds(union)) setFree(call, id);
  for (const part of guildParts()) part.closed?.(call, union);
  unions(call).delete(union.guildId);
}
export const leave = (call: Call): void => remove(call, ownUnion(call), call.id);
