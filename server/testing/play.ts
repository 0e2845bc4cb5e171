import { testPlatform } from "#engine/platform/none";
import { speak } from "#testing";
import type { Call } from "../Feature";
import { type Play, serve } from "./serve";

export type { Play };

/** The whole game, and in it a new player, logged in; `firstDay` may give them things. */
export function play(firstDay?: (call: Call) => void): Play {
  speak("Chinese");
  return serve(() => testPlatform().now(), { firstDay });
}
