// Makes the pieces of the cards known to prefabs.

import { Setting } from "#content/tab";
import { Piece, registerKinds } from "#engine/build";
import type { Names } from "#engine/prefab";
import { getModel } from "#main/ModelManager";
import type { AvatarInfo, ServerFighterInfo } from "#proto/gen/messages";
import { faceLook } from "#uikit/icons/faceLook";
import { setHeadPicByAvatarInfo } from "#uikit/icons/head";
import { setPowerNumberShow } from "#uikit/numbers";
import { playerName } from "#uikit/playerName";
import type { panKids, shiftKids } from "./parts";

class Pan extends Piece<Names<typeof panKids>> {
  show(name: string, avatar: Partial<AvatarInfo> | undefined, power = 0): void {
    this.ui.name.text = playerName(name);
    this.ui.power.text = setPowerNumberShow(power);
    setHeadPicByAvatarInfo(this.ui.head, avatar);
  }
}

/** Seats in the order in which they are listed. */
const ORDER = 4413;

class Shift extends Piece<Names<ReturnType<typeof shiftKids>>> {
  /**
   * May be called with nothing, for a duelist who lacks a team: it then shows zero power, no
   * faces, no gun and nobody at the counter.
   */
  show({ id, hero = {}, laird, mainGunId = 0, guns = {}, ftPower = 0 }: Partial<ServerFighterInfo> = {}): void {
    const { ui } = this;
    // Empty seats are left out, so heroes in the second and fifth seats listed become faces 0 and
    // 1, with no gap between.
    const seated = Setting[ORDER].flatMap((seat) => hero[seat] ?? []);
    const otherPlayer = id !== getModel("UserModel").getUserId();
    ui.power.text = setPowerNumberShow(ftPower);
    ui.heroes.show(seated, ({ face }, { id: itemId = 0, level, star, skinId, HeroAwakenId: hangCode }) =>
      face.show({
        ...faceLook({ itemId, level, star, skinId, hangCode, otherPlayer }),
        camp: undefined,
        job: undefined,
      }),
    );
    // The gun needs both its id and a laird, whose level it shows.
    ui.gun.visible = !!laird && !!mainGunId;
    if (ui.gun.visible) ui.gun.show(faceLook({ itemId: mainGunId, level: laird?.level, star: guns[mainGunId]?.star }));
    for (const [i, place] of [ui.first, ui.second].entries()) {
      // With fewer than two heroes this is undefined, and the empty picture below clears the
      // place.
      const who = seated[i];
      const art = who && getModel("HeroesModel").getHeroArtByHeroId(who.id ?? 0, 2, who.skinId)?.art;
      place.pic = art ? `tex/ui/formation/stand/${art}` : "";
    }
  }
}

/**
 * The keys must be the names that parts.ts passes to piece.
 */
const pieces = { Pan, Shift };
type Registered = typeof pieces;
declare module "#engine/prefab" {
  interface Pieces extends Registered {}
}
// Runs when this module is imported, which has to happen before a prefab with these pieces is
// built.
registerKinds(pieces);
