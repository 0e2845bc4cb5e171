/*
 * Supplies sample inputs for the fair's dialogs and sample players to open them with. Both maps
 * use the same keys: a dialog's name, with a variant after a colon where one is wanted. The
 * functions for players change the call's player in place.
 */
import { CAMP_TICKET, FAIR_TICKET } from "#content/items";
import { tab } from "#content/tab";
import type { Samples } from "#main/BaseView";
import type { Call } from "../../../server/Feature";
import { grant } from "../../../server/features/items";
import type { SamplePlayers } from "../../sampleGame";
import { OPEN_FAIR } from "./fairRules";

/** The video for a hire. */
const HIRE = 2;
/** Has hired so many there. */
function hired({ player: { drawHeroes } }: Call, drawId: number, times: number, free = 1): void {
  drawHeroes.heroes.push({ drawId, times, free, one: 0, ten: 0, redTimes: 0, exgTimes: 0 });
}
/**
 * Leaves the player with 72 hires in the open fair and with tickets of both kinds.
 */
function regular(call: Call): void {
  hired(call, OPEN_FAIR, 72);
  grant(call, [
    [FAIR_TICKET, 24],
    [CAMP_TICKET, 12],
  ]);
}

export default {
  DrawCardDialog: { thrIdx: 1 },
  "DrawCardDialog:new": { thrIdx: 1 },
  "DrawCardDialog:videos": { thrIdx: 1 },
  "DrawCardDialog:camp": { thrIdx: 2 },
  DrawCardSpine: { times: 10, quality: 4 },
  "DrawCardSpine:one": { times: 1, quality: 3 },
  DrawCardNodeShowUP: { oldLevel: 2 },
  DrawChooseDrawIdDialog: undefined,
  DrawShowPercentArrowDialog: {},
  "DrawShowPercentArrowDialog:camp": { camp: 4 },
  // A function, so the odds are read from the tables when the sample is wanted, not while the
  // module loads. Quality is one above the group: group 3 is coloured as quality 4.
  DrawShowPercentDialog: async () => {
    const [{ levelRows }, { Lang }] = await Promise.all([import("./fairRules"), import("#main/text")]);
    const groups = { name: (group: number) => Lang(`HEROQU_${group}`), quality: (group: number) => group + 1 };
    return {
      groups,
      pages: [
        { name: "招聘会", odds: levelRows()[5]! },
        { name: "宝箱", odds: levelRows()[1]! },
      ],
    };
  },
} satisfies Samples;

export const players: SamplePlayers = {
  DrawCardDialog: regular,
  "DrawCardDialog:camp": regular,
  "DrawCardDialog:videos": ({ player }) => void player.switch.ids.push(tab.advertiseAdd[HIRE]!.systemSwitch),
  DrawCardNodeShowUP: regular,
  DrawChooseDrawIdDialog: regular,
  DrawShowPercentArrowDialog: regular,
};
