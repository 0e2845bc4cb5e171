import { isPictureLoaded, loadPictures, placeOf } from "#engine/assets";
import { Piece } from "#engine/build";
import type { Names } from "#engine/prefab";
import type { Sprite } from "#engine/Sprite";
import { stopTweens, tween } from "#engine/tween";
import { type Equip, gearPicture } from "../gearLook";
import type { wearerKids } from "../parts";

/** In the pictures of people: their height, how far from the upper edge the hip is, and from it the hand. */
const [HEIGHT, HIP] = [560, 420];
const HAND = [-95, 82] as const;
const HIP_Y = HEIGHT / 2 - HIP;
/** Where things sit, and how large they are on somebody. */
const APRON = { scale: 0.66, y: 22 };
const SHOES = { scale: 0.5, x: 30, y: 15 };
const HAT = { scale: 1.1, y: 6 };

/** How the tool is held, in degrees. */
const TILT = 14;

/** Somebody with the hat on top of everything, apron, shoes, and the tool in the hand. */
export class Wearer extends Piece<Names<typeof wearerKids>> {
  /** Whose pictures are on their way. */
  private coming = "";

  /** `art`: the name of their pictures. Whoever stood there stays until these have come. */
  show(art: string, pieces: readonly Equip[]): void {
    const pictures = [`tex/gear/who/${art}Back`, `tex/gear/who/${art}`] as const;
    const dress = () => this.dress(pictures, pieces);
    this.coming = art;
    if (pictures.every(isPictureLoaded)) return dress();
    const arrived = () => {
      if (this.coming === art && !this.node.isDestroying()) dress();
    };
    loadPictures(pictures).then(arrived, arrived);
  }
  private dress([back, front]: readonly [string, string], [tool, apron, hat, shoes]: readonly Equip[]): void {
    const { ui } = this;
    ui.back.pic = back;
    ui.front.pic = front;
    this.put(ui.tool, tool);
    this.put(ui.apron, apron);
    this.put(ui.hat, hat);
    for (const foot of [ui.near, ui.far]) this.put(foot, shoes);
    this.arrange();
  }
  private put(sprite: Sprite, piece: Equip | undefined): void {
    sprite.visible = !!piece;
    if (piece) sprite.pic = gearPicture(piece.id, piece.quality);
  }
  /** Pictures end where somebody does: so high is the head, so low are the feet. */
  override arrange(): void {
    const { ui, node } = this;
    const [head, feet] = [placeOf(ui.front.pic), placeOf(ui.back.pic)];
    const top = HEIGHT / 2 - (head?.oy ?? 0);
    const ground = HEIGHT / 2 - (feet ? (feet.oy ?? 0) + feet.h : HEIGHT);
    const hat = top + HAT.y;
    const scale = Math.min(1, node.h / (hat + 60 - ground));
    const at = (x: number, y: number) => [x * scale, (y - ground) * scale - node.h / 2] as const;
    for (const part of [ui.back, ui.front]) {
      part.node.scale = scale;
      part.node.setPositionXY(...at(0, 0));
    }
    const place = (sprite: Sprite, size: number, x: number, y: number) => {
      sprite.node.scale = size * scale;
      sprite.node.setPositionXY(...at(x, y));
    };
    place(ui.apron, APRON.scale, 0, HIP_Y + APRON.y);
    place(ui.near, SHOES.scale, -SHOES.x, ground + SHOES.y);
    place(ui.far, SHOES.scale, SHOES.x, ground + SHOES.y);
    place(ui.hat, HAT.scale, 0, hat);
    ui.grip.node.scale = scale;
    ui.grip.node.setPositionXY(...at(HAND[0], HIP_Y + HAND[1]));
    ui.grip.node.angle = TILT;
  }
  /** Lifts the tool once. */
  cheer(): void {
    const { node } = this.ui.grip;
    stopTweens(node);
    tween(node)
      .to(0.14, { angle: TILT - 40 }, "quadOut")
      .to(0.3, { angle: TILT }, "backOut")
      .start();
  }
}
