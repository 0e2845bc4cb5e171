// One of everything that can be drawn.
import { addBundle, loadBundle, setBundleRoot } from "#engine/assets";
import { Mask } from "#engine/Mask";
import { Node } from "#engine/Node";
import { Particles } from "#engine/Particles";
import { underway, wait } from "#engine/pages";
import { setPlatform } from "#engine/platform";
import { browserPlatform } from "#engine/platform/browser";
import { RenderList } from "#engine/RenderList";
import { SkeletonView } from "#engine/SkeletonView";
import { Sprite } from "#engine/Sprite";
import { startEngine } from "#engine/start";
import { Label } from "#engine/text/Label";
import type { TextStyle } from "#engine/textStyles";
import { waving } from "./waving";

const canvas = document.querySelector("canvas")!;
const platform = browserPlatform(canvas);
setPlatform(platform);
setBundleRoot(`${import.meta.env.BASE_URL}bundles/`);

const root = new Node("root");
/**
 * Without a width the size is left unset, even if a height is given; `label` makes its nodes that
 * way. Without a parent the node goes to the root.
 */
function node(x: number, y: number, w = 0, h = 0, parent = root): Node {
  const n = parent.add(new Node());
  n.setPositionXY(x, y);
  if (w) n.setSize(w, h);
  return n;
}
function sprite(pic: string, x: number, y: number, w = 0, h = 0, parent = root): Sprite {
  const s = new Sprite(node(x, y, w, h, parent));
  s.pic = pic;
  return s;
}
function label(text: string, x: number, y: number, style: TextStyle): void {
  const l = new Label(node(x, y));
  l.setStyle(style);
  l.text = text;
}
const BUTTON = "tex/ui/btn/main";
const COIN = "tex/ui/icon/gold";

function pictures(): void {
  sprite(BUTTON, 0, 650, 400, 110);
  sprite(BUTTON, 0, 520, 400, 110).grey = true;
  sprite(COIN, -290, 650, 90, 90);
  sprite(COIN, -290, 520, 90, 90).tint = 0xff8080;
  sprite(COIN, 290, 650, 90, 90).node.opacity = 60;
  const turned = sprite(COIN, 290, 520, 90, 90);
  turned.material = "hsb";
  turned.tint = 0xc04080;
  const bright = sprite(COIN, 290, 400, 90, 90);
  bright.material = "hdr";
  bright.tint = 0x402020;
  [0.1, 0.35, 0.5, 0.9, 1].forEach((range, i) => {
    const x = -200 + i * 100;
    // The same five shares in three kinds of fill. Radial and bar get them negative, column
    // positive, so both signs are drawn: the second coin, at x = -100, has -0.35, -0.35 and 0.35.
    sprite(COIN, x, 400, 90, 90).setFill("radial", 0.25, -range);
    sprite(COIN, x, 300, 90, 90).setFill("bar", 1, -range);
    sprite(COIN, x, 200, 90, 90).setFill("column", 0, range);
  });
}

function texts(): void {
  const outline = { color: "#C03020", width: 8 };
  label("Popcorn Street 123", 0, 110, { font: "latin", size: 40, fill: "#FFF3A8", down: "#FFC629", outline });
  label("Plain words without an outline", 0, 50, { font: "latin", size: 26, fill: "#FFFFFF" });
  label("1234567890万", 0, 0, { font: "gold", bitmap: true, size: 34, fill: "#FFFFFF" });
}

/**
 * Three masks: one as it comes, one with an ellipse, one in the shape of a picture. Each button is
 * wider than its mask, 300 against 200 or 150, so there is something to cut off.
 */
function masks(): void {
  const cut = node(-200, -150, 200, 150);
  new Mask(cut);
  sprite(BUTTON, 60, 40, 300, 110, cut);
  const round = node(50, -150, 200, 150);
  new Mask(round).shape = "ellipse";
  sprite(BUTTON, 0, 0, 300, 210, round);
  const shaped = node(260, -150, 150, 150);
  new Mask(shaped).pic = COIN;
  sprite(BUTTON, 0, 0, 300, 210, shaped);
}

/** The list turns the order of two that overlap. */
function ordered(): void {
  const green = sprite(BUTTON, -220, -330, 160, 110);
  green.tint = 0x60ff60;
  const red = sprite(BUTTON, -160, -360, 160, 110);
  red.tint = 0xff4040;
  // Green was added to the root before red, and the list names red first. The two are 60 and 30
  // apart at a size of 160 by 110, so their overlap shows which order holds.
  new RenderList(node(0, 0)).show([red.node, green.node]);
}

function moving(): void {
  // The bundle comes first, for both skeletons below take their path from its index.
  addBundle("", waving);
  const figure = new SkeletonView(node(80, -340));
  figure.path = "waving";
  figure.play("wave", true);
  const locked = new SkeletonView(node(300, -620, 100, 100));
  locked.path = "waving";
  locked.setColors(0xffffff, "grey");
  const sparks = new Particles(node(260, -400));
  sparks.start({
    pic: COIN,
    rate: 40,
    burst: true,
    life: [1000, 1000],
    speed: [0, 0],
    direction: [0, 0],
    area: [60, 60],
    scale: [0.3, 0.3],
  });
}

async function start(): Promise<void> {
  // The bundles are there before the first node asks for a picture or a font.
  await Promise.all(["lc", "res", "bmfont", "localization_Chinese", "bmfont_Chinese"].map(loadBundle));
  pictures();
  texts();
  masks();
  ordered();
  moving();
  const { backend } = await startEngine(platform, canvas, root);
  Object.assign(globalThis, { backend });
  // Waits a second before it asks at all, since loading may begin only with the first frames; then
  // goes on second by second while files are underway. The title changes after that, so whoever
  // waits for "ready" sees the pictures in place.
  do await wait(1000);
  while (underway.files);
  document.title = "ready";
}
void start();
