// What the game loads: bundles by name, and in them pictures, atlases and files by path.
import { addBitmapFont, type BitmapFont } from "./bitmapFonts";
import { type NodeData, type PackedPrefabs, unpack } from "./data";
import { insist, Page } from "./pages";
import { hasPicture, knowPicture } from "./pictures";
import { platform } from "./platform";
import { fontsCame } from "./text/measure";

/** Where a picture lies on its page. */
export interface Spot {
  /** In pixels. */
  x: number;
  y: number;
  /** Size of the part on the page, in units. */
  w: number;
  h: number;
  /** Size before empty edges were cut off, and the offset of what is left from its upper left corner. */
  ow?: number;
  oh?: number;
  ox?: number;
  oy?: number;
  slice?: [left: number, top: number, right: number, bottom: number];
}
export interface PictureEntry extends Spot {
  /** Its page. */
  p: number;
}
/** What each type of file becomes. */
export interface FileTypes {
  json: unknown;
  binary: Uint8Array;
  /** Its address. */
  sound: string;
  /** Its family. */
  font: string;
  /** Some letters of a family. They don't come with their bundle, but when somebody writes them. */
  letters: string;
  bitmapFont: BitmapFont;
  skeleton: { data: any; path: string };
  /** Each of them is a record under its own path from then on. */
  prefabs: Record<string, NodeData>;
}
type FileType = keyof FileTypes;
interface FileEntry {
  type: FileType;
  file: string;
  /** Of a sound: the more of this, the more is lost when it is not heard. */
  weight?: number;
}
export interface BundleIndex {
  pages: string[];
  /** Pixels per unit on each page; 1 when absent. */
  scales?: number[];
  /** Pages whose pictures are also shown much smaller than they are. */
  shrink?: number[];
  pictures: Record<string, PictureEntry>;
  /** Folders whose pictures are seen together, such as those of an animation, and the pages that hold them. */
  atlases: Record<string, number[]>;
  /** By page: the file that tells where the pictures of its atlases lie. It comes with the page. */
  lists?: Record<number, string>;
  files: Record<string, FileEntry>;
  /** Many small records travel in the list itself. */
  json?: Record<string, unknown>;
  prefabs?: PackedPrefabs;
}

export interface Place extends Spot {
  page: Page;
  scale: number;
}
interface File extends Pick<FileEntry, "type" | "weight"> {
  url: string;
  loading: Promise<unknown> | undefined;
  loaded: unknown;
}

let root = "bundles/";
/** Where the bundles lie; ends with "/". */
export function setBundleRoot(url: string): void {
  root = url;
}

const bundles = new Map<string, Promise<void>>();
const places = new Map<string, Place>();
/** Their pages; until these are there, a picture lies somewhere on them. */
const atlases = new Map<string, readonly Place[]>();
const files = new Map<string, File>();

/** Files lie beside their bundle's list; a name with a leading "/" counts from the game's folder, a whole address is one. */
const addressOf = (base: string, file: string) =>
  file.startsWith("/") ? file.slice(1) : /^(https?|data):/.test(file) ? file : base + file;

/** Reads a bundle's list and its fonts, once; its pages and other files load when they are asked for. */
export function loadBundle(name: string): Promise<void> {
  let loading = bundles.get(name);
  if (!loading) {
    loading = readBundle(name);
    bundles.set(name, loading);
    loading.catch(() => bundles.delete(name));
  }
  return loading;
}
async function readBundle(name: string): Promise<void> {
  const base = `${root}${name}/`;
  const index: BundleIndex = await insist(base, async () => JSON.parse(await platform.loadText(`${base}index.json`)));
  addBundle(base, index);
  const fonts = Object.entries(index.files).filter(([, f]) => f.type === "font" || f.type === "bitmapFont");
  // Texts ask at once how wide they are.
  await Promise.all(fonts.map(([path, f]) => loadFile(f.type, path)));
  if (fonts.length) fontsCame();
}

export function addBundle(base: string, index: BundleIndex): void {
  const add = (path: string, spot: Spot, p: number) => {
    const { w, h, ow = w, oh = h, slice } = spot;
    places.set(path, { ...spot, page: pages[p]!, scale: index.scales?.[p] ?? 1 });
    knowPicture(path, { w: ow, h: oh, ...(slice && { slice }) });
  };
  const pages = index.pages.map((file, p) => {
    const list = index.lists?.[p];
    const read = async () => {
      const spots: Record<string, Spot> = JSON.parse(await platform.loadText(addressOf(base, list!)));
      for (const path in spots) add(path, spots[path]!, p);
    };
    return new Page(addressOf(base, file), true, list ? read : undefined, index.shrink?.includes(p));
  });
  for (const path in index.pictures) add(path, index.pictures[path]!, index.pictures[path]!.p);
  for (const path in index.atlases)
    atlases.set(
      path,
      index.atlases[path]!.map((p) => ({ x: 0, y: 0, w: 0, h: 0, page: pages[p]!, scale: 1 })),
    );
  for (const path in index.files) {
    const { file, ...more } = index.files[path]!;
    files.set(path, { ...more, url: addressOf(base, file), loading: undefined, loaded: undefined });
  }
  if (index.json) setRecords(index.json);
  if (index.prefabs) setRecords(unpack(index.prefabs));
}

function setRecords<T extends Record<string, unknown>>(records: T): T {
  for (const path in records) setJson(path, records[path]);
  return records;
}

/** A record under a path, as if a bundle had brought it. */
export function setJson(path: string, loaded: unknown): void {
  files.set(path, { type: "json", url: path, loading: Promise.resolve(loaded), loaded });
}

// ---- pictures ----
const folderOf = (path: string) => path.slice(0, path.lastIndexOf("/"));
const notYet = ({ page }: Place) => !page.loaded;
/** Where a picture lies; of an atlas that is not loaded yet only the page is true. */
export const placeOf = (path: string): Place | undefined =>
  places.get(path) ?? atlases.get(folderOf(path))?.find(notYet);

/** The pages of a picture or of an atlas; none when no bundle lists it. */
export function pagesOf(path: string): Page[] {
  const place = places.get(path);
  return place ? [place.page] : (atlases.get(path) ?? atlases.get(folderOf(path)) ?? []).map(({ page }) => page);
}
/** Whether a picture, or all of an atlas, can show at once. */
export function isPictureLoaded(path: string): boolean {
  const pages = pagesOf(path);
  return pages.length > 0 && pages.every((page) => page.loaded);
}

/** Loads the pages of pictures and atlases, so that they show at once. Fails on a path that no bundle lists. */
export async function loadPictures(paths: readonly string[]): Promise<void> {
  const pages = new Set<Page>();
  for (const path of paths) {
    const own = pagesOf(path);
    if (!own.length) throw new Error(`no loaded bundle has the picture "${path}"`);
    for (const page of own) pages.add(page);
  }
  await Promise.all([...pages].map((p) => p.load()));
}

// ---- files ----
const readFont = async (url: string, path: string): Promise<string> => {
  const family = lastOf(path);
  await platform.loadFont(family, url);
  return family;
};
const readers: { [T in FileType]: (url: string, path: string) => Promise<FileTypes[T]> } = {
  json: async (url) => JSON.parse(await platform.loadText(url)),
  binary: (url) => platform.loadBinary(url),
  sound: async (url) => url,
  font: readFont,
  letters: readFont,
  bitmapFont: async (url, path) => addBitmapFont(lastOf(path), JSON.parse(await platform.loadText(url))),
  skeleton: async (url, path) => ({ data: JSON.parse(await platform.loadText(url)), path }),
  prefabs: async (url) => setRecords(unpack(JSON.parse(await platform.loadText(url)))),
};
const lastOf = (path: string) => path.slice(path.lastIndexOf("/") + 1);

function fileOf(type: FileType, path: string): File {
  const file = files.get(path);
  if (!file) throw new Error(`no loaded bundle has the ${type} "${path}"`);
  if (file.type !== type) throw new Error(`"${path}" is of type ${file.type}, not ${type}`);
  return file;
}

/** Loads one file, once; a failed load is tried again for ever. Fails at once on a path that no bundle lists. */
export async function loadFile<T extends FileType>(type: T, path: string): Promise<FileTypes[T]> {
  const file = fileOf(type, path);
  if (!file.loading) {
    file.loading = insist(path, () => readers[type](file.url, path));
    file.loading.catch(() => {
      file.loading = undefined;
    });
  }
  file.loaded = await file.loading;
  return file.loaded as FileTypes[T];
}
/** What is loaded already. */
export const loadedFile = <T extends FileType>(type: T, path: string): FileTypes[T] | undefined =>
  fileOf(type, path).loaded as FileTypes[T] | undefined;
export const hasFile = (path: string): boolean => files.has(path);
export const weightOf = (path: string): number => files.get(path)?.weight ?? 0;
export const filesBelow = (folder: string): string[] => [...files.keys()].filter((path) => path.startsWith(folder));
/** A path that some loaded bundle lists, of whatever kind. */
export const hasAsset = (path: string): boolean => hasPicture(path) || pagesOf(path).length > 0 || files.has(path);

/** Frees what a path has loaded. Pictures that something still shows stay. */
export function release(path: string): void {
  const file = files.get(path);
  if (file && file.url !== path) file.loading = file.loaded = undefined;
  for (const page of pagesOf(path)) if (page.unused) page.drop();
}
