/*
 * Prepares players and opening data for the skin screens. The first player has the pajamas lying
 * there as false, the second has them as true and wears them, so the page can be seen in both
 * states.
 */
import type { Samples } from "#main/BaseView";
import type { SamplePlayers } from "../../sampleGame";

const [HERO, PAJAMAS, LION] = [105, 115003, 115004];

export const players: SamplePlayers = {
  HeroDetailDialog_Skin: ({ player }) => void (player.skin.items[PAJAMAS] = false),
  "HeroDetailDialog:skin"({ player: { skin, heroes } }) {
    skin.items[PAJAMAS] = true;
    heroes.hero[HERO]!.skinId = PAJAMAS;
  },
};

export default {
  HeroDetailDialog_Skin: { view: { heroId: HERO } },
  "HeroDetailDialog:skin": { id: HERO },
  HeroesSkinShowView: { skinId: LION },
} satisfies Samples;
