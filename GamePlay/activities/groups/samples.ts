/*
 * Sets up sample states for one layer, whose variants are told apart by the suffix after the
 * colon. The three maps share their keys: one gives the page, one the player's record, one the
 * day.
 */
import type { Samples } from "#main/BaseView";
import type { Call } from "../../../server/Feature";
import type { SampleDays, SamplePlayers } from "../../sampleGame";
import { samplePage } from "../samplePage";

/**
 * Writes into the first sign record, which must exist already; fields not named here stay.
 */
const week =
  (openDays: number, loginDays: number, signDays: number[], reSignDays: number[] = []) =>
  ({ player }: Call): void =>
    void Object.assign(player.act.sign[0]!, { openDays, loginDays, signDays, reSignDays });

export default {
  ActCampSignLayer: samplePage(8),
  "ActCampSignLayer:kungfu": samplePage(9),
  "ActCampSignLayer:trend": samplePage(10),
  "ActCampSignLayer:travel": samplePage(11),
} satisfies Samples;
export const players: SamplePlayers = {
  ActCampSignLayer: week(5, 3, [1, 2]),
  "ActCampSignLayer:kungfu": week(1, 1, []),
  "ActCampSignLayer:trend": week(4, 2, [1, 2]),
  "ActCampSignLayer:travel": week(7, 6, [1, 2, 4, 5, 6], [3]),
};
export const days: SampleDays = {
  ActCampSignLayer: 20,
  "ActCampSignLayer:kungfu": 30,
  "ActCampSignLayer:trend": 47,
  "ActCampSignLayer:travel": 64,
};
