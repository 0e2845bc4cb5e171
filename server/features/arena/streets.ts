// The streets that play for the city's cup: this one, and those of the company's best.
import { strongest } from "../../company/company";
import { type Call, everybody, type World } from "../../Feature";
import { idsIn } from "../../limits";
import type { Player } from "../../player";
import { strongestOf } from "../others";

const NEIGHBOURS = 5;
/** A row of the table "cross". */
const GROUP = 1;
const home = ({ player }: Call): number => player.user.serverId;
const around = (own: number): number[] => Array.from({ length: NEIGHBOURS + 1 }, (_, i) => own + i);

export const group = (call: Call) => ({ groupId: GROUP, serverIds: around(home(call)) });

/** Servers as cards: each with the best who lives there. There are no guilds between streets yet. */
export function streets(world: World, query: URLSearchParams): object[] {
  const own = world.site.serverId;
  return idsIn(query, "serverId").flatMap((id) => {
    const place = around(own).indexOf(id);
    const best = place ? strongest(place) : bestOf(world);
    return place < 0 ? [] : [{ id, name: `${id}号街`, ...(best && face(best)) }];
  });
}
const bestOf = (world: World): Player | undefined =>
  everybody(world)
    .map(({ player }) => player)
    .sort((a, b) => b.user.power - a.user.power)[0];
const face = ({ user, avatarInfo, forms }: Player) => ({
  player_id: user.id,
  player_name: user.name,
  player_power: user.power,
  player_avatar: avatarInfo.avatar,
  player_avatar_url: avatarInfo.avatarUrl,
  player_hero: strongestOf(forms.forms[0]!) || undefined,
});
