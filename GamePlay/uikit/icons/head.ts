// Players' heads: a hero's face or their own picture, with the frame and title they wear.
import { Setting, tab } from "#content/tab";
import { hasPicture } from "#engine/pictures";
import type { AvatarInfo } from "#proto/gen/messages";
import type { PlayerHead } from "../pieces/PlayerHead";
import { facePath, heroFacePath } from "./faceLook";

/** Pictures begin here; smaller numbers mean the picture that everybody has. */
const PICTURES = 2000;
/** Whose face stands for a boss without a picture. */
const FIRST_HERO = 101;
const SKIN = 3;

export function headPath(avatar = 0): string {
  const row = tab.show[avatar < PICTURES ? (Setting[35001] ?? PICTURES) : avatar];
  const id = row?.showID?.[0];
  return row?.type === SKIN && id ? facePath(tab.skin[id]?.heroArt) : heroFacePath(id ?? FIRST_HERO);
}

/** What a frame or title looks like, by the item that grants it. */
function wornPath(item = 0): string | undefined {
  const path = `tex/ui/show/${tab.show[tab.showitem[item]?.titleID ?? 0]?.icon}`;
  return hasPicture(path) ? path : undefined;
}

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
