import { tab } from "#content/tab";
import { Piece } from "#engine/build";
import type { Names } from "#engine/prefab";
import { stopTweens, tween } from "#engine/tween";
import { getModel } from "#main/ModelManager";
import type { HeroRecord } from "../../../heroes/models/records";
import { EquipCode } from "../equipRules";
import type { gearWallKids } from "../parts";

/** In seconds: the lights run from a piece to the badge. */
const RUN = 0.4;
const numbers = [1, 2, 3, 4] as const;

/** What the hero's seat has: each piece, its light when it is further than the badge, and the badge itself. */
export class GearWall extends Piece<Names<typeof gearWallKids>> {
  private heroId = 0;
  private master = 0;
  private lit: readonly boolean[] = [];

  /** True when the badge has risen since the last time. */
  show(hero: HeroRecord, taps: { piece: (index: number) => void; badge: () => void }): boolean {
    const { ui } = this;
    const heroes = getModel("HeroesModel");
    const same = hero.id === this.heroId;
    const worn = heroes.getHeroEquipId(hero).equips;
    const { weaponSingle } = heroes.getEquipAttr(hero);
    const { masterLev, qualityTab } = heroes.getEquipMasterData(hero);
    for (const n of numbers) {
      const hook = ui[`piece${n}`];
      const piece = worn[n - 1];
      hook.visible = !!piece;
      if (!piece) continue;
      const attribute = weaponSingle[n - 1]!.findIndex((value) => value > 0);
      const [code, enough] = heroes.getSingleEquipCanUp(hero.equips[n - 1]!);
      const up = enough && (code === EquipCode.Level || code === EquipCode.Quality);
      hook.show({ piece, attribute: Math.max(attribute, 1), worth: weaponSingle[n - 1]![attribute] ?? 0, up }, same);
      hook.onTap(() => taps.piece(n - 1));
    }
    ui.badge.onTap(taps.badge);
    const risen = same && masterLev > this.master;
    const top = masterLev === Object.keys(tab.weaponM).length;
    const lit = numbers.map((n) => top || qualityTab.includes(n - 1));
    if (risen) this.celebrate(masterLev, lit);
    else {
      ui.badge.show(masterLev);
      this.light(lit, same);
    }
    Object.assign(this, { heroId: hero.id, master: masterLev, lit });
    return risen;
  }
  /** All four are lit for a moment; then the badge takes their light and counts higher. */
  private celebrate(level: number, then: readonly boolean[]): void {
    this.light([true, true, true, true], true);
    tween(this)
      .delay(RUN)
      .call(() => this.ui.badge.rise(level))
      .delay(RUN)
      .call(() => this.light(then, false))
      .start();
  }
  private light(lit: readonly boolean[], moving: boolean): void {
    for (const [i, n] of numbers.entries()) {
      const lights = this.ui[`lights${n}`];
      const kind = n === 1 || n === 3 ? "bar" : "column";
      stopTweens(lights);
      lights.visible = lit[i]!;
      if (lit[i] && moving && !this.lit[i])
        tween(lights)
          .run(RUN, (t) => lights.setFill(kind, kind === "bar" ? 0 : 1 - t, t))
          .start();
      else lights.setFill(undefined);
    }
  }
}
