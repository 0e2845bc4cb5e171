// No device at all: time passes when a test says so, files come from disk, and nothing is seen or heard.
import { readFile } from "node:fs/promises";
import { bitmapWidth } from "../bitmapFonts";
import { Missing } from "../pages";
import type { Framed, Platform } from "../platform";
import { MemoryStorage } from "./storage";

const WIDE = /[\u2E80-\uFFEF]|[\uD800-\uDBFF]/;
const NARROW = /[ .,:;!'|iljI1()[\]]/;
const BROAD = /[mwMW%@]/;
/** A little wider than the game's fonts, so that what fits here fits on a screen. */
const widthOf = (char: string) => (WIDE.test(char) ? 1 : NARROW.test(char) ? 0.36 : BROAD.test(char) ? 0.9 : 0.62);

async function read(url: string): Promise<Buffer> {
  try {
    return await readFile(url);
  } catch (e) {
    throw (e as NodeJS.ErrnoException).code === "ENOENT" ? new Missing(url) : e;
  }
}

class TestPlatform implements Platform {
  readonly kind = "none";
  readonly system = { os: "none", mobile: false, language: "zh-CN", pixelRatio: 1 };
  storage = new MemoryStorage();
  size = { w: 720, h: 1560, notchTop: 0 };
  /** Addresses of the sounds that were started. */
  readonly played: string[] = [];
  private time = 1000;
  private frames: ((now: number) => void)[] = [];

  /** Lets time pass; what waits for the next frame runs. */
  pass(ms: number): void {
    this.time += ms;
    for (const f of this.frames.splice(0)) f(this.time);
  }

  /** Another device: nothing is stored, and nothing waits for its next frame. */
  restart(): void {
    this.storage = new MemoryStorage();
    this.frames = [];
    this.played.length = 0;
  }

  window = () => this.size;
  fit = (w: number, h: number) => ({ w, h });
  measure: Platform["measure"] = (text, style) =>
    bitmapWidth(text, style) ?? [...text].reduce((w, c) => w + widthOf(c) * style.size, 0);
  now = () => this.time;
  nextFrame = (f: (now: number) => void) => void this.frames.push(f);
  listen(): void {}
  onResize(): void {}
  onShow(): void {}
  onHide(): void {}
  loadPackage = async () => {};
  loadText = async (url: string) => (await read(url)).toString("utf8");
  loadBinary = async (url: string) => new Uint8Array(await read(url));
  loadImage = async () => ({ width: 2048, height: 2048 });
  loadFont = async () => {};
  request: Platform["request"] = async ({ url }) => {
    throw new Error(`${url}: there is no network here`);
  };
  openSocket: Platform["openSocket"] = (url) => {
    throw new Error(`${url}: there is no network here`);
  };
  playSound: Platform["playSound"] = (url) => {
    this.played.push(url);
    return { stop() {}, setVolume() {}, hold() {} };
  };
  holdSounds(): void {}
  edit: Platform["edit"] = (field) => ({ end: () => field.onDone(field.text) });
  openUrl(): void {}
  framePage = (_url: string): Framed => ({ place() {}, end() {} });
  copy = async () => true;
}

const only = new TestPlatform();
export const testPlatform = (): TestPlatform => only;
