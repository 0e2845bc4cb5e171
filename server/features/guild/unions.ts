// The unions of this server and who is in them. What members see of their union is worked out here and told to all of them.
import type { Guild, Init } from "#proto/gen/messages";
import { RET } from "#proto/RET";
import { sum } from "../../../GamePlay/heroes/power/sum";
import { levelRow } from "../../../GamePlay/union/donations";
import { UnionLevel } from "../../../GamePlay/union/titles";
import { type Call, Refusal, shared, sharedMap, type Whole } from "../../Feature";

export interface Member {
  title: UnionLevel;
  enterTime: number;
  contribution: number;
  /** As it is now: the feature's changed() keeps it so. */
  power: number;
}
export interface Union extends Omit<Whole<Guild>, "memCount" | "power" | "show"> {
  members: { [player: number]: Member };
}
/** What a founder decides. */
export type Founding = Pick<Union, "name" | "announce" | "area" | "avatar" | "flag" | "limit">;

const last = shared("lastGuild", () => ({ id: 0 }));
export const unions = sharedMap<Union>("guild");

export const memberIds = ({ members }: Union): number[] => Object.keys(members).map(Number);
/** That of a player; nothing without one. */
export const unionOf = (call: Call): Union | undefined => unions(call).get(call.player.guildP.base.guildId);
export function ownUnion(call: Call): Union {
  const union = unionOf(call);
  if (!union) throw new Refusal(RET.GuildNotExist);
  return union;
}

/** As its members have it. */
function guildOf({ members, ...guild }: Union): Init<Guild> {
  const all = Object.values(members);
  return { ...guild, memCount: all.length, power: sum(all.map(({ power }) => power)) };
}
/** Whoever changes a union tells it, as often as they like: each member hears it once, as it was the last time. */
export function tellUnion(call: Call, union: Union, to = memberIds(union)): void {
  const guild = guildOf(union);
  for (const id of to) {
    const member = call.for(id);
    if (member) member.once = { ...member.once, guild };
  }
}

export function found(call: Call, about: Founding): Union {
  const id = ++last(call).id;
  const union: Union = {
    ...about,
    guildId: id,
    level: 1,
    fund: 0,
    dismissTime: 0,
    opInfo: { nameCD: 0, avatarCD: 0, announceCD: 0, areaCD: 0 },
    needHelpInfo: { needHelpInfo: {} },
    hasBeHelpedNum: { hasBeHelpedNum: {} },
    members: {},
  };
  unions(call).set(id, union);
  join(call, union, UnionLevel.HUIZHANG);
  return union;
}

/** `call`: whoever joins. */
export function join(call: Call, union: Union, title = UnionLevel.HUIYUAN): void {
  const { guildP, user } = call.player;
  if (unionOf(call)) throw new Refusal(RET.GuildRepeatedRequest);
  if (memberIds(union).length >= levelRow(union.level).numA) throw new Refusal(RET.GuildFull);
  union.members[call.id] = { title, enterTime: call.now, contribution: 0, power: user.power };
  guildP.base.guildId = union.guildId;
  tellUnion(call, union);
  // By this the client shows the union in place of the list.
  call.push("Guild.Notify", {});
}

/** `call`: whoever leaves or is removed. The last one closes the union; a leader's place goes to the highest title. */
export function leave(call: Call): void {
  const union = ownUnion(call);
  const { guildP } = call.player;
  const { [call.id]: own, ...others } = union.members;
  union.members = others;
  guildP.base.guildId = 0;
  delete union.needHelpInfo.needHelpInfo[call.id];
  delete call.once.guild;
  call.push("Guild.Notify", {});
  const heir = Object.values(others).sort((a, b) => a.title - b.title || a.enterTime - b.enterTime)[0];
  if (!heir) return unions(call).delete(union.guildId);
  if (own?.title === UnionLevel.HUIZHANG) heir.title = UnionLevel.HUIZHANG;
  tellUnion(call, union);
}
