/*
 * Sets up sample states of the week's two screens: the default export holds the data a screen is
 * opened with, players the login record behind it.
 */
import type { Samples } from "#main/BaseView";
import type { Call } from "../../../server/Feature";
import type { SamplePlayers } from "../../sampleGame";

/**
 * Overwrites the first login entry, which must exist: week(4, 1, 2, 3) leaves only the fourth
 * slice waiting.
 */
const week =
  (login: number, ...ids: number[]) =>
  ({ player }: Call): void =>
    void Object.assign(player.act.login[0]!, { login, ids });

export default {
  SevenLoginView: undefined,
  "SevenLoginView:first": undefined,
  "SevenLoginView:eaten": undefined,
  "SevenLoginView:last": undefined,
  BigBannerShowDialog: { img: "7days_day2" },
  "BigBannerShowDialog:last": { img: "7days_day7" },
} satisfies Samples;

export const players: SamplePlayers = {
  SevenLoginView: week(4, 1, 2, 3),
  "SevenLoginView:first": week(1),
  "SevenLoginView:eaten": week(1, 1),
  "SevenLoginView:last": week(7, 1, 2, 3, 4, 5, 6),
};
