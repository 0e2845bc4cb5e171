// The city's houses in their parts, each around the middle of where it stands, and small on the card that builds them.
import { FLOOR, GROUND, type House, houses } from "../city/houses";
import type { Pictures } from "../pictures";
import { at, clip, type Drawing, rect } from "../svg";

/**
 * Turns each house into separate textures for its foot, floors and top, and adds a small card
 * showing it with a single floor. The parts share one width and are centred on their own origin,
 * while the card stacks them with tower.
 */
const W = 280;
const part = (svg: string, h: number) => (): Drawing => ({ svg, x: -W / 2, y: -h / 2, w: W, h });
/**
 * Floors repeat in order when count exceeds them: with two, a count of 3 takes 0, 1, 0. A count of
 * 0 sets the top right on the foot.
 */
const tower = ({ foot, floors, top }: House, count: number): string =>
  foot +
  Array.from({ length: count }, (_, i) => at(0, -GROUND - i * FLOOR, floors[i % floors.length]!)).join("") +
  at(0, -GROUND - count * FLOOR, top);

const [CW, CH] = [196, 104];
const card = (house: House) => (): Drawing => ({
  svg: clip(
    rect(0, 0, CW, CH, 16, "#000"),
    rect(0, 0, CW, CH, 0, house.sky) +
      rect(0, CH - 14, CW, 20, 0, "#FFFFFF", 0.5) +
      at(CW / 2, CH + 6, tower(house, 1), { scale: 0.44 }),
  ),
  w: CW,
  h: CH,
  drawn: { x: -60, y: -120, w: CW + 120, h: CH + 240 },
});

export default Object.fromEntries(
  Object.entries(houses).flatMap(([art, house]) => [
    [`tex/city/${art}/foot`, part(house.foot, 250)],
    ...house.floors.map((floor, i) => [`tex/city/${art}/floor${i}`, part(floor, 150)]),
    [`tex/city/${art}/top`, part(house.top, 320)],
    [`tex/city/${art}/card`, card(house)],
  ]),
) as Pictures;
