/*
 * Sample data for showing the equipment screens. The functions in players change a sample player
 * in place, and the default export holds what the views are opened with. Both are keyed by the
 * name of a view, with a variant after a colon where one view is shown in several states.
 */
import { PRAISE } from "#content/items";
import type { Samples } from "#main/BaseView";
import type { SamplePlayers } from "../../sampleGame";
import type { Equip } from "./equipRules";

/**
 * Ids follow the position, so the order of the pairs matters: the first gets id 1, the fourth id
 * 4.
 */
const pieces = (...all: [level: number, quality: number][]): Equip[] =>
  all.map(([level, quality], i) => ({ id: i + 1, level, quality }));
/**
 * The percent goes into both rows of attr: master(2, 3) gives [1, 3] and [5, 3].
 */
const master = (masterLev: number, percent: number) => ({
  masterLev,
  qu: masterLev,
  qualityTab: [],
  attr: [
    [1, percent],
    [5, percent],
  ] as [number, number][],
});

/** One seat waits for its fourth piece, one has everything, one has just begun. */
const dressed: SamplePlayers["EquipMainLayer"] = ({ player: { heroes, bag } }) => {
  const wears: { [seat: number]: Equip[] } = {
    1: pieces([20, 2], [20, 2], [20, 2], [20, 2]),
    2: pieces([5, 1], [4, 1], [4, 1], [4, 1]),
    3: pieces([55, 5], [55, 4], [55, 5], [55, 5]),
    4: pieces([80, 6], [80, 6], [80, 6], [80, 6]),
    5: pieces([34, 3], [30, 3], [33, 3], [31, 3]),
    6: pieces([78, 5], [78, 5], [78, 5], [78, 5]),
  };
  // Replaces the pieces of a seat as a whole; the seat must already be in the sample grids.
  for (const seat in wears) heroes.grids[seat]!.equips = wears[seat]!;
  // Only changes a count, so the sample bag needs an entry for PRAISE beforehand.
  bag.items.find(({ id }) => id === PRAISE)!.count = 38_500;
};

export const players: SamplePlayers = {
  EquipMainLayer: dressed,
  "HeroesView:gear": dressed,
  "HeroDetailDialog:gear": dressed,
  HeroDetailDialog_Equip: dressed,
  SingleEquipUpDialog: dressed,
  "SingleEquipUpDialog:quality": dressed,
  EquipUpQuConfirmDialog: dressed,
  EquipMasterInfoDialog: dressed,
  "EquipMasterInfoDialog:top": dressed,
  "EquipMainLayer:nobody": ({ player }) => {
    // An empty grid takes whoever stood in the first place of the first team away.
    player.forms.forms[0]!.team[0]!.grid = {};
  },
};

/**
 * satisfies checks the entries against Samples but keeps their own types. The last entry steps
 * from master level 2 to 3, and its percent from 3 to 5.
 */
export default {
  EquipMainLayer: {},
  "EquipMainLayer:nobody": {},
  "HeroesView:gear": undefined,
  "HeroDetailDialog:gear": { id: 102 },
  HeroDetailDialog_Equip: { view: { heroId: 102 } },
  SingleEquipUpDialog: { heroId: 104, index: 0, equipGridId: 1, gridId: 5, equips: [] },
  "SingleEquipUpDialog:quality": { heroId: 102, index: 1, equipGridId: 2, gridId: 3, equips: [] },
  EquipUpQuConfirmDialog: { heroId: 102, index: 1, callBack: () => {} },
  EquipMasterInfoDialog: { heroId: 102 },
  "EquipMasterInfoDialog:top": { heroId: 103 },
  EquipUpQuSucessDialog: { masterLev: 3, oldData: master(2, 3), newData: master(3, 5), masterData: master(3, 5) },
} satisfies Samples;
