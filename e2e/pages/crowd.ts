// A full street: 200 figures that walk, turn and change their picture, behind 300 nodes of an interface with a scrolling
// list. `measure` tells what a frame costs.
import { loadBundle, loadPictures, setBundleRoot } from "#engine/assets";
import { runFrame } from "#engine/frames";
import { Mask } from "#engine/Mask";
import { Node } from "#engine/Node";
import { setPlatform } from "#engine/platform";
import { browserPlatform } from "#engine/platform/browser";
import { RenderList } from "#engine/RenderList";
import { Sprite } from "#engine/Sprite";
import { startEngine } from "#engine/start";
import { Label } from "#engine/text/Label";

/**
 * The page has to hold a canvas already. Platform and bundle root are set here, before `start`
 * loads anything.
 */
const canvas = document.querySelector("canvas")!;
const platform = browserPlatform(canvas);
setPlatform(platform);
setBundleRoot(`${import.meta.env.BASE_URL}bundles/`);
const root = new Node("root");

function node(parent: Node, x: number, y: number, w = 0, h = 0): Node {
  const n = parent.add(new Node());
  n.setPositionXY(x, y);
  if (w) n.setSize(w, h);
  return n;
}
function sprite(parent: Node, pic: string, x: number, y: number, w: number, h: number): Sprite {
  const s = new Sprite(node(parent, x, y, w, h));
  s.pic = pic;
  return s;
}

/** Idle and walking, in the five directions that are drawn. */
const motions = [1, 2].flatMap((motion) =>
  [1, 5, 6, 7, 8].flatMap((way) => [1, 2, 3].map((n) => `${motion}_${way}_${n}`)),
);
const roles = ["courier", "umbrella", "cook", "pigeon", "raccoon", "clock", "sock", "bag"];
const icons = ["diamond", "gold", "power"].map((name) => `tex/ui/icon/${name}`);
/**
 * Builds the figures once and gives back the step that moves them; `t` counts frames. The eight
 * roles repeat, so 25 figures share each.
 */
function street(): (t: number) => void {
  const crowd = root.add(new Node());
  const list = new RenderList(root.add(new Node()));
  const figures = Array.from({ length: 200 }, (_, i) => {
    const figure = new Sprite(crowd.add(new Node()));
    return { figure, pictures: motions.map((name) => `tex/role/${roles[i % roles.length]}/${name}`) };
  });
  // The same array is sorted in place in each frame, so a sort begins with the order of the frame
  // before.
  const order = figures.map(({ figure }) => figure.node);
  return (t) => {
    figures.forEach(({ figure, pictures }, i) => {
      // x stays within 320 of the middle and y between -200 and 600; `i` shifts the phase, so the
      // figures don't move as one.
      figure.node.setPositionXY(Math.sin(t * 0.003 + i) * 320, 200 + Math.cos(t * 0.004 + i * 7) * 400);
      // A quarter of the figures changes in a frame, and the condition keeps the index whole: at t
      // = 1 figure 3 gets (1 + 3) / 4 = 1, the second of its 30 pictures.
      if ((t + i) % 4 === 0) figure.pic = pictures[((t + i) / 4) % pictures.length]!;
    });
    order.sort((a, b) => b.y - a.y);
    list.show(order);
  };
}

const outline = { color: "#3B2416", width: 6 };
const words = { font: "latin", size: 24, fill: "#FFFFFF", down: "#FFD070", outline };
const counting = { font: "gold", bitmap: true, size: 30, fill: "#FFFFFF" };
function panel(): (t: number) => void {
  const window = node(root, 0, -450, 700, 560);
  new Mask(window);
  const content = node(window, 0, 0);
  const numbers: Label[] = [];
  for (let i = 0; i < 60; i++) {
    // Five columns, with rows going down: cell 7 is in column 2 of row 1, at x = 0 and y = 60.
    const cell = node(content, -280 + (i % 5) * 140, 200 - Math.floor(i / 5) * 140);
    sprite(cell, "tex/ui/btn/main", 0, 0, 130, 130);
    sprite(cell, "tex/ui/btn/second", 0, 0, 100, 100);
    sprite(cell, icons[i % 3]!, 0, 0, 80, 80);
    const label = new Label(node(cell, 0, -45));
    label.setStyle(i % 2 ? words : counting);
    label.text = i % 2 ? `Hero ${i}` : `${i * 1000}`;
    if (!(i % 2)) numbers.push(label);
  }
  return (t) => {
    // `content` swings between 0 and 1200; at 1200 the last row, at -1340, has come up to -140 in
    // the window.
    content.y = 600 + Math.sin(t * 0.02) * 600;
    for (let i = 0; i < 3; i++) numbers[i]!.text = String(t * (i + 1));
  };
}

async function start(): Promise<void> {
  await Promise.all(["lc", "res", "bmfont", "localization_Chinese", "bmfont_Chinese"].map(loadBundle));
  const { backend, stop } = await startEngine(platform, canvas, root);
  await loadPictures(roles.map((role) => `tex/role/${role}`));
  const parts = [street(), panel()];
  let t = 0;
  // Each call is one fixed step, so the figures' places depend on the number of frames and not on
  // the speed of the machine.
  const draw = () => {
    t++;
    for (const move of parts) move(t);
    runFrame(root, 1 / 60);
  };
  /** Milliseconds of JavaScript in a frame (a quarter, a half and all but one of twenty take no longer), draw calls, bytes. */
  const measure = async (count: number) => {
    stop();
    const times: number[] = [];
    for (let i = 0; i < count; i++) {
      // The clock starts after this wait, else the pause between two frames would count as work.
      await new Promise(requestAnimationFrame);
      const from = performance.now();
      draw();
      times.push(performance.now() - from);
    }
    // Without a comparison, numbers would be sorted as text. Of 120 times the result then takes
    // those at 30, 60 and 114.
    times.sort((a, b) => a - b);
    return {
      quick: times[count >> 2]!,
      median: times[count >> 1]!,
      p95: times[Math.floor(count * 0.95)]!,
      drawCalls: backend.drawCalls,
      textureMemory: backend.textureMemory,
    };
  };
  Object.assign(globalThis, { measure });
  setTimeout(() => {
    document.title = "ready";
  }, 500);
}
void start();
