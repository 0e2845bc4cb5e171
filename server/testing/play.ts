import { testPlatform } from "#engine/platform/none";
import { ModelManager } from "#main/ModelManager";
import { ViewManager } from "#main/ViewManager";
import { errors, speak } from "#testing";
import { keepSeen } from "../../GamePlay/shop/starter/seen";
import type { Call } from "../Feature";
import { type Play, serve, startingAt } from "./serve";

export type { Play };

const DAY = 86_400;

/**
 * The whole game, and in it a new player, logged in; `firstDay` may give them things. `day`: of the server, which opens
 * today; `time`: by its clock, as "2027-03-13 19:58", for whatever has a season.
 */
export function play(firstDay?: (call: Call) => void, day = 1, time?: string): Play {
  speak("Chinese");
  const passed = () => testPlatform().now();
  const now = time ? startingAt(time, passed) : passed;
  const openTime = day > 1 ? Math.floor(now() / 1000) - (day - 1) * DAY : undefined;
  const game = serve(now, { firstDay, openTime });
  // What shows itself to everybody once would lie over what a test looks at.
  keepSeen();
  return game;
}
/** The same for each test: what an earlier one opened, knew or complained about is gone. */
export function playAnew(...how: Parameters<typeof play>): Play {
  ViewManager.Instance().returnLogin();
  ModelManager.reset();
  errors.length = 0;
  return play(...how);
}
