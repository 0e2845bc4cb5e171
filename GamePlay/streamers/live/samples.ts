import { BEA, FOX, GRAN, LILLY, MAX, NATE, PETE, SID } from "#content/streamers";
import type { Samples } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import type { Call } from "../../../server/Feature";
import { joins } from "../../../server/features/vtuber";
import type { SamplePlayers } from "../../sampleGame";
import { beginner, producer } from "../samples";

const SHOWS = 2;
const best = () => getModel("VtuberModel").getMaxLiveEffectFormations();

/** The first one is here, and nobody has been on air yet. */
const first = (call: Call): void => {
  beginner(call);
  joins(call, MAX);
};
/** Four had a show, and Cone Crab wants to have a bath. */
const surprised = (call: Call): void => {
  producer(call);
  call.player.live.onlineStreamers = { onlineStreamers: [LILLY, NATE, MAX, SID] };
  call.player.live.speTrigger = { speTrigger: [1] };
};
/** Everybody is on air. */
const full = (call: Call): void => {
  producer(call);
  for (const id of [BEA, PETE, GRAN, FOX]) joins(call, id).level = 15;
  call.player.live.onlineStreamers = { onlineStreamers: [BEA, NATE, MAX, LILLY, GRAN, FOX, PETE, SID] };
};

export default {
  VtuberLiveLayer: {},
  "VtuberMainView:stage": { jumpIndex: SHOWS },
  "VtuberMainView:surprise": { jumpIndex: SHOWS },
  "VtuberMainView:onAir": { jumpIndex: SHOWS },
  VtuberLiveChooseDialog: () => ({ currentVtubers: best(), updateLiveLayerCallback: () => {} }),
  VtuberLiveRewardDialog: () => ({ vtubers: best() }),
  VtuberLiveSpecialEventDialog: { id: 4 },
} satisfies Samples;

export const players: SamplePlayers = {
  VtuberLiveLayer: producer,
  "VtuberMainView:stage": first,
  "VtuberMainView:surprise": surprised,
  "VtuberMainView:onAir": full,
  VtuberLiveChooseDialog: producer,
  VtuberLiveRewardDialog: producer,
};
