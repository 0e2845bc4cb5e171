// What the game loads: bundles by name, and in them pictures, atlases and files by path.
import { addBitmapFont, type BitmapFont } from "./bitmapFonts";
import { insist, Page } from "./pages";
import { hasPicture, knowPicture } from "./pictures";
import { platform } from "./platform";
import { fontsCame } from "./text/measure";

export interface PictureEntry {
  /** Page, and place on it in pixels. */
  p: number;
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
/** What each type of file becomes. */
export interface FileTypes {
  json: unknown;
  binary: Uint8Array;
  /** Its address. */
  sound: string;
  /** Its family. */
  font: string;
  bitmapFont: BitmapFont;
  skeleton: { data: any; path: string };
}
type FileType = keyof FileTypes;
export interface BundleIndex {
  pages: string[];
  /** Pixels per unit on each page; 1 when absent. */
  scales?: number[];
  pictures: Record<string, PictureEntry>;
  /** Paths of an atlas's pictures, in their order. */
  atlases: Record<string, string[]>;
  files: Record<string, { type: FileType; file: string }>;
  /** Many small records travel in the list itself. */
  json?: Record<string, unknown>;
}

/** A picture and the page it lies on. */
export interface Place extends PictureEntry {
  page: Page;
  scale: number;
}
interface File {
  type: FileType;
  url: string;
  loading: Promise<unknown> | undefined;
  loaded: unknown;
}

let root = "bundles/";
const elsewhere = new Map<string, string>();
/** Where the bundles lie, or one that lies apart from the others; ends with "/". */
export function setBundleRoot(url: string, bundle?: string): void {
  if (bundle) elsewhere.set(bundle, url);
  else root = url;
}

const bundles = new Map<string, Promise<void>>();
const places = new Map<string, Place>();
const atlases = new Map<string, readonly string[]>();
const files = new Map<string, File>();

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
  const base = `${elsewhere.get(name) ?? root}${name}/`;
  const index: BundleIndex = await insist(base, async () => JSON.parse(await platform.loadText(`${base}index.json`)));
  addBundle(base, index);
  const fonts = Object.entries(index.files).filter(([, f]) => f.type === "font" || f.type === "bitmapFont");
  // Texts ask at once how wide they are.
  await Promise.all(fonts.map(([path, f]) => loadFile(f.type, path)));
  if (fonts.length) fontsCame();
}

export function addBundle(base: string, index: BundleIndex): void {
  const pages = index.pages.map((file) => new Page(base + file));
  for (const path in index.pictures) {
    const p = index.pictures[path]!;
    places.set(path, { ...p, page: pages[p.p]!, scale: index.scales?.[p.p] ?? 1 });
    knowPicture(path, { w: p.ow ?? p.w, h: p.oh ?? p.h, ...(p.slice && { slice: p.slice }) });
  }
  for (const path in index.atlases) atlases.set(path, index.atlases[path]!);
  for (const path in index.files) {
    const { type, file } = index.files[path]!;
    files.set(path, { type, url: base + file, loading: undefined, loaded: undefined });
  }
  for (const path in index.json) setJson(path, index.json[path]);
}

/** A record under a path, as if a bundle had brought it. */
export function setJson(path: string, loaded: unknown): void {
  files.set(path, { type: "json", url: path, loading: Promise.resolve(loaded), loaded });
}

// ---- pictures ----
export const placeOf = (path: string): Place | undefined => places.get(path);
/** The pictures of an atlas; none when no bundle lists it. */
export const atlas = (path: string): readonly string[] => atlases.get(path) ?? [];
export const isPictureLoaded = (path: string): boolean => !!places.get(path)?.page.loaded;

/** Loads the pages of pictures and atlases, so that they show at once. Fails on a path that no bundle lists. */
export async function loadPictures(paths: readonly string[]): Promise<void> {
  const pages = new Set<Page>();
  for (const path of paths)
    for (const picture of atlases.get(path) ?? [path]) {
      const place = places.get(picture);
      if (!place) throw new Error(`no loaded bundle has the picture "${picture}"`);
      pages.add(place.page);
    }
  await Promise.all([...pages].map((p) => p.load()));
}

// ---- files ----
const readers: { [T in FileType]: (url: string, path: string) => Promise<FileTypes[T]> } = {
  json: async (url) => JSON.parse(await platform.loadText(url)),
  binary: (url) => platform.loadBinary(url),
  sound: async (url) => url,
  font: async (url, path) => {
    const family = lastOf(path);
    await platform.loadFont(family, url);
    return family;
  },
  bitmapFont: async (url, path) => addBitmapFont(lastOf(path), JSON.parse(await platform.loadText(url))),
  skeleton: async (url, path) => ({ data: JSON.parse(await platform.loadText(url)), path }),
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
export const filesBelow = (folder: string): string[] => [...files.keys()].filter((path) => path.startsWith(folder));
/** A path that some loaded bundle lists, of whatever kind. */
export const hasAsset = (path: string): boolean => hasPicture(path) || atlases.has(path) || files.has(path);

/** Frees what a path has loaded. Pictures that something still shows stay. */
export function release(path: string): void {
  const file = files.get(path);
  if (file && file.url !== path) file.loading = file.loaded = undefined;
  for (const picture of atlases.get(path) ?? [path]) {
    const page = places.get(picture)?.page;
    if (page?.unused) page.drop();
  }
}
