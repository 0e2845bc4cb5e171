// A main gun at full size shows what it shoots, in the way that its stars have taught it.
import { tab } from "#content/tab";
import type { BulletEffect } from "#content/tables/battle/bulletEffect";
import { Node } from "#engine/Node";
import { Sprite } from "#engine/Sprite";
import { stopTweens, tween } from "#engine/tween";
import type { GunSkill } from "#uikit/popups/panels/gunSkills";

/** Where the barrel ends, from the middle of the picture and in parts of its width. */
const [MUZZLE_X, MUZZLE_Y] = [0.31, 0.04];
const SHOTS = 3;
/** Seconds between shots, between the bullets of a burst, and of a flight. */
const [BEAT, NEXT, FLIGHT] = [0.5, 0.09, 1.1];
/** A bullet's picture has wide empty edges. */
const SIZE = 330;
/** Units a second, degrees, and what pulls them down. */
const [SPEED, UP, FALL] = [760, 24, 1500];
/** There is no street here: what flies bounces off the edge of the screen. */
const EDGE = 320;
/** Degrees between what flies side by side: more than in a battle, for here nothing is far away. */
const SPREAD = 11;
const [BURST, FAN] = [2, 3];

/** What it shoots, and what it adds now and then. */
function bulletsOf(gunId: number, { row }: GunSkill): BulletEffect[] {
  const { fe = tab.heroArt[tab.heroBase[gunId]!.art]!.fe!, addFe = [] } = tab.mainGun[row]!;
  return [fe[0]!, ...addFe].map((id) => tab.bulletEffect[id]!);
}
const picture = ({ res }: BulletEffect): string => `tex/bullet/bullet/${res}_1`;
/** To have them there in time. */
export const shotPictures = (gunId: number, way: GunSkill): string[] => bulletsOf(gunId, way).map(picture);

export function salvo(gun: Node, gunId: number, way: GunSkill): void {
  const [bullet, extra] = bulletsOf(gunId, way);
  const { dt, bn = [1] } = tab.mainGun[way.row]!;
  const [count] = bn;
  const layer = gun.parent!.add(new Node("salvo"));
  const shoot = () => {
    kick(gun);
    for (let i = 0; i < count; i++) {
      const turn = dt[0] === FAN ? (i - (count - 1) / 2) * SPREAD : 0;
      fly(gun, layer, bullet!, UP + turn, dt[0] === BURST ? i * NEXT : 0);
    }
  };
  const last = () => {
    if (!extra) return;
    kick(gun);
    fly(gun, layer, extra, UP, 0);
  };
  tween(layer)
    .repeat(SHOTS, (t) => t.call(shoot).delay(BEAT))
    .call(last)
    .delay(FLIGHT + 2 * NEXT)
    .call(() => layer.destroy())
    .start();
}
function kick(gun: Node): void {
  stopTweens(gun);
  gun.setScaleXY(1.05, 0.95);
  tween(gun).to(0.2, { scaleX: 1, scaleY: 1 }, "backOut").start();
}
function fly(gun: Node, layer: Node, bullet: BulletEffect, up: number, after: number): void {
  const node = layer.add(new Node());
  new Sprite(node, { t: "sprite", pic: picture(bullet) });
  const size = (SIZE * (bullet.scale ?? 100)) / 100;
  node.setSize(size, size);
  node.visible = false;
  const [x, y] = [gun.x + MUZZLE_X * gun.w, gun.y + MUZZLE_Y * gun.w];
  const way = (up * Math.PI) / 180;
  const move = (part: number) => {
    const t = part * FLIGHT;
    const far = x + SPEED * Math.cos(way) * t;
    node.setPositionXY(far > EDGE ? 2 * EDGE - far : far, y + SPEED * Math.sin(way) * t - (FALL * t * t) / 2);
    node.angle = -360 * part;
    node.visible = true;
  };
  tween(node).delay(after).run(FLIGHT, move).to(0.1, { opacity: 0 }).start();
}
