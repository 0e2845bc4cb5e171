// What the game uses of a messaging app's mini-game runtime: the object "wx" that it puts into the global scope.

interface Reply {
  /**
   * Failures come as a text only; callers wrap it in an Error together with the address or name
   * concerned.
   */
  fail?(e: { errMsg: string }): void;
}
/**
 * Places are measured from the window's corner, not the game's; `listen` in mini.ts takes off the
 * margins. The identifier tells fingers apart while they are down.
 */
export interface MiniTouch {
  identifier: number;
  clientX: number;
  clientY: number;
}
type OnTouch = (f: (e: { changedTouches: MiniTouch[] }) => void) => void;

/**
 * Takes and gives whole buffers, with no offset or length, so a view into a larger buffer must be
 * copied first. `fail` of a send may be the only sign that the line is gone.
 */
export interface MiniSocket {
  send(o: { data: ArrayBuffer; fail?(e: { errMsg: string }): void }): void;
  close(o: object): void;
  onOpen(f: () => void): void;
  onMessage(f: (e: { data: ArrayBuffer | string }) => void): void;
  onClose(f: (e: { code: number }) => void): void;
  onError(f: (e: { errMsg: string }) => void): void;
}
/**
 * One object per play: it is given its address when the file is there and must be destroyed when
 * over.
 */
export interface MiniSound {
  src: string;
  loop: boolean;
  volume: number;
  playbackRate: number;
  play(): void;
  pause(): void;
  stop(): void;
  destroy(): void;
  onEnded(f: () => void): void;
  onError(f: () => void): void;
}
export interface MiniImage {
  src: string;
  width: number;
  height: number;
  onload: (() => void) | null;
  onerror: ((e: unknown) => void) | null;
}

export interface MiniHost {
  /** The first one is the screen. */
  createCanvas(): HTMLCanvasElement;
  createImage(): MiniImage;
  /**
   * A snapshot: ask again for the window's size after it may have changed. `safeArea` may be
   * absent, which counts as no notch.
   */
  getSystemInfoSync(): {
    windowWidth: number;
    windowHeight: number;
    pixelRatio: number;
    language: string;
    platform: string;
    safeArea?: { top: number };
  };
  onTouchStart: OnTouch;
  onTouchMove: OnTouch;
  onTouchEnd: OnTouch;
  onTouchCancel: OnTouch;
  onShow(f: () => void): void;
  onHide(f: () => void): void;
  /**
   * Not every runtime has it; without it the game hears of no resizing.
   */
  onWindowResize?(f: () => void): void;
  getStorageSync(key: string): unknown;
  setStorageSync(key: string, value: string): void;
  removeStorageSync(key: string): void;
  getFileSystemManager(): {
    /**
     * Gives text with "utf8" and an ArrayBuffer without an encoding.
     */
    readFile(
      o: { filePath: string; encoding?: "utf8"; success(r: { data: string | ArrayBuffer }): void } & Reply,
    ): void;
  };
  loadSubpackage(o: { name: string; success(): void } & Reply): void;
  request(
    o: {
      url: string;
      method?: string;
      data?: string;
      header?: Record<string, string>;
      timeout?: number;
      responseType?: "text" | "arraybuffer";
      dataType?: string;
      success(r: { statusCode: number; data: string | ArrayBuffer }): void;
    } & Reply,
  ): void;
  /**
   * `success` says only that the server answered, so check `statusCode` before using the file. The
   * path is one that `loadFont` takes.
   */
  downloadFile(o: { url: string; success(r: { statusCode: number; tempFilePath: string }): void } & Reply): void;
  /** Gives the font's family, or nothing when it can't be used. */
  loadFont(path: string): string | null;
  connectSocket(o: { url: string }): MiniSocket;
  createInnerAudioContext(): MiniSound;
  showKeyboard(o: { defaultValue: string; maxLength: number; multiple: boolean; confirmType: "done" }): void;
  hideKeyboard(o: object): void;
  onKeyboardInput(f: (e: { value: string }) => void): void;
  offKeyboardInput(f: (e: { value: string }) => void): void;
  onKeyboardComplete(f: (e: { value: string }) => void): void;
  offKeyboardComplete(f: (e: { value: string }) => void): void;
  setClipboardData(o: { data: string; success(): void } & Reply): void;
}
