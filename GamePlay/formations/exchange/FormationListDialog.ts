import { tab } from "#content/tab";
import { placeOf as partOf } from "#engine/assets";
import { screen } from "#engine/screen";
import { BaseView, ShowTips } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import { format, I18N, Lang } from "#main/text";
import { placeOf, powerOn, type Spot } from "../../heroes/exchange";
import type { PickLook } from "../board/HeroPicker";
import { heroesInOrder, standing } from "../board/looks";
import type prefab from "./FormationListDialog.prefab";

export interface ListData extends Spot {
  /** As the board lists them; left out, everybody. */
  heroes?: readonly number[];
  lookOf?: (heroId: number) => PickLook;
  /** Asked before somebody is chosen; false has said why not. */
  mayPick?: (heroId: number) => boolean;
  switchCall: (heroId: number) => void;
  /** The player has left without choosing. */
  callback?: () => void;
}

/** What is below the panel, with the gaps; what the panel has beside its rows; and one of them. */
const [FOOT, PICKER, ROW] = [300, 130, 186];
/** The counter is at least so high; from which height on the bubble has room above the head, and how much it takes. */
const [LEAST, LARGE, ABOVE] = [156, 420, 170];
/** So much of a figure 295 high is seen behind the counter, and how much larger and wider than that it gets. */
const [SEEN, WELL_SEEN, LARGEST, WIDEST] = [202, 268, 2.9, 640];

/** Who takes a hero's place? Everybody shows how strong they would be there. */
export class FormationListDialog extends BaseView<typeof prefab, ListData> {
  override oninit(): void {
    const { heroId, formationType, lent, free, switchCall, callback, mayPick } = this.inData;
    const {
      heroes: listed = heroesInOrder(formationType),
      lookOf = (id) => ({ seated: forms.checInFormation(id, formationType).code !== undefined }),
    } = this.inData;
    const { title, heroes, close } = this.ui;
    const others = listed.filter((id) => id !== heroId || free);
    this.makeRoom(others.length);
    title.text = Lang("HERO_23");
    const forms = getModel("FormationModel");
    const place = lent ? undefined : placeOf(this.inData);
    heroes.picked = (id) => {
      if (mayPick?.(id) === false) return;
      this.close();
      switchCall(id);
    };
    heroes.mayTurn = (camp, there) => {
      if (!there.length) ShowTips(format(I18N("还没有{0}阵营的英雄"), Lang(tab.camp[camp]!.name)));
      return there.length > 0;
    };
    heroes.show(others, (id) => ({ ...lookOf(id), chosen: false, power: lent ? 0 : powerOn(id, place) }));
    close.onTap(() => {
      this.close();
      callback?.();
    });
  }
  /** The panel is as high as it needs, and the counter has the rest. */
  private makeRoom(heroes: number): void {
    const { panel, leaves, asks, aside, down } = this.ui;
    const free = screen.h - FOOT - PICKER - Math.max(2, Math.ceil(heroes / 5)) * ROW;
    const room = Math.max(free, LEAST);
    panel.node.replace({ h: screen.h - FOOT - room });
    // In a small room the bubble stands beside the head, in a large one above it.
    const isLarge = room > LARGE;
    const seen = isLarge ? WELL_SEEN : SEEN;
    const { heroId } = this.inData;
    // The large picture is twice as large.
    leaves.pic = isLarge ? getModel("HeroesModel").fullSizeOf(heroId, 1) : standing(heroId);
    // Not everybody wears a tall hat.
    const { oy = 0, w = 604 } = partOf(leaves.pic) ?? {};
    const high = seen - oy / 2;
    const size = isLarge ? Math.min((room - ABOVE) / high, LARGEST, WIDEST / (w / 2)) : 1;
    leaves.node.replace({ w: size * 302, h: size * 295, x: isLarge ? 0 : -219, bottom: -size * (295 - seen) });
    const head = size * high;
    asks.node.replace(isLarge ? { left: 130, right: 130, bottom: head + 44 } : { bottom: 36 });
    aside.visible = !isLarge;
    down.visible = isLarge;
  }
}
