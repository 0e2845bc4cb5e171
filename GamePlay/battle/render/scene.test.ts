import { Node } from "#engine/Node";
import { knowPicture } from "#engine/pictures";
import type { Sprite } from "#engine/Sprite";
import "./testing";
import { beforeAll, expect, test, vi } from "vitest";
import { screen } from "#engine/screen";
import { BattleMode } from "../sim/enums";
import { Background, groundOf } from "./scene/Background";
import { Bunkers } from "./scene/Bunker";
import { Camera } from "./scene/Camera";
import { Scene } from "./scene/Scene";

/** Pictures on their way, by path; calling one lets them arrive, or fail. */
const coming = new Map<string, (fault?: Error) => void>();
vi.mock("#engine/assets", async (original) => ({
  ...(await original<typeof import("#engine/assets")>()),
  isPictureLoaded: () => false,
  loadPictures: ([path]: string[]) =>
    new Promise<void>((arrived, failed) => coming.set(path!, (fault) => (fault ? failed(fault) : arrived()))),
}));
beforeAll(() => {
  for (const n of [1, 2, 3, 11]) knowPicture(`tex/bg/${n}/bg`, { w: 720, h: 720 });
});
const arrive = async (n: number, fault?: Error) => {
  coming.get(`tex/bg/${n}/bg`)!(fault);
  await Promise.resolve();
};

test("the street that was asked for last shows, in whatever order pictures arrive", async () => {
  const node = new Node();
  const street = new Background(node);
  const shown = vi.fn();
  const ask = (map: number) => street.CreateBGRender(BattleMode.Mainline, { sc: map }, undefined, shown);
  ask(1);
  ask(5);
  await arrive(2);
  await arrive(1);
  const ground = node.getChildByName("bg")!.comp as Sprite;
  expect([street.bgIndex, ground.pic, shown.mock.calls.length]).toEqual([2, "tex/bg/2/bg", 1]);
  // A missing picture leaves the street as it is, not the dark between two streets.
  ask(3);
  await arrive(3, new Error("gone"));
  expect([street.bgIndex, shown.mock.calls.length]).toEqual([2, 2]);
  ask(3);
  node.destroy();
  await arrive(3);
  expect([street.bgIndex, shown.mock.calls.length]).toEqual([2, 2]);
});

test("what stands along a street goes on with it into the next stage, and leaves at its end", async () => {
  const node = new Node();
  const street = new Background(node);
  const ask = (map: number) => street.CreateBGRender(BattleMode.Mainline, { sc: map }, undefined, () => {});
  ask(1);
  await arrive(1);
  const things = node.getChildByName("drift")!;
  const before = [...things.kids];
  expect(before.length).toBeGreaterThan(10);
  ask(2);
  expect(things.kids).toEqual(before);
  for (let i = 0; i < 400; i++) street.scroll(4, 9, 1);
  expect(things.kids.every((thing) => thing.y + things.y >= 0)).toBe(true);
  expect(things.kids.length).toBeLessThan(2 * before.length);
});

test("each mode has its ground; a fight between players may name any stage", () => {
  const ground = (...of: Parameters<typeof groundOf>) => groundOf(...of).index;
  expect(ground(BattleMode.Mainline, { sc: 5 })).toBe(2);
  const { PkPreview, Employ, Arena, JWDuel, UGvg } = BattleMode;
  const [arena, ...others] = [Arena, JWDuel, UGvg].map((mode) => ground(mode, { sc: 5 }));
  expect([PkPreview, Employ].map((mode) => ground(mode, {}))).toEqual([arena, arena]);
  expect(new Set([1, 2, 3, arena, ...others]).size).toBe(6);
  expect(ground(BattleMode.Tower, {}, "tower2")).toBe(ground(BattleMode.Tower, {}, "tower"));
});

test("walls along a lane have no gaps, however unevenly it moves", async () => {
  const node = new Node();
  const street = new Background(node);
  street.CreateBGRender(BattleMode.Tower, {}, "tower", () => {});
  await arrive(11);
  for (let i = 0; i < 200; i++) street.scroll(4 + (i % 3) * 4, 9 + (i % 3) * 9, 1);
  const walls = node.getChildByName("drift")!.kids.filter(({ name }) => name === "partition");
  const across = ({ x, y }: Node) => x - (y * 4) / 9;
  const first = Math.min(...walls.map(across));
  const left = walls.filter((wall) => across(wall) < first + 300);
  const heights = left.map(({ y }) => y).sort((a, b) => a - b);
  const gaps = heights.slice(1).map((y, i) => y - heights[i]!);
  expect(gaps.length).toBeGreaterThan(8);
  expect(Math.max(...gaps) - Math.min(...gaps)).toBeLessThan(1);
});

test("a bunker that has grown looks as before until its new pictures are there", async () => {
  for (const n of [1, 2]) knowPicture(`tex/sf/bunker${n}`, { w: 100, h: 100 });
  const bunkers = new Bunkers(new Scene());
  const stage = (kind: number) => {
    bunkers.create(BattleMode.Mainline, [kind, 0]);
    return bunkers.all[1]!;
  };
  expect(stage(1).role.name).toBe("bunker1");
  const grown = stage(2);
  grown.SetFrame(3);
  expect(grown.role.name).toBe("bunker1");
  coming.get("tex/sf/bunker2")!();
  await Promise.resolve();
  expect([grown.role.name, grown.shadow.name, grown.role.frame]).toEqual(["bunker2", "bs2", 3]);
});

test("touches find the field wherever the camera is, also after a second boss; on a low screen the bunker stays above the buttons", () => {
  const scene = new Scene();
  const camera = new Camera(scene);
  camera.reset(BattleMode.Arena);
  const far = () => {
    for (let i = 0; i < 1000; i++) camera.CameraMove();
    return camera.GetRenderNodeOffset();
  };
  expect(far()).toEqual([0, 0]);
  for (let boss = 0; boss < 2; boss++) {
    camera.DoCameraMove();
    expect(far()).toEqual([0, 260]);
  }
  const { h } = screen;
  screen.h = 1366;
  camera.Resize();
  expect([far(), scene.render_node.y]).toEqual([[0, 191], -683 - 400 - 191]);
  screen.h = h;
});
