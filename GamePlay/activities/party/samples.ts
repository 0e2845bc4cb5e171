/*
 * Makes guests for three states of the page: amid the party, on its first day and on its last.
 * Each starts from a sample player, goes through the server's own logins and then has progress,
 * claims and candy set by hand.
 */
import { CANDY } from "#content/items";
import type { Samples } from "#main/BaseView";
import type { Call } from "../../../server/Feature";
import activities from "../../../server/features/activities";
import carnival from "../../../server/features/carnival";
import { credit } from "../../../server/features/items";
import type { SamplePlayers } from "../../sampleGame";
import { samplePage } from "../samplePage";

const PARTY = 4;
const DAY = 86_400;

/** On a day of the party, with so much candy; the gifts up to `taken` are gone. */
const guest =
  (day: number, candy: number, taken: number) =>
  (call: Call): void => {
    const { act, user } = call.player;
    // The party opens on a player's third day, so its day 4 needs an account made 5 days ago. The
    // logins below must find this date already moved.
    user.createTime -= (day + 1) * DAY;
    activities.login(call);
    carnival.login(call);
    const [party] = act.Carnival;
    party!.hasTaken = Array.from({ length: taken }, (_, i) => i + 1);
    for (const [i, { progs }] of party!.task.jobs.entries()) progs[0]!.prog = [9, 99, 1, 0, 3, 1][i % 6]!;
    // At six jobs a day, day 4 marks 19 as taken: all of three days and the first of the fourth.
    for (const job of party!.task.jobs.slice(0, 6 * day - 5)) job.hasTake = true;
    credit(call, CANDY, candy);
  };

export default {
  ActCarnivalLayer: samplePage(PARTY),
  "ActCarnivalLayer:first": samplePage(PARTY),
  "ActCarnivalLayer:last": samplePage(PARTY),
} satisfies Samples;
export const players: SamplePlayers = {
  ActCarnivalLayer: guest(4, 160, 3),
  "ActCarnivalLayer:first": guest(1, 0, 0),
  "ActCarnivalLayer:last": guest(7, 330, 6),
};
