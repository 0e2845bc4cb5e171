// The streets that play for the city's cup: this one, and those of the company's best.
import { type Board, type Card, cards } from "../../cards";
import { companion, strongest } from "../../company/company";
import type { Call, World } from "../../Feature";
import { idsIn } from "../../limits";

const NEIGHBOURS = 5;
/** A row of the table "cross". */
const GROUP = 1;
const home = ({ player }: Call): number => player.user.serverId;
const around = (own: number): number[] => Array.from({ length: NEIGHBOURS + 1 }, (_, i) => own + i);

export const group = (call: Call) => ({ groupId: GROUP, serverIds: around(home(call)) });

/** Servers as cards: each with the best who lives there. There are no guilds between streets yet. */
export function streets(world: World, query: URLSearchParams): object[] {
  const own = world.site.serverId;
  const { get, page } = cards(world);
  return idsIn(query, "serverId").flatMap((id) => {
    const place = around(own).indexOf(id);
    const best = place ? get(strongest(place)?.user.id ?? 0) : page(LIVE_HERE, 1, 1)[0]?.card;
    return place < 0 ? [] : [{ id, name: `${id}号街`, ...(best && face(best)) }];
  });
}
const LIVE_HERE: Board = { score: ({ id, power }) => (companion(id) ? undefined : power) };
const face = ({ id, name, power, avatarInfo, heroId }: Card) => ({
  player_id: id,
  player_name: name,
  player_power: power,
  player_avatar: avatarInfo.avatar,
  player_avatar_url: avatarInfo.avatarUrl,
  player_hero: heroId || undefined,
});
