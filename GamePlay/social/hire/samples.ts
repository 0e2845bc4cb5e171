/*
 * Provides the data with which the hiring screens can be shown as samples. The default export
 * gives each screen its parameters, and `players` prepares the game behind some of them with
 * `busy`. "FriendView:first" has no such entry and so shows the stand without these hires.
 */
import type { Samples } from "#main/BaseView";
import { company } from "../../../server/company/company";
import type { Call } from "../../../server/Feature";
import { hire } from "../../../server/features/employ/work";
import type { SamplePlayers } from "../../sampleGame";
import { FriendType } from "../friends/friendTypes";
import { type EmployListParams, findPeople } from "./findPeople";

const HOUR = 3600;
/** Two at work, one of them asleep, and somebody who sips. */
const busy = (call: Call) => {
  const [one, two, employer] = [150, 121, 180].map((place) => company()[place]!.user.id) as [number, number, number];
  hire(call, one, call.id);
  hire(call, two, call.id);
  hire(call, call.id, employer);
  // The first helper was collected from 3 hours ago, the second 20 hours ago, which is what puts
  // the second to sleep.
  for (const [i, helper] of call.player.employ.employees.entries())
    Object.assign(helper, { takeDonateTime: call.now - (i ? 20 : 3) * HOUR, historyTotalDonate: 88_100 });
  call.player.employ.historyTotalCut = 48_200;
  call.own.hireNews = [];
};
/**
 * Turns the callback of findPeople into a promise; as a function, it asks only when the sample is
 * called for.
 */
const list = () => new Promise<EmployListParams>((found) => findPeople(found));

export default {
  "FriendView:hire": { page: FriendType.HAOYOUTUIJIAN },
  "FriendView:first": { page: FriendType.HAOYOUTUIJIAN },
  EmployLayer: {},
  EmployDialog: list,
  "EmployDialog:nobody": { info: {}, arr: [] },
} satisfies Samples;

export const players: SamplePlayers = { "FriendView:hire": busy, EmployLayer: busy };
