// What is said without players: the street's news, and the company, who speak in stickers that need no translation.
import { tab } from "#content/tab";
import { ChatGameType, emChatChannel, privateId, worldId } from "../../../GamePlay/chat/channels";
import { seasonNow, seasonTimes } from "../../../GamePlay/pvp/championship/schedule";
import { companion, company } from "../../company/company";
import { shuffled } from "../../company/steady";
import { type Call, daily, type Feature, type World, weekly } from "../../Feature";
import { tell } from "./hall";
import { idsIn, keep, messageOf } from "./messages";

/** Rows of the table "chatsystem". */
const [SEASON, CITY, CHAMPIONSHIP] = [2, 3, 4];
const HOUR = 3600;
/** ms without a word. */
const SILENCE = 20 * 60_000;
/** ms until somebody has found the right sticker. */
const THINKING = 2500;

interface Word {
  sender: number;
  gameType: number;
  content: string;
  /** Alone with them. */
  to?: number;
}
function say(world: World, { sender, gameType, content, to = 0 }: Word): void {
  const { serverId } = world.site;
  const message = keep(world, {
    channelId: to ? privateId(sender, to) : worldId(serverId),
    channelType: to ? emChatChannel.private : emChatChannel.World,
    content,
    type: 1,
    sendLocalTime: world.now,
    senderUserId: sender,
    gameType,
    serverId,
    extra: "",
    receiverId: to,
  });
  tell(world, message);
}
const news = (world: World, row: number): void =>
  say(world, { sender: 0, gameType: ChatGameType.System, content: String(row) });
/** One by chance; the same one when it is asked again. */
function sticker(world: World, sender: number, to?: number): void {
  const [expressionId] = shuffled(Object.keys(tab.emoji), sender, world.now);
  say(world, { sender, gameType: ChatGameType.StaticExpression, content: JSON.stringify({ expressionId }), to });
}

/** A championship begins within the next hours, or goes on. */
function isTonight({ now, clock: { timeZone } }: World): boolean {
  const { sot = 0, kot = 0 } = seasonTimes(seasonNow(now, timeZone), timeZone) ?? {};
  return [sot, kot].some((start) => start > now && start <= now + 3 * HOUR);
}
export const happenings: Feature["happenings"] = {
  season: { when: weekly("Mon 06:00"), run: (world) => news(world, SEASON) },
  city: { when: weekly("Thu 06:00"), run: (world) => news(world, CITY) },
  championship: { when: daily("19:00"), run: (world) => (isTonight(world) ? news(world, CHAMPIONSHIP) : undefined) },
};

/** Nobody sits in a silent room for long: then one of the company speaks. */
export function breakSilence({ world }: Call): void {
  const last = messageOf(world, idsIn(world, worldId(world.site.serverId)).at(-1) ?? 0);
  if (last && world.clock.ms - last.serverPart.serverTime < SILENCE) return;
  const [who] = shuffled(company(), world.now);
  sticker(world, who!.user.id);
}

/** Whom somebody of the company is about to answer. */
const thinking = new Set<string>();
/** Whoever writes to one of the company hears from them. */
export function answerSoon(call: Call, peer: number): void {
  const { id } = call;
  const talk = privateId(id, peer);
  if (!companion(peer) || thinking.has(talk)) return;
  call.afterwards((game) => {
    thinking.add(talk);
    setTimeout(() => {
      thinking.delete(talk);
      if (!game.closed) game.transact((world) => world.for(id) && sticker(world, peer, id));
    }, THINKING);
  });
}
