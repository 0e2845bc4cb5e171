/*
 * Base for screens that present one figure: a subclass names the picture in `figure()`, which is
 * listed for preloading and later shown by `enter`, with sound and a wall tinted by quality.
 */
import type { Prefab } from "#engine/prefab";
import type { Sprite } from "#engine/Sprite";
import { AudioManager } from "#main/AudioManager";
import { BaseView, ShowAnimType } from "#main/BaseView";
import { HeroesUtils } from "#shared/HeroesUtils";
import type { Figure } from "#uikit/pieces/Figure";

/** Somebody steps into the light of their quality. */
export abstract class Entrance<P extends Prefab<any, any>, D> extends BaseView<P, D> {
  override showAnimType: number = ShowAnimType.None;

  /**
   * Asked once for preloading and again in `enter`, so both answers must agree.
   */
  protected abstract figure(): string;

  /** Who steps forward should not come late. */
  override setEnterData(): void {
    this.preloadResList = [this.figure()];
  }
  protected enter({ wall, figure }: { wall: Sprite; figure: Figure }, quality: number): void {
    AudioManager.playSound("sound/starUp");
    wall.tint = HeroesUtils.qualityLight(quality);
    figure.show(this.figure());
  }
}
