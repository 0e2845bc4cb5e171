/*
 * Provides sample data, sample times and sample players for the envelope dialogs, under keys that
 * name a screen and, after a colon, one of its states. The data is what a dialog is opened with,
 * while the player entries prepare the server's side, so a state often needs both. Envelopes in
 * the list come from the sample server; the single one is put together by hand from real guild
 * members.
 */
import { COIN_ENVELOPE, GUILD_ENVELOPE, MEDAL_ENVELOPE } from "#content/items";
import type { Samples } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import { ask } from "#net/ask";
import type { AvatarInfo, RedEnvelope } from "#proto/gen/messages";
import type { Call } from "../../../server/Feature";
import { liveAnHour } from "../../../server/features/guild/company";
import { credit } from "../../../server/features/items";
import type { SamplePlayers, SampleTimes } from "../../sampleGame";
import { inGuild } from "../sampleMember";

const lying = () =>
  new Promise<{ redEnvelopes: RedEnvelope[] }>((done) =>
    ask("GuildServer", "GetRedEnvelopes", {}, ({ redEnvelopes }) => done({ redEnvelopes })),
  );
/** As it is once everybody has had a share, the player first. */
async function one(isTaken: boolean): Promise<RedEnvelope> {
  // The list itself is not used; only the wait for the answer matters here.
  await lying();
  const user = getModel("UserModel");
  // Each with a face of their own.
  const faces = new Map((getModel("UnionModel").guild.show ?? []).map((one) => [one.avatarInfo?.avatar, one]));
  // The map holds one member for each avatar, the last one found, and at most five are taken.
  // Their shares below add up to 1000.
  const people = [...faces.values()].slice(0, 5);
  const takers = people.map(({ name, avatarInfo }, i) => ({ name, avatarInfo, num: [214, 96, 321, 187, 182][i]! }));
  // The first of them is the sender as well as a taker. If the player is to have a share, the
  // second taker gets their name and face, because the dialog finds the player by name; that share
  // is 96.
  const [sender] = people;
  if (isTaken)
    Object.assign(takers[1]!, {
      name: user.getDataByKey("user")?.name,
      avatarInfo: user.getAvatarInfo() as AvatarInfo,
    });
  return {
    id: 1,
    tbId: 1,
    from: { name: sender?.name ?? "", avatarInfo: sender?.avatarInfo },
    expire: user.getServerTime() + 3600,
    selfTaken: isTaken,
    takers,
  };
}

/**
 * "give" and "empty" open with the same empty list. What tells them apart is the bag: three
 * envelopes in it make the dialog start on the giving tab.
 */
export default {
  UnionRedEnvelopeDialog: lying,
  "UnionRedEnvelopeDialog:give": { redEnvelopes: [] },
  "UnionRedEnvelopeDialog:empty": { redEnvelopes: [] },
  UnionGetRedEnvelopeDialog: async () => ({ info: await one(true), redEnvelopeType: 2 as const }),
  "UnionGetRedEnvelopeDialog:nothing": async () => ({ info: await one(false), redEnvelopeType: 2 as const }),
} satisfies Samples;

const member = (call: Call) => void inGuild(call);
/** The company had something to celebrate. */
const treated = (call: Call) => {
  inGuild(call);
  // Lives through the past day from the oldest hour to the newest: 22 hours ago first, 1 hour ago
  // last.
  for (let hour = 22; hour; hour--) liveAnHour(call, call.now - 3600 * hour);
};
/** On that day somebody had. */
const TREAT = "2027-03-10 20:00";
export const times: SampleTimes = { "MainView:envelope": TREAT, UnionRedEnvelopeDialog: TREAT };
export const players: SamplePlayers = {
  "MainView:envelope": treated,
  UnionRedEnvelopeDialog: treated,
  "UnionRedEnvelopeDialog:give": (call) => {
    inGuild(call);
    for (const item of [COIN_ENVELOPE, GUILD_ENVELOPE, MEDAL_ENVELOPE]) credit(call, item, 1);
  },
  "UnionRedEnvelopeDialog:empty": member,
  UnionGetRedEnvelopeDialog: member,
  "UnionGetRedEnvelopeDialog:nothing": member,
};
