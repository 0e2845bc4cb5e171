/*
 * Shows what the player can wear on four rails, tries on what is tapped and asks the server to
 * activate, wear or take it off. The current rail and the chosen id are the whole state: tabs and
 * cells change them, then a refresh draws everything from them and the models. The choice itself
 * is never sent; that takes the button. Which request follows depends on the rail's kind, on
 * whether the thing is worn and on whether it still waits to be activated.
 */
import type { CellOf } from "#engine/list/TableView";
import { BaseDialog, ShowTips } from "#main/BaseView";
import { Const } from "#main/Const";
import { getModel } from "#main/ModelManager";
import type { View } from "#main/registry";
import { I18N, Lang } from "#main/text";
import { ask } from "#net/ask";
import { heroFacePath } from "#uikit/icons/faceLook";
import { headPath, showPath } from "#uikit/icons/head";
import { dialogWd1_1 } from "#uikit/openPopups";
import { showPowerChange } from "#uikit/rewards";
import type { Look } from "../../startup/player/UserLooks";
import { Kind } from "./kind";
import { aboutOf, isLimited, nameOf, timeOf } from "./texts";
import type prefab from "./UserChangeHeadDialog.prefab";
import { isNew, OWN_PICTURE, type Rail, rails, waits } from "./wardrobe";

/**
 * The cell types are taken from the layout, so a part that is renamed there shows up here as a
 * type error.
 */
type Ui = View<"UserChangeHeadDialog">["ui"];
type Face = CellOf<Ui["faces"]>;
type Thing = CellOf<Ui["things"]>;

const showOthers = (): void => getModel("ChatModel").updateUserInfo();

/** How others see the player: face, frame, title and ride. What is chosen is tried on at once. */
export class UserChangeHeadDialog extends BaseDialog<typeof prefab> {
  private rail = rails[0]!;
  /**
   * Undefined until something is tapped; then the texts and the booth fall back to what is worn.
   */
  private chosen: number | undefined;

  override oninit(): void {
    const { tabs, wear, sync } = this.ui;
    tabs.changed = (i) => {
      this.rail = rails[i]!;
      // An id has a meaning only within its rail, so the choice can't outlive a change of tab.
      this.chosen = undefined;
      this.refresh();
    };
    wear.onTap(() => this.wear());
    sync.visible = Const.PLATFORM_IS_WECHAT;
    sync.onTap(() =>
      dialogWd1_1({ title: I18N("提示"), rxdesc: Lang("SHOW_AUTHORIZE"), extraData: "createWechatAuthrizeBtn" }),
    );
    this.keepDrawn(() => this.refresh(), "UserModel");
    this.delayCall(1000, () => this.refreshTime());
  }

  /**
   * Undefined when nothing is chosen, and also when the rail doesn't have the id, such as the 0 of
   * a rail on which nothing is worn.
   */
  private look(id = this.chosen): Look | undefined {
    return this.rail.looks().find((look) => look.id === id);
  }
  /** What the texts are about: what is chosen, or else what is worn. */
  private get shown(): number {
    return this.chosen ?? this.rail.worn();
  }

  private refresh(): void {
    const { ui, rail } = this;
    // The dots of all tabs are set, not just that of the open one.
    for (const [i, { red }] of rails.entries()) ui.tabs.red(i, red());
    this.tryOn();
    ui.name.text = nameOf(this.shown);
    ui.about.text = aboutOf(this.shown);
    this.refreshTime();
    // Titles and rides need room for text and come in rows, faces and frames in the grid.
    const inRows = rail.kind === Kind.Title || rail.kind === Kind.Ride;
    ui.faces.visible = !inRows;
    ui.things.visible = inRows;
    const choose = ({ id }: Look) => this.choose(id);
    if (inRows) ui.things.show(rail.looks(), (cell, look) => this.fillThing(cell, look), { card: choose });
    else ui.faces.show(rail.looks(), (cell, look) => this.fillFace(cell, look), { face: choose });
    // Looks up the choice, not what is worn: with nothing chosen the button stays grey. It can
    // still be tapped and then says why nothing happens.
    const look = this.look();
    ui.wear.color = look?.own ? "main" : "off";
    if (look && waits(rail, look)) ui.wear.text = Lang("SHOW_ACTIVATE");
    else ui.wear.text = look && rail.kind && look.id === rail.worn() ? I18N("卸下") : I18N("使用");
  }
  private refreshTime(): void {
    this.ui.time.text = timeOf(this.look(this.shown));
  }

  /** The player as they are, with what is chosen here. */
  private tryOn(): void {
    const { you, onYou, yourTitle, yourRide } = this.ui;
    // The open rail gives what is chosen there, the others what is worn. With a frame chosen, the
    // booth shows it around the worn face, beside the worn title.
    const id = (of: Rail) => (of === this.rail ? this.shown : of.worn());
    const [face, frame, title, ride] = rails.map(id) as [number, number, number, number];
    const rides = this.rail.kind === Kind.Ride;
    you.show({ ...this.faceOf(face), frame: showPath(frame) });
    // On the tab of rides a hero's face takes the place of the player's own, and the title gives
    // way to the ride.
    if (rides) you.show({ face: heroFacePath(getModel("UserModel").getHeroIdFormHaedPic()) });
    onYou.visible = !rides && !!title;
    yourTitle.text = title ? nameOf(title) : "";
    yourRide.visible = rides && !!ride;
    yourRide.pic = showPath(ride) ?? "";
  }
  private faceOf(id: number): { face: string; url?: string } {
    return { face: headPath(id), url: id === OWN_PICTURE ? getModel("UserModel").getWechatAvatar() : undefined };
  }

  private fillFace(cell: Face, look: Look): void {
    const { rail } = this;
    // Each frame is drawn around the face the player wears now, so that it is seen as it would
    // look.
    if (rail.kind) cell.head.show({ ...this.faceOf(rails[0]!.worn()), frame: showPath(look.id) });
    else cell.head.show(this.faceOf(look.id));
    cell.ring.visible = look.id === this.chosen;
    cell.veil.visible = cell.lock.visible = !look.own;
    cell.worn.visible = look.id === rail.worn();
    cell.limited.visible = isLimited(look);
    cell.fresh.show(isNew(rail, look));
  }
  private fillThing(cell: Thing, look: Look): void {
    const { rail } = this;
    const isTitle = rail.kind === Kind.Title;
    // aboutOf puts what a thing adds before a line break and its origin behind it. Without an
    // origin the second part stays empty.
    const [what = "", from = ""] = aboutOf(look.id).split("\n");
    cell.card.pic = `tex/ui/panel/${look.id === this.chosen ? "lord" : "card"}`;
    cell.ribbon.visible = isTitle;
    cell.title.text = nameOf(look.id);
    cell.ride.visible = !isTitle;
    cell.ride.pic = showPath(look.id) ?? "";
    // A title's name is on its ribbon, so its lines tell effect and origin. A ride has no ribbon
    // and needs the first line for its name.
    cell.what.text = isTitle ? what : nameOf(look.id);
    cell.from.text = isTitle ? from : what;
    // The first that holds wins: not owned, worn, not activated. If none does, the cell says
    // whether the thing is limited or for good.
    const state = !look.own ? "未获得" : look.id === rail.worn() ? "使用中" : waits(rail, look) ? "未激活" : "";
    cell.state.text = state ? I18N(state) : isLimited(look) ? I18N("限时") : I18N("永久");
    cell.newThing.show(isNew(rail, look));
  }

  private choose(id: number): void {
    this.chosen = id;
    const look = this.look();
    // Looking at a frame is what ends its shine, so the choice alone reports it. Titles and rides
    // keep their dot until they are activated.
    if (this.rail.kind === Kind.Frame && look?.showId && !look.active)
      getModel("UserModel").setCheckedFrame(look.showId);
    this.refresh();
  }

  private wear(): void {
    const { rail } = this;
    const look = this.look();
    // What is worn counts as chosen only after a tap, so taking it off also needs that tap first.
    if (!look) return ShowTips(I18N(rail.none));
    if (!look.own) return ShowTips(I18N(rail.missing));
    const isWorn = look.id === rail.worn();
    // The server gets the item's number where there is one, while the rail compares by the row of
    // "show".
    if (rail.kind) return this.change({ id: look.showId ?? look.id, iType: rail.kind }, isWorn, waits(rail, look));
    if (isWorn) return ShowTips(Lang("SHOW_USED"));
    const url = this.faceOf(look.id).url;
    // The account's picture has no row of its own, so its address is sent in place of an id.
    ask("PlayerServer", "ChangeAvatar", url ? { url } : { id: look.id }, showOthers);
  }
  private change(it: { id: number; iType: Kind }, isWorn: boolean, waits: boolean): void {
    const { rail } = this;
    // Comes before the question of wearing: what waits has to be activated first, and a later tap
    // puts it on.
    if (waits) return ask("DecorationServer", "Active", it, () => showPowerChange());
    if (!isWorn) return ask("DecorationServer", "Use", it, showOthers);
    // Its answer says nothing of how the player looks now.
    ask("DecorationServer", "Unload", it, () => {
      // The model forgets the thing first, so that what follows already finds the player without
      // it.
      rail.takeOff?.();
      showOthers();
      getModel("UserModel").reflashData("Personalise");
    });
  }
}
