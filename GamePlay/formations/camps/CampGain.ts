/*
 * Pops up a banner with a camp's name and the attribute gains of the tier its count has reached,
 * then fades and hides itself.
 */
import { tab } from "#content/tab";
import { Piece } from "#engine/build";
import type { Names } from "#engine/prefab";
import { stopTweens, tween } from "#engine/tween";
import { Lang } from "#main/text";
import { attributeText } from "../../heroes/attributeText";
import type { CampLook } from "./campLooks";
import type { campGainKids } from "./parts";
import { pills, tierReached, tiersOf } from "./tiers";

const [COME, STAY, GO] = [0.25, 1.8, 0.3];

export class CampGain extends Piece<Names<typeof campGainKids>> {
  tell({ camp, count }: CampLook): void {
    const { node, ui } = this;
    const tier = tierReached(camp, count);
    // Tiers count from 1, the list from 0: tier 2 reads entry 1. Tier 0 has no entry and throws,
    // so call this only once a tier is reached.
    const gains = tiersOf(camp)[tier - 1]!.map(([, attribute, value]) => attributeText(attribute, value));
    ui.gain.text = [Lang(tab.camp[camp]!.name), ...gains].join("  ");
    this.pic = pills[tier]!;
    this.visible = true;
    stopTweens(node);
    // The last fade ended at 0.
    node.opacity = 255;
    node.scale = 0;
    tween(node)
      .to(COME, { scale: 1 }, "backOut")
      .delay(STAY)
      .to(GO, { opacity: 0 })
      .call(() => {
        this.visible = false;
      })
      .start();
  }
}
