// How players show themselves: faces, frames, titles and rides.
import { tab } from "#content/tab";
import type { Show } from "#content/tables/shell/show";
import { RET } from "#proto/RET";
import { FIRST_FRAME, Kind } from "../../GamePlay/player/looks/kind";
import { type Call, type Feature, type Keeps, Refusal } from "../Feature";

export const data = (): Keeps<"avatarInfo" | "decorations"> => ({
  avatarInfo: { avatar: 0, avatarUrl: "", frame: 0, title: 0, book: 0, skin: 0 },
  decorations: { decoration: {}, show: {} },
});

/** Faces come with heroes and skins; some are everybody's. */
function hasFace({ player }: Call, { own, type, showID = [] }: Show): boolean {
  const [id = 0] = showID;
  // A row with `own` set is open to everybody. Otherwise type 1 asks for the hero and type 3 for
  // the skin whose id comes first in `showID`; other types are refused.
  return !!own || (type === 1 ? !!player.heroes.hero[id] : type === 3 && id in player.skin.items);
}

const LONGEST_ADDRESS = 500;
const isPicture = (url: string): boolean => url.length <= LONGEST_ADDRESS && /^https?:\/\/\S+$/.test(url);

const worn = { [Kind.Title]: "title", [Kind.Frame]: "frame", [Kind.Ride]: "book" } as const;
/**
 * Gives the field of `avatarInfo` that a kind is worn in. The kind comes from the request, so one
 * that is not a key of `worn` is refused before it can name a field.
 */
function placeOf(kind: number) {
  if (!Object.hasOwn(worn, kind)) throw new Refusal(RET.Refused);
  return worn[kind as keyof typeof worn];
}
/** A title or frame that has not run out. */
function granted({ player, now }: Call, id: number, kind: number) {
  const it = player.decorations.decoration[id];
  // Titles and frames share one map, split by id: from FIRST_FRAME up they are frames. A title's
  // id sent with the kind Frame gives true !== false and is refused. At the very second of
  // `endTime` it has already run out.
  if (!it || it.endTime <= now || (kind === Kind.Frame) !== id >= FIRST_FRAME) throw new Refusal(RET.Refused);
  return it;
}

export default {
  /** What has run out is taken off. */
  newDay({ player: { avatarInfo, decorations }, now }) {
    // With nothing worn the place is 0, no entry is found, and 0 is simply written again. Rides
    // have no end time here, so "book" is left alone.
    for (const place of ["title", "frame"] as const)
      if ((decorations.decoration[avatarInfo[place]]?.endTime ?? 0) <= now) avatarInfo[place] = 0;
  },

  services: {
    Player: {
      ChangeAvatar(call, { id, url }) {
        const { avatarInfo } = call.player;
        if (url) {
          if (!isPicture(url)) throw new Refusal(RET.Refused);
          avatarInfo.avatarUrl = url;
          return;
        }
        const face = tab.show[id ?? 0];
        if (!id || !face || !hasFace(call, face)) throw new Refusal(RET.Refused);
        // A chosen face clears the address, while an address leaves the chosen face as it was.
        Object.assign(avatarInfo, { avatar: id, avatarUrl: "" });
      },
    },

    Decoration: {
      Active(call, { id, iType }) {
        const { show } = call.player.decorations;
        if (placeOf(iType) !== "book") granted(call, id, iType).active = true;
        else if (id in show) show[id] = true;
        else throw new Refusal(RET.Refused);
      },
      Use(call, { id, iType }) {
        const place = placeOf(iType);
        // A title must have been made active first, a frame need not be; but `granted` runs for
        // both and throws if the time is up.
        const ready =
          place === "book" ? call.player.decorations.show[id] : granted(call, id, iType).active || place === "frame";
        if (!ready) throw new Refusal(RET.Refused);
        call.player.avatarInfo[place] = id;
      },
      Unload({ player }, { iType }) {
        player.avatarInfo[placeOf(iType)] = 0;
      },
    },
  },
} satisfies Feature;
