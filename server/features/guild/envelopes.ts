// Red envelopes: who sends one treats the whole guild, and whoever is quick takes a share.
import { ENVELOPES_A_DAY } from "#content/settings";
import { Setting, tab } from "#content/tab";
import type { Init, RedEnvelope } from "#proto/gen/messages";
import { RET } from "#proto/RET";
import { tornUp } from "../../../GamePlay/union/envelopes/shares";
import { cards } from "../../cards";
import { companion } from "../../company/company";
import { shuffled } from "../../company/steady";
import { type Call, type Feature, Refusal, shared, sharedMap, type World } from "../../Feature";
import { grant, pay } from "../items";
import { memberIds, ownUnion, tellUnion, type Union } from "./unions";

interface Envelope {
  id: number;
  /** A row of unionRedbg. */
  kind: number;
  from: number;
  expire: number;
  /**
   * Torn when the envelope is sent. `shares[i]` belongs to `takers[i]`, so neither list may be
   * reordered.
   */
  shares: number[];
  /** Who took them, in this order. */
  takers: number[];
}
const envelopes = sharedMap<Envelope[]>("guildEnvelopes");
/**
 * One counter for all guilds, so an envelope's id is not reused in another guild.
 */
const last = shared("lastEnvelope", () => ({ id: 0 }));
/** Of a guild, those that are still good, the newest first. */
const lying = (at: World | Call, { guildId }: Union, now = at.now): Envelope[] =>
  (envelopes(at).get(guildId) ?? []).filter(({ expire }) => expire > now);

/** In seconds. */
const DAY = 86_400;
const THANKS = 3;

/**
 * Tears the row's total into `num` shares and puts the envelope first. Storing the result of
 * `lying` also drops the expired ones; that happens here and not when somebody reads.
 */
function send(at: World | Call, union: Union, kind: number, from: number, now = at.now): Envelope {
  const { num, award } = tab.unionRedbg[kind]!;
  const shares = tornUp(award[1], num, Math.random);
  const envelope: Envelope = { id: ++last(at).id, kind, from, expire: now + DAY, shares, takers: [] };
  envelopes(at).set(union.guildId, [envelope, ...lying(at, union, now)]);
  return envelope;
}
const isEmpty = ({ shares, takers }: Envelope): boolean => takers.length >= shares.length;

/** Takes the next share. */
function grab(call: Call, envelope: Envelope): void {
  // The number of takers is the index of the next share, so it has to be read before the push.
  // Callers make sure that the envelope is not empty.
  const share = envelope.shares[envelope.takers.length]!;
  envelope.takers.push(call.id);
  call.player.guildP.redEnvelope.grabRedEnvelope++;
  grant(call, [[tab.unionRedbg[envelope.kind]!.award[0], share]]);
}
const mayGrab = ({ player }: Call): boolean => player.guildP.redEnvelope.grabRedEnvelope < Setting[ENVELOPES_A_DAY];

/**
 * Looks through the stored list and not through `lying`, so an expired envelope can still be found
 * until the next one is sent. That is how a late grab gets its own refusal.
 */
function find(call: Call, id: number): Envelope {
  const { guildId } = ownUnion(call);
  const envelope = envelopes(call)
    .get(guildId)
    ?.find((one) => one.id === id);
  if (!envelope) throw new Refusal(RET.GuildRedEnvelopeNoExist);
  return envelope;
}
/** As a member sees it. */
function infoOf(call: Call, { id, kind, from, expire, shares, takers }: Envelope): Init<RedEnvelope> {
  const { get } = cards(call);
  const of = (player: number) => {
    const { name, avatarInfo } = get(player) ?? {};
    return { name, avatarInfo };
  };
  return {
    id,
    tbId: kind,
    from: of(from),
    expire,
    selfTaken: takers.includes(call.id),
    takers: takers.map((player, i) => ({ ...of(player), num: shares[i] })),
  };
}

export default {
  guild: {
    follow(member, union) {
      // Leaves out what is empty or already taken by this member, so the sender who took the first
      // share is not counted. The daily limit plays no part here.
      const open = lying(member, union).filter((one) => !isEmpty(one) && !one.takers.includes(member.id));
      member.player.guildP.redEnvelope.redEnvCount = open.length;
    },
    /** Three times a day or so somebody has something to celebrate. For each player a share is left. */
    anHour(at, union, here, now) {
      const hour = Math.floor(now / 3600);
      // One chance in eight each hour, which over 24 hours makes about three.
      const isFeast = shuffled([0, 1, 2, 3, 4, 5, 6, 7], union.guildId, hour)[0] === 0;
      // The hour picks both kind and sender: with four here, hour 9 gives kind 2 from `here[1]`,
      // hour 10 gives kind 1 from `here[2]`.
      if (isFeast) send(at, union, hour % 3 ? 1 : 2, here[hour % here.length]!, now);
      let hasChanged = isFeast;
      for (const envelope of lying(at, union, now)) {
        const players = memberIds(union).filter((id) => !companion(id) && !envelope.takers.includes(id)).length;
        const quick = here.find((id) => !envelope.takers.includes(id));
        // Companions take a share just while more are left than players still lack one. Of five
        // shares with one taken and three players waiting, 4 > 3 lets one go; then 3 <= 3 stops
        // it. An empty envelope is skipped by the same comparison.
        if (!quick || envelope.shares.length - envelope.takers.length <= players) continue;
        // Only the place is taken; no item is granted, unlike in `grab`.
        envelope.takers.push(quick);
        hasChanged = true;
      }
      if (hasChanged) tellUnion(at, union);
    },
    closed: (call, { guildId }) => envelopes(call).delete(guildId),
  },
  services: {
    Guild: {
      GetRedEnvelopes: (call) => ({ redEnvelopes: lying(call, ownUnion(call)).map((one) => infoOf(call, one)) }),
      GetRedEnvelopeInfo: (call, { id }) => ({ info: infoOf(call, find(call, id)) }),
      GrabRedEnvelope(call, { id }) {
        const envelope = find(call, id);
        // Having taken a share is checked first, so a taker hears that also once the envelope is
        // expired or empty.
        if (envelope.takers.includes(call.id)) throw new Refusal(RET.GuildRedEnvelopeHasGrab);
        if (envelope.expire <= call.now) throw new Refusal(RET.GuildRedEnvelopeExpire);
        if (isEmpty(envelope)) throw new Refusal(RET.GuildRedEnvelopeNoReward);
        if (!mayGrab(call)) throw new Refusal(RET.GuildGrabRedEnvelopeOverTimes);
        grab(call, envelope);
        tellUnion(call, ownUnion(call));
        return { info: infoOf(call, envelope) };
      },
      /** Whoever can still take a share today takes the first one. */
      SendRedEnvelope(call, { id = 0 }) {
        const union = ownUnion(call);
        const row = tab.unionRedbg[id];
        // The default id 0 and unknown ids have to fail here, before `row.item` is read and paid.
        if (!row) throw new Refusal(RET.Refused);
        pay(call, row.item, 1);
        const envelope = send(call, union, id, call.id);
        // A sender who has used up the day's grabs still sends; the first share then waits for
        // somebody else.
        if (mayGrab(call)) grab(call, envelope);
        tellUnion(call, union);
        return { info: infoOf(call, envelope) };
      },
      SendThanks(call, { id }) {
        const { sendThanks } = call.player.guildP;
        const { takers, from } = find(call, id);
        // The sender is shut out separately, because taking the first share usually makes them a
        // taker too.
        if (!takers.includes(call.id) || from === call.id) throw new Refusal(RET.GuildThankNoMe);
        // Checked before the limit, so a repeated thank gets this answer even when all three are
        // used.
        if (sendThanks.includes(id)) throw new Refusal(RET.GuildThankSame);
        if (sendThanks.length >= THANKS) throw new Refusal(RET.GuildThanksOverLimit);
        sendThanks.push(id);
        return undefined;
      },
    },
  },
} satisfies Feature;
