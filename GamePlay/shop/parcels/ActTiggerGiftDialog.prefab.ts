/*
 * Lays out the dialog for parcels: the visitor at the door above, the parcel with its gifts and
 * buttons below. The stage ends at 200 + 584 − 30 = 754 from the bottom, 30 below the parcel's
 * upper edge, so the two overlap there. ActTiggerGiftDialog fills the parts by name, and its
 * FIT.drawn of 690 matches the height of show, so both have to change together. The buttons buy
 * and choose share one place, and the dialog shows one of them depending on whether the parcel is
 * paid for. The word between gifts starts hidden and is switched on for a choice.
 */
import { box, label, mask, prefab, row, sprite } from "#engine/prefab";
import {
  bubble,
  button,
  closeButton,
  itemCell,
  leftButton,
  priceButton,
  rightButton,
  roof,
  several,
  sign,
} from "#uikit/pieces";
import { night } from "../night";

/** The parcel: its foot, and its height up to the rim. */
const [FOOT, PARCEL] = [200, 584];

/** Between those of which one can be chosen there is a word. */
const gift = row(
  { h: 124, gap: 14 },
  { gift: itemCell({ w: 124, h: 124 }), or: label("或", "onParcel", { hidden: true }) },
);

export default prefab(
  "activity",
  { w: "fill", h: "fill" },
  {
    _night: night(),
    stage: mask(
      { left: 0, right: 0, top: 0, bottom: FOOT + PARCEL - 30 },
      {
        show: box(
          { w: 720, h: 690, bottom: 0 },
          {
            _door: sprite("tex/parcels/door", { bottom: -10 }),
            _roof: roof(13, { bottom: 568 }),
            _sign: sign("给您的包裹", { bottom: 600 }),
            cat: sprite("tex/parcels/cat", { left: 374, bottom: 22 }),
            says: bubble(
              { left: 294, top: 196, h: 78, tail: "down", tailAt: 40 },
              { _pad: row({ pad: 24 }, { joke: label("", "heading") }) },
            ),
          },
        ),
      },
    ),
    parcel: box(
      { w: 720, h: PARCEL, bottom: FOOT },
      {
        _box: sprite("tex/parcels/box", { top: -50 }),
        paws: sprite("tex/parcels/paws", { left: 393, top: -32 }),
        _why: box(
          { pic: "tex/ui/panel/card", left: 76, right: 76, top: 74, h: 84 },
          { name: label("", "heading", { left: 20, right: 20, top: 18, fit: "shrink" }) },
        ),
        gifts: several({ top: 190, gap: 16 }, gift),
        clock: row(
          { pic: "tex/ui/pill/night", top: 338, h: 48, pad: 20, gap: 10 },
          {
            _clock: sprite("tex/ui/icon/clock", { w: 34, h: 34 }),
            _here: label("dynamic_gift_countdown", "light"),
            time: label("", "chip"),
          },
        ),
        buy: priceButton({ w: 568, h: 109, top: 404 }),
        choose: button("选一样", { size: "L", w: 568, top: 404 }),
        dots: several({ top: 532, gap: 10 }, box({ w: 20, h: 20 }, { dot: sprite("", { w: 20, h: 20 }) })),
        left: leftButton({ left: 0, top: 208 }),
        right: rightButton({ right: 0, top: 208 }),
      },
    ),
    close: closeButton({ right: 16, top: 72 }),
    later: label("现在不要？它会在街上等着。", "hint", { left: 24, right: 24, bottom: 140, fit: "shrink" }),
  },
);
