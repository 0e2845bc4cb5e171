import type { Samples } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import { ask } from "#net/ask";
import type { SC_GetMembers, SC_GetRequests, SC_ListGuild } from "#proto/gen/messages";
import type { Call } from "../../server/Feature";
import { settle } from "../../server/features/guild/company";
import type { SamplePlayers } from "../sampleGame";
import { inGuild } from "./sampleMember";
import { UnionLevel } from "./titles";

/** As its tab opens: the guild comes first. */
const village = () =>
  new Promise<object>((done) =>
    ask("GuildServer", "GetInfo", { id: getModel("UnionModel").getOwnUnionId() }, () => done({})),
  );
/** Of the player's guild, or of the first one. */
const hall = () =>
  new Promise<SC_GetMembers>((done) =>
    ask("GuildServer", "GetMembers", { id: getModel("UnionModel").getOwnUnionId() || 1 }, done),
  );
const asking = () =>
  new Promise<Pick<SC_GetRequests, "players" | "guildInfo">>((done) =>
    ask("GuildServer", "GetRequests", {}, ({ players, guildInfo }) => done({ players, guildInfo })),
  );
const guilds = () =>
  new Promise<SC_ListGuild>((done) => ask("GuildServer", "List", { index: 0, canJoin: false }, done));

export default {
  UnionMainView: village,
  UnionHallDialog: hall,
  "UnionHallDialog:quiet": hall,
  UnionRequestDialog: asking,
  "UnionRequestDialog:empty": asking,
  UnionSearchDialog: guilds,
  UnionChangeHeadDialog: undefined,
  "UnionCreateTabView:own": { founds: true },
} satisfies Samples;

const livingIn = (area: number) => (call: Call) => {
  inGuild(call).area = area;
};
/** Three of the company are at the door. */
const asked = (call: Call) => {
  const union = inGuild(call, UnionLevel.FUHUIZHANG);
  union.limit.confirm = true;
  for (const id of [1053, 1057, 1061]) union.requests[id] = call.now;
};
const member = (call: Call) => void inGuild(call);

export const players: SamplePlayers = {
  UnionMainView: livingIn(4),
  "UnionMainView:spring": livingIn(1),
  "UnionMainView:autumn": livingIn(2),
  "UnionMainView:summer": livingIn(3),
  UnionHallDialog: asked,
  "UnionHallDialog:other": settle,
  "UnionHallDialog:quiet": member,
  UnionRequestDialog: asked,
  "UnionRequestDialog:empty": member,
  UnionSearchDialog: member,
  UnionCreateTabView: settle,
  "UnionCreateTabView:member": member,
  UnionCSView: member,
  UnionSettingDialog: member,
  UnionChangeHeadDialog: member,
  UnionCADialog: member,
  EditUnionNameDialog: member,
  EditUnionNoticeDialog: member,
};
