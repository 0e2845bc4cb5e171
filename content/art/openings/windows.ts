// What the window shows when a part of the game opens, by its key in the table systemOpen.
import { at, flat, stroke } from "../characters/shapes";
import { foe } from "../windows";
import { door, fill, H, hero, type Own, pair, place, room, W, what } from "./parts";

/**
 * Gives each part of the game the wall colour and the scene that shop in shop.ts puts into its
 * front. Scenes are cut from pictures in the caller's own set or built from rooms, heroes and
 * things, and three small makers cover the usual cases. A view runs only when shop calls it, so
 * making the table draws nothing. It draws in 640 by 300 with 0,0 at the window's upper left
 * corner. With leans set, shop paints the scene last, over the roof, and clips it 110 higher.
 */
export interface Window {
  wall: string;
  view(own: Own): string;
  /** Its people lean out over the frame. */
  leans?: true;
}
const [BLUE, ORANGE, PURPLE, RED, TEAL, WOOD] = ["#4A90E2", "#F2A01F", "#8B5FD0", "#F0584C", "#2BB7A8", "#C9803F"];

/**
 * The part is measured in the picture's own units, before scaling. Once h is given, the height
 * alone sets the scale: h 262 gives 300 / 262 = 1.15, so the picture must be at least 559 wide,
 * and wider still if x shifts it, or a side stays bare. Without h the larger of both scales is
 * taken, which covers the window.
 */
const pictured = (wall: string, name: string, part?: { x?: number; y?: number; h?: number }): Window => ({
  wall,
  view: (own) => fill(own, name, part),
});
/**
 * door shows 138 units of height from 58 down, at a scale of 300 / 138 = 2.17, so an x of 60 moves
 * the picture 130 to the left.
 */
const leaning = (wall: string, name: string, x?: number): Window => ({
  wall,
  view: (own) => door(own, name, x),
  leans: true,
});
/**
 * draw takes no argument, so the pictures that shop hands over are dropped. A scene that needs
 * them has to write out its view, as union does.
 */
const drawn = (wall: string, draw: () => string): Window => ({ wall, view: draw });
/**
 * Each line is 46 lower, 18 further left and 14 shorter than the one before: they begin at 96, 78
 * and 60.
 */
const speed = () =>
  [0, 1, 2].map((i) => stroke(`M${96 - i * 18},${96 + i * 46}h${90 - i * 14}`, 9, "#FFF3D6", 0.9)).join("");

export const windows: { readonly [key: string]: Window } = {
  player: drawn(BLUE, () =>
    room("#8ED4F5", "#B7E6FA", hero("cook", 130) + hero("courier", 320, false, 1.42) + hero("umbrella", 520)),
  ),
  chest: pictured(BLUE, "poster/chests"),
  afk: pictured(ORANGE, "income/crew"),
  card: drawn(PURPLE, () =>
    room("#A45DE0", "#C28BF3", hero("luck", 170) + what("identification-card", 350, 170, -6) + hero("horn", 530, true)),
  ),
  double: drawn("#3FA36B", () => pair("#5CC84B", "#8FDD80", "tea", "teacup-without-handle")),
  auto: drawn(RED, () =>
    room(
      "#F2A01F",
      "#FFC75A",
      speed() + hero("boba", 270) + what("bubble-tea", 462) + at(0, -86, 0, what("high-voltage", 566, 92, 12)),
    ),
  ),
  mail: pictured(TEAL, "scene/post", { x: 84, h: 262 }),
  weapon: drawn(ORANGE, () => pair("#5AA9F2", "#8EC6FA", "fixer", "rescue-workers-helmet")),
  taskDaily: pictured(ORANGE, "poster/tasks"),
  mainBoss: drawn(RED, () => room("#C8322B", "#F0584C", foe("claw", 250, H - 12, 0.98) + what("money-bag", 500, 150))),
  improve: drawn(PURPLE, () => pair("#A45DE0", "#C28BF3", "boxer", "hammer-and-wrench")),
  treasureConfig: pictured(ORANGE, "improve/hall", { x: 62, y: 230, h: 166 }),
  friend: pictured("#5CC84B", "friends/park", { y: 60, h: 312 }),
  game: leaning("#F0433A", "hub/cup"),
  shop: drawn(TEAL, () => pair("#2BB7A8", "#6FD8CC", "granny", "shopping-bags")),
  resources: pictured(PURPLE, "dungeon/vault"),
  arena: leaning(BLUE, "hub/arena"),
  hire: drawn(WOOD, () => pair("#F2A01F", "#FFC75A", "boxer", "handshake")),
  union: {
    wall: WOOD,
    // The green begins at 240 and so hides the room's floor line at 256. The houses stand at 25,
    // 230 and 435, each 250 wide: neighbours overlap by 45, and the last runs to 685, where the
    // window cuts it off.
    view: (own) =>
      room(
        "#8ED4F5",
        "#B7E6FA",
        flat(`M0,${H - 60}H${W}V${H}H0Z`, "#8FD08A") +
          [1, 2, 3].map((i) => place(own, `union/house/${i}`, i * 205 - 180, 22, 250)).join(""),
      ),
  },
  weaponY: {
    wall: RED,
    // The bike comes second to stand in front. An h of 340 shrinks the garage to 0.88, so it must
    // be about 726 wide to fill the window.
    view: (own) => fill(own, "ride/garage", { y: 20, h: 340 }) + place(own, "ride/rentalBike", 186, 92, 270),
  },
  rogue: leaning(PURPLE, "hub/adventure"),
  weaponYCard: {
    wall: BLUE,
    // The wheel begins 24 above the window, which cuts off its top because leans is not set.
    view: (own) => room("#5AA9F2", "#8EC6FA", place(own, "ui/spins/wheel", 60, -24, 350) + hero("fixer", 520)),
  },
  exclusive: drawn("#A45DE0", () => pair("#F58AB4", "#FFB3D0", "magician", "wrapped-gift")),
  tower1: leaning(TEAL, "tower/camp/1"),
  rollArena: leaning(BLUE, "hub/duel"),
  miner: leaning(WOOD, "hub/dig", 60),
  street1: leaning(ORANGE, "hub/city"),
  vtuber: pictured(TEAL, "improve/studio", { x: -62, y: 230, h: 166 }),
  camp: pictured(PURPLE, "improve/school", { x: -62, y: 230, h: 166 }),
  // Whoever has no window of their own brings a picture, which stands in this one.
  other: drawn(BLUE, () => room("#5AA9F2", "#8EC6FA", "")),
};
