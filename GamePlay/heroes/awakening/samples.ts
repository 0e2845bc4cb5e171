/*
 * Supplies what is needed to open the hero dialogs as samples. `players` holds functions that
 * bring a player into the right state, the default export holds the data each dialog opens with,
 * and the two are matched by key. A suffix after the colon keeps several samples of one dialog
 * apart. A sample that needs no special state, such as `HeroStartHangDialog`, has opening data
 * only.
 */
import { tab } from "#content/tab";
import type { Samples } from "#main/BaseView";
import type { SamplePlayers } from "../../sampleGame";

const HERO = 102;
/** The hero has the last star, stands at this awakening, and has so many fragments. */
const awake =
  (HeroAwakenId: number, HeroAwakenProgress: number, fragments = 46): SamplePlayers["HeroDetailDialog_Hang"] =>
  ({ player }) => {
    Object.assign(player.heroes.hero[HERO]!, { star: 30, HeroAwakenId, HeroAwakenProgress });
    // Added to what the bag already holds, not put in its place.
    player.bag.items.push({ id: tab.heroBase[HERO]!.fr!, count: fragments });
  };
const hint = <D>(data: D) => ({
  data,
  targetNode: undefined,
  parentNode: undefined as never,
  updateCall: () => {},
  closeCall: () => {},
});

/**
 * With six awakenings to a stage, 12, 18, 24 and 30 are the pots of stages 2 to 5, while 10 is the
 * fourth dish of stage 2 and 16 the fourth of stage 3.
 */
export const players: SamplePlayers = {
  "HeroDetailDialog:last": awake(0, 0),
  "HeroDetailDialog:awake": awake(10, 3),
  HeroDetailDialog_Hang: awake(24, 2, 9),
  "HeroDetailDialog:pot": awake(12, 5),
  "HeroDetailDialog:legend": awake(30, 5),
  ComHeroHangHint: awake(16, 2),
  HeroesStageHangDialog: awake(18, 5),
  HeroesStarUpDialog: ({ player }) => void (player.heroes.hero[101]!.star = 20),
  /** The next star turns a skill into a greater one. */
  "HeroDetailDialog:greater"({ player }) {
    player.heroes.hero[101]!.star = 8;
    player.bag.items.push({ id: tab.heroBase[101]!.fr!, count: 100 });
  },
};

export default {
  "HeroDetailDialog:last": { id: HERO },
  "HeroDetailDialog:greater": { id: 101 },
  "HeroDetailDialog:awake": { id: HERO },
  "HeroDetailDialog:pot": { id: HERO },
  "HeroDetailDialog:legend": { id: HERO },
  HeroDetailDialog_Hang: { view: { heroId: HERO } },
  ComHeroHangHint: hint({ id: HERO }),
  HeroStartHangDialog: { id: HERO, stage: 2 },
  HeroesStageHangDialog: { id: HERO },
  HeroesStarUpDialog: { id: 101, gift: { text: "", slot: 1 } },
} satisfies Samples;
