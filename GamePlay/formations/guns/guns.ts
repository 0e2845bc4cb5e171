// The main guns to choose from for a team.
import { tab } from "#content/tab";
import { getModel } from "#main/ModelManager";
import { ask } from "#net/ask";
import type { FormationType } from "#shared/FormationType";
import { emptyTeam } from "#shared/teams";
import { getMainGunId } from "../../battle/fighters/sides";
import { type GunEntry, shownGuns } from "../../heroes/list/roster";

/** Where a team's gun comes from, and where the choice of another one is kept. */
export interface GunRack {
  /** The gun that the team has; 0 for none. */
  gunId: number;
  /** In place of the player's own. */
  guns?: readonly GunEntry[];
  /** Another team of the same formation has it. */
  isElsewhere?: (gunId: number) => boolean;
  /** It shines in this battle. */
  isAdvised?: (gunId: number) => boolean;
  /** `done` follows once the team has it. */
  take: (gunId: number, done: () => void) => void;
}

/** The player's guns for a formation with one team. What was never saved begins as the main line's team. */
export function ownGuns(type: FormationType, index = 0): GunRack {
  const team = getModel("FormationModel").getDataByType(type, true)?.[index] ?? emptyTeam();
  return {
    gunId: team.gunId,
    take: (gunId, done) => ask("FormationServer", "Save", { form: { type, team: [{ ...team, gunId }] } }, done),
  };
}

/** The team's own first, then the owned ones, then the best. */
export function gunsInRack({ gunId, guns = shownGuns() }: GunRack): GunEntry[] {
  const rank = ({ id, star }: GunEntry) => (id === gunId ? 2 : star ? 1 : 0);
  return [...guns].sort((a, b) => rank(b) - rank(a) || tab.heroBase[b.id]!.qu - tab.heroBase[a.id]!.qu);
}

/** The picture of what a gun shoots at a star. */
export function shotOf(gunId: number, star: number): string {
  const [bullet] = tab.mainGun[getMainGunId(gunId, star)]?.fe ?? tab.heroArt[tab.heroBase[gunId]!.art]!.fe!;
  return `tex/bullet/bullet/${tab.bulletEffect[bullet!]!.res}_1`;
}

/** The player has looked at new guns: their dots go everywhere. */
export function gunsSeen(): void {
  const heroes = getModel("HeroesModel");
  if (!heroes.formationPveNewGun) return;
  heroes.formationPveNewGun = false;
  getModel("FormationModel").reflashData();
}
