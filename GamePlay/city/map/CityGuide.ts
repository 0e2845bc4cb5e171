import { tab } from "#content/tab";
import { platform } from "#engine/platform";
import type { Ui } from "#engine/prefab";
import { I18N, Lang } from "#main/text";
import type prefab from "../CityBuildView.prefab";

/** Words for newcomers, one after the other: each is said once on a device. */
export class CityGuide {
  /** What must not go yet. */
  private stays = false;

  /** `top`: where there is room for it now. */
  constructor(
    private readonly ui: Pick<Ui<typeof prefab>, "guide" | "who" | "speaker" | "told">,
    private readonly top: () => number,
  ) {
    ui.guide.onTap(() => this.hide(true));
  }
  get isShown(): boolean {
    return this.ui.guide.visible;
  }
  wasSaid(key: string): boolean {
    return platform.storage.get(key) === "true";
  }
  /** `stays`: only a tap on it, or `hide(true)`, ends it at first. */
  offer(key: string, talk: number, stays = false): void {
    if (this.isShown || this.wasSaid(key)) return;
    platform.storage.set(key, "true");
    const { image, name, cn } = tab.talk[talk]!;
    const { ui } = this;
    ui.who.pic = `tex/ui/heroIcon/${image}`;
    ui.speaker.text = I18N(name);
    ui.told.text = Lang(cn);
    ui.guide.node.replace({ top: this.top() });
    ui.guide.visible = true;
    this.stays = stays;
  }
  mayGo(): void {
    this.stays = false;
  }
  hide(surely = false): void {
    if (this.stays && !surely) return;
    this.stays = false;
    this.ui.guide.visible = false;
  }
}
