// Players' heads: a hero's face or their own picture, with the frame and title they wear.
import { DEFAULT_PICTURE } from "#content/settings";
import { Setting, tab } from "#content/tab";
import { hasPicture } from "#engine/pictures";
import type { AvatarInfo } from "#proto/gen/messages";
import type { PlayerHead } from "../pieces/PlayerHead";
import { facePath } from "./faceLook";

/** Pictures begin here; smaller numbers mean the picture that everybody has. */
const PICTURES = 2000;
const SKIN = 3;

export function headPath(avatar = 0): string {
  const {
    type,
    icon,
    showID = [],
  } = tab.show[avatar < PICTURES ? (Setting[DEFAULT_PICTURE] ?? PICTURES) : avatar] ?? {};
  return type === SKIN ? facePath(tab.skin[showID[0]!]?.heroArt) : `tex/ui/heroIcon/${icon ?? "missing"}`;
}

/** What a frame, title or ride looks like, by its row of "show". */
export function showPath(row: number): string | undefined {
  const path = `tex/ui/show/${tab.show[row]?.icon}`;
  return hasPicture(path) ? path : undefined;
}
/** The same by the item that grants it. */
const wornPath = (item = 0): string | undefined => showPath(tab.showitem[item]?.titleID ?? 0);

/** A player's head as the server sends it; whoever is not known yet gets the face that everybody has. */
export function setHeadPicByAvatarInfo(
  head: PlayerHead,
  { avatar, avatarUrl, frame, title }: Partial<AvatarInfo> = {},
  showFrame = false,
  showTitle = false,
): void {
  head.show({
    face: headPath(avatar),
    url: avatarUrl,
    frame: showFrame ? wornPath(frame) : undefined,
    title: showTitle ? wornPath(title) : undefined,
  });
}
