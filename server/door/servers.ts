// The list of servers, from which players choose. More of them take more players: each has its own.
import { readFileSync } from "node:fs";
import { cards } from "../cards";
import { shownCard } from "../features/others";
import type { World } from "../World";

/** By their numbers: the addresses at which players and the other servers reach them. */
export interface Servers {
  [id: number]: string;
}
type Role = ReturnType<typeof shownCard>;

/** In ms. A server that takes longer to say who plays there is shown as closed. */
const PATIENCE = 2000;

/** A file such as { "1": "https://one.example/", "2": "https://two.example/" }. */
export function readServers(file: string, own: number): Servers {
  const wrong = (why: string) => new Error(`the list of servers in ${file} can't be used: ${why}`);
  let servers: Servers;
  try {
    servers = JSON.parse(readFileSync(file, "utf8"));
  } catch (e) {
    throw wrong((e as Error).message);
  }
  for (const [id, address] of Object.entries(servers))
    if (!(Number(id) > 0) || !/^https?:\/\/.+\/$/.test(address))
      throw wrong(`"${id}": "${address}" is no server; one is "2": "https://two.example/"`);
  if (!servers[own]) throw wrong(`it lacks this one, ${own}`);
  return servers;
}

/** Where the game session of a server is; `here` is this one as the client reaches it. */
export const gatewayOf = ({ site }: World, id: number, here: string): string =>
  (site.servers?.[id] ?? here).replace(/^http/, "ws");

/** The player that an account has on this server. */
export function roleOf(world: World, account: string): Role | null {
  const card = cards(world).get(world.find(account)?.id ?? 0);
  return card ? shownCard(card) : null;
}

export async function serverList(world: World, account: string, here: string) {
  const { servers = { [world.site.serverId]: "" }, serverId } = world.site;
  const own = roleOf(world, account);
  const asked = Object.entries(servers).map(async ([key, address]) => {
    const id = Number(key);
    const role = id === serverId ? own : await askRole(address, account);
    const state = role === undefined ? 0 : 1;
    return { role, server: { id, name: `${id}号街`, state, gateway: gatewayOf(world, id, here) } };
  });
  const all = await Promise.all(asked);
  const roles = all.flatMap(({ role }) => role ?? []);
  return { data: { groups: [{ name: "全部街道", servers: all.map(({ server }) => server) }], roles } };
}
/** Nothing when the server does not answer. */
async function askRole(address: string, account: string): Promise<Role | null | undefined> {
  try {
    const signal = AbortSignal.timeout(PATIENCE);
    const answer = await fetch(`${address}server/role?account=${encodeURIComponent(account)}`, { signal });
    return answer.ok ? ((await answer.json()) as { data: Role | null }).data : undefined;
  } catch {
    return undefined;
  }
}
