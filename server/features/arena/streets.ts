// The streets that play for the city's cup: this one, and those of the company's best.
import { type Board, type Card, cards } from "../../cards";
import { companion, strongest } from "../../company/company";
import type { Call, World } from "../../Feature";
import { idsIn } from "../../limits";
import { BY_POWER, type UnionCard, unionCards, unionOf } from "../guild/unions";

const NEIGHBOURS = 5;
/** A row of the table "cross". */
const GROUP = 1;
const home = ({ player }: Call): number => player.user.serverId;
const around = (own: number): number[] => Array.from({ length: NEIGHBOURS + 1 }, (_, i) => own + i);

export const group = (call: Call) => ({ groupId: GROUP, serverIds: around(home(call)) });

/** Servers as cards: each with the best who lives there, and the own one with its best guild. */
export function streets(world: World, query: URLSearchParams): object[] {
  const own = world.site.serverId;
  const { get, page } = cards(world);
  return idsIn(query, "serverId").flatMap((id) => {
    const place = around(own).indexOf(id);
    const best = place ? get(strongest(place)?.user.id ?? 0) : page(LIVE_HERE, 1, 1)[0]?.card;
    const guild = place ? undefined : unionCards(world).page(BY_POWER, 1, 1)[0]?.card;
    const home = place ? undefined : guildOf(world, best?.id);
    return place < 0
      ? []
      : [{ id, name: `${id}号街`, player_guild: home, ...(best && face(best)), ...(guild && sign(world, guild)) }];
  });
}
const LIVE_HERE: Board = { score: ({ id, power }) => (companion(id) ? undefined : power) };
const guildOf = (world: World, player = 0): string | undefined => {
  const member = world.for(player);
  return member && unionOf(member)?.name;
};
const sign = (world: World, { id, name, level, power, avatar, flag, leader }: UnionCard) => ({
  guild_id: id,
  guild_name: name,
  guild_level: level,
  guild_power: power,
  guild_avatar: avatar,
  guild_flag: flag,
  guild_present: cards(world).get(leader)?.name,
});
const face = ({ id, name, power, avatarInfo, heroId }: Card) => ({
  player_id: id,
  player_name: name,
  player_power: power,
  player_avatar: avatarInfo.avatar,
  player_avatar_url: avatarInfo.avatarUrl,
  player_hero: heroId || undefined,
});
