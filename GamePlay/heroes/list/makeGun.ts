import { ShowView } from "#main/BaseView";
import { ask } from "#net/ask";
import { showPowerChange } from "#uikit/rewards";

/** All parts are there: the gun is made and introduces itself. */
export function makeGun(id: number, made: () => void): void {
  const done = () => {
    made();
    showPowerChange();
  };
  ask("HeroesServer", "GunMerge", { id }, () =>
    ShowView("heroesView", "gunMergeShowDialog", { param: { id } }, undefined, done),
  );
}
