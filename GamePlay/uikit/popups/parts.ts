// What several pop-ups do alike.
import type { Sprite } from "#engine/Sprite";
import type { Label, RichText } from "#engine/text";
import type { AnyView } from "#main/BaseView";
import { itemLook } from "../icons/itemLook";
import type { TickBox } from "../pieces/small";
import type { Confirm, Reminder } from "./records";

/** A tap beside the pop-up. */
export function tapBeside(dialog: AnyView, f: () => void): void {
  dialog.swallowLayer!.tap = f;
}

interface Description {
  rich: RichText;
  line1: Label;
  line2: Label;
  costLine?: { visible: boolean };
  before?: Label;
  item?: Sprite;
  after?: Label;
}
/** Fills the one of four layouts that the record asks for, and hides the others. */
export function describe(
  ui: Description,
  { descType, rxdesc, desc, itemId }: Pick<Confirm, "descType" | "rxdesc" | "desc"> & { itemId?: number },
): void {
  ui.rich.visible = descType === 0;
  ui.rich.text = rxdesc;
  ui.line1.visible = descType === 1 || descType === 2;
  ui.line1.text = desc.desc1;
  ui.line2.visible = descType === 1;
  ui.line2.text = desc.desc2;
  if (!ui.costLine) return;
  ui.costLine.visible = descType === 3;
  ui.before!.text = desc.desc1;
  ui.after!.text = desc.desc2;
  if (itemId) ui.item!.pic = itemLook({ itemId }).icon;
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
