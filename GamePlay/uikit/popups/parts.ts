// What several pop-ups do alike.
import { escapeText, type Label, type RichText } from "#engine/text";
import { itemPicture } from "../icons/itemLook";
import type { TickBox } from "../pieces/small";
import { evenLines } from "./questions/evenLines";
import type { Confirm, Reminder } from "./records";

const SYMBOL = 40;

/** Fills the one of four layouts that the record asks for, and hides the others. */
export function describe(
  ui: { rich: RichText; line1: Label; line2: Label },
  { descType, rxdesc, desc, itemId = 0 }: Pick<Confirm, "descType" | "rxdesc" | "desc"> & { itemId?: number },
): void {
  const [one, two] = [escapeText(desc.desc1), escapeText(desc.desc2)];
  // The second line begins with how many, which stays beside the picture.
  const withItem = () => `${one} <img src='${itemPicture(itemId)}' height=${SYMBOL}/>\u00a0${two}`;
  ui.rich.visible = descType === 0 || descType === 3;
  evenLines(ui.rich, descType === 3 ? withItem() : rxdesc);
  ui.line1.visible = descType === 1 || descType === 2;
  evenLines(ui.line1, desc.desc1);
  ui.line2.visible = descType === 1;
  evenLines(ui.line2, desc.desc2);
}

/** The tick shows what its owner keeps. */
export function remind(box: TickBox, { setTipFlag, getTipFlag }: Reminder, text: string): void {
  const show = () => {
    box.on = getTipFlag?.() ?? false;
  };
  box.text = text;
  box.onTap(() => {
    setTipFlag?.();
    show();
  });
  show();
}
