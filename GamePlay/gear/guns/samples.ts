import type { Samples } from "#main/BaseView";
import type { SamplePlayers } from "../../sampleGame";
import { lastStar } from "./starWorth";

const [POP, SODA, CONE] = [1000, 1001, 1003];
const withStars =
  (star: number, parts: number): SamplePlayers["GunInfoDialog"] =>
  ({ player: { heroes, bag } }) => {
    heroes.gun[POP]!.star = star;
    bag.items.push({ id: 113_000 + POP, count: parts });
  };

/** One star before it shoots in another way; far from there; with all stars. */
export const players: SamplePlayers = {
  "LairdDetailMainDialog:gun": withStars(4, 52),
  "LairdDetailMainDialog:stars": withStars(30, 7),
  GunInfoDialog: withStars(7, 12),
  gunUpShowDialog: withStars(12, 0),
  "gunUpShowDialog:plain": withStars(4, 0),
  LairdDetailDialog_Gun: withStars(11, 110),
};

const rises = () => ({ param: { id: POP }, change: lastStar(POP) });
export default {
  "LairdDetailMainDialog:gun": { id: 2 },
  "LairdDetailMainDialog:stars": { id: 2, gunId: POP },
  GunInfoDialog: { config: { id: POP } },
  LairdDetailDialog_Gun: { view: { gunId: POP, fire: () => {} } },
  gunUpShowDialog: rises,
  "gunUpShowDialog:plain": rises,
  gunMergeShowDialog: { param: { id: SODA, max: true } },
  "gunMergeShowDialog:new": { param: { id: POP } },
  "gunMergeShowDialog:secret": { param: { id: CONE, max: true } },
} satisfies Samples;
