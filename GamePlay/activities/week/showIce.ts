import { tab } from "#content/tab";
import type { Ui } from "#engine/prefab";
import { getModel } from "#main/ModelManager";
import { format, I18N, Lang } from "#main/text";
import type { tub } from "./parts";

/** How large a hero stands in the tub, and how deep. */
const [SIZE, HEIGHT] = [0.82, 252];
const GUN = 2;

/** Puts the prize of a day into the tub; `gone`: it is the player's already. */
export function showIce(ui: Ui<ReturnType<typeof tub>>, day: number, gone = false): void {
  const [kind, id] = tab.wcGift[day]!.giftMain ?? [];
  const { name = "", qu = 1 } = tab.heroBase[id ?? 0] ?? {};
  const isGun = kind === GUN;
  ui.who.visible = !gone;
  ui.who.pic = isGun ? "tex/week/fizzy" : id ? getModel("HeroesModel").fullSizeOf(id) : "";
  ui.who.node.scale = isGun ? 1 : SIZE;
  ui.who.node.replace({ y: isGun ? 236 : HEIGHT });
  ui.kind.visible = !!kind && !gone;
  ui.kind.show(qu);
  ui.prize.text = gone
    ? I18N("已经搬进店里")
    : format(I18N("第{0}天：{1}"), day, Lang(tab.wcGift[day]!.iconDc ?? name));
}
