// All that differs between browser, mini-game and native app. One of them is set before anything else runs.
import type { TextStyle } from "./textStyles";

export interface Socket {
  onopen?: () => void;
  onmessage?: (data: Uint8Array) => void;
  onclose?: (code: number) => void;
  onerror?: (reason: string) => void;
  send(data: Uint8Array): void;
  close(): void;
}

/** A touch as the platform reports it, in pixels of the canvas from its upper left corner. */
export interface PointerEvents {
  start(id: number, x: number, y: number): void;
  move(id: number, x: number, y: number): void;
  end(id: number, x: number, y: number): void;
  cancel(id: number): void;
  wheel(x: number, y: number, delta: number): void;
  /** Files dropped on the canvas. */
  drop(files: readonly { name: string; data: Uint8Array }[]): void;
}

/** A picture that the drawing backend can use as it is. */
export type ImageLike = { readonly width: number; readonly height: number };

export interface SoundSource {
  stop(): void;
  /** 0 to 1. */
  setVolume(v: number): void;
  /** Silences it where it is, or lets it go on. */
  hold(on: boolean): void;
}

/** In canvas pixels, as is the size of its text. */
export interface EditPlace {
  x: number;
  y: number;
  w: number;
  h: number;
  style: Pick<TextStyle, "font" | "size" | "fill">;
}
export interface EditField extends EditPlace {
  text: string;
  maxLength: number;
  multiline: boolean;
  password: boolean;
  onInput(text: string): void;
  /** `entered`: by the key for it, not by a tap elsewhere. */
  onDone(text: string, entered?: boolean): void;
}

/** A page that lies over the canvas. */
export interface Framed {
  /** In canvas pixels; without a place it is out of sight. */
  place(at?: { x: number; y: number; w: number; h: number }): void;
  end(): void;
}

export interface Platform {
  readonly kind: "browser" | "wechat" | "android" | "ios" | "none";
  readonly system: {
    os: string;
    mobile: boolean;
    language: string;
    pixelRatio: number;
    /** A part of a picture takes as long as all of it, on its way to the graphics processor. */
    wholePictures?: boolean;
  };
  /** Window size in CSS pixels and the notch's height. */
  window(): { w: number; h: number; notchTop: number };
  /** Gives the canvas this size in the middle of the window; answers the size it really has. */
  fit(w: number, h: number): { w: number; h: number };
  /** Text storage of this device; `set` answers false where it is full or refused. */
  storage: { get(key: string): string | null; set(key: string, value: string): boolean; remove(key: string): void };
  /** Width of one line in units of the font size given by the style. */
  measure(text: string, style: TextStyle): number;
  now(): number;
  nextFrame(f: (now: number) => void): void;
  listen(events: PointerEvents): void;
  onResize(f: () => void): void;
  onShow(f: () => void): void;
  onHide(f: () => void): void;
  /** Parts of the game that come in a package of their own: what lies in it can be loaded when it is there. */
  loadPackage(name: string): Promise<void>;
  loadText(url: string): Promise<string>;
  loadBinary(url: string): Promise<Uint8Array>;
  loadImage(url: string): Promise<ImageLike>;
  loadFont(family: string, url: string): Promise<void>;
  request(o: {
    url: string;
    method?: "GET" | "POST";
    body?: string;
    headers?: Record<string, string>;
    timeout?: number;
  }): Promise<{ status: number; text: string }>;
  openSocket(url: string): Socket;
  /** `rate`: 2 is twice as fast and an octave higher. */
  playSound(url: string, o: { loop: boolean; volume: number; rate?: number; onEnd?: () => void }): SoundSource;
  /** Silences all sounds where they are, or lets them go on. */
  holdSounds(on: boolean): void;
  /** Starts typing in a field over the canvas; gives what ends it, and what moves it where it can be seen. */
  edit(field: EditField): { end(): void; place?(at: EditPlace): void };
  openUrl(url: string): void;
  /** Shows a page within the game, where the platform can. */
  framePage?(url: string): Framed;
  copy(text: string): Promise<boolean>;
}

export let platform: Platform;
export function setPlatform(p: Platform): void {
  platform = p;
}
