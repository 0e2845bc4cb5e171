/*
 * Shows a dropped picture that can be dragged, zoomed and recoloured, and pauses the battle
 * meanwhile. Choosing a mode swaps the material, renames the first three channels and goes back to
 * that mode's plain colour. Sliders and resets both end in `show`, which brings the sprite, the
 * numbers and the bars in line with `colour`.
 */
import type { Touch } from "#engine/input";
import type { Material } from "#engine/Sprite";
import { BaseView } from "#main/BaseView";
import type { DroppedPicture } from "#main/dropped";
import type prefab from "./FB_PictureView.prefab";
import { say } from "./words";

type Colour = readonly [r: number, g: number, b: number, a: number];
interface Mode {
  title: string;
  material: Material;
  /** What the first three channels are. */
  names: readonly [string, string, string];
  /** Changes nothing. */
  plain: Colour;
}
const rgb = ["R", "G", "B"] as const;
/**
 * The order is that of the toggles: the first mode belongs to `Toggle1`, and the third, with which
 * the view starts, to `Toggle3`.
 */
const modes: readonly Mode[] = [
  { title: "色相/饱和度", material: "hsb", names: ["色相", "饱和", "亮度"], plain: [128, 64, 128, 255] },
  { title: "HDR", material: "hdr", names: rgb, plain: [32, 32, 32, 255] },
  { title: "普通", material: "", names: rgb, plain: [255, 255, 255, 255] },
];
const channels = [1, 2, 3, 4] as const;
const NOTCH = { up: 1.05, down: 0.95 };

/**
 * The command is given no state, so calls have to come in pairs: one on opening, one at the end.
 * Without a global DebugFunction nothing happens.
 */
const togglePause = () => (globalThis as { DebugFunction?: (name: string) => void }).DebugFunction?.("PauseBattle");

/** Pictures that were dropped on the window, as the game draws them: to drag, to zoom by wheel, and to colour. */
export class FB_PictureView extends BaseView<typeof prefab, { sfs: DroppedPicture[] }> {
  private mode = modes[2]!;
  private colour: [number, number, number, number] = [255, 255, 255, 255];
  private scale = 1;

  override oninit(): void {
    const { ui, inData } = this;
    togglePause();
    this.atEnd(togglePause, "pause");
    // Only the first picture is shown, and there has to be one: an empty list would throw here.
    const [{ url, w, h }] = inData.sfs as [DroppedPicture];
    ui.sprite.url = url;
    ui.lb1.text = `${say("尺寸")}: ${w}x${h}`;
    // A factor of 1 leaves the scale as it is but writes the label.
    this.zoom(1);
    this.reset();
    this.node.touch = {
      start: () => true,
      move: ({ dx, dy }: Touch) => ui.sprite.node.setPositionXY(ui.sprite.node.x + dx, ui.sprite.node.y + dy),
      wheel: (delta) => this.zoom(delta < 0 ? NOTCH.up : NOTCH.down),
    };
    ui.closeBtn.onTap(() => this.close());
    ui.resetBtn.onTap(() => this.reset());
    for (const [i, n] of channels.entries())
      ui[`Slider${n}`].onSlide((progress) => {
        // The middle of the bar gives 128, as 127.5 is rounded up.
        this.colour[i] = Math.round(255 * progress);
        this.show(this.colour);
      });
    for (const [i, mode] of modes.entries()) {
      const n = (i + 1) as 1 | 2 | 3;
      ui[`mode${n}`].text = say(mode.title);
      // The toggle that goes off is ignored; otherwise its mode could be chosen as well.
      ui[`Toggle${n}`].onChange((on) => on && this.choose(mode));
    }
    ui.Toggle3.checked = true;
    this.nameChannels();
    ui.label4.text = say("透明");
    ui.resetBtn.text = say("重置");
  }

  /** Pictures dropped on the open view: the first one lies behind. */
  onChangeBG([first]: readonly DroppedPicture[]): void {
    this.ui.bg.url = first!.url;
  }

  private choose(mode: Mode): void {
    this.mode = mode;
    this.ui.sprite.material = mode.material;
    this.nameChannels();
    this.reset();
  }
  private nameChannels(): void {
    for (const [i, name] of this.mode.names.entries()) this.ui[`label${(i + 1) as 1 | 2 | 3}`].text = say(name);
  }
  private reset(): void {
    this.show(this.mode.plain);
  }
  private show(colour: Colour): void {
    const { ui } = this;
    // The copy matters: sliders write into `colour` in place, and without it they would change the
    // mode's `plain`, to which a reset returns.
    const [r, g, b, a] = (this.colour = [...colour]);
    // Three channels of 32 become 0x202020; the fourth is no part of the tint and goes to the
    // opacity.
    ui.sprite.tint = (r << 16) | (g << 8) | b;
    ui.sprite.node.opacity = a;
    for (const [i, n] of channels.entries()) {
      ui[`value${n}`].text = `${colour[i]}`;
      ui[`Slider${n}`].progress = colour[i]! / 255;
    }
  }
  private zoom(times: number): void {
    // Factors multiply: three notches up give 1.157625, shown as 1.16, and one up and one down
    // leave 0.9975, not 1.
    this.scale *= times;
    this.ui.sprite.node.setScaleXY(this.scale, this.scale);
    this.ui.lb2.text = `${say("缩放")}: ${this.scale.toFixed(2)}`;
  }
}
