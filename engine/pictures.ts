// What is known of every picture before it is loaded: sizes and nine-slice margins, read from the bundles' lists.

export interface PictureInfo {
  /** Size in units, before trimming. */
  w: number;
  h: number;
  /** Nine-slice margins: left, top, right, bottom. */
  slice?: readonly [number, number, number, number];
}

export const NO_PICTURE = "nopic";
const known = new Map<string, PictureInfo>();
const stand: PictureInfo = { w: 64, h: 64 };

export function knowPicture(path: string, info: PictureInfo): void {
  known.set(path, info);
}
export const hasPicture = (path: string): boolean => known.has(path);
export const pictureInfo = (path: string): PictureInfo => known.get(path) ?? known.get(NO_PICTURE) ?? stand;
