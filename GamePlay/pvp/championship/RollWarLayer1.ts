/*
 * Shows the best three of the last championship, lets the player cheer them and tells when the
 * next one comes. A change in RollWarModel runs meet, which draws what is known, asks for the
 * cards that are missing and draws again when they arrive. Coming back to the layer just draws.
 * The news texts come ready from the model and are set again with each draw.
 */
import { screen } from "#engine/screen";
import { BaseLayer, ReflashMergeType } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import { format, I18N } from "#main/text";
import { claim } from "#uikit/claim";
import { lookAtDuelist, portraitOf } from "#uikit/players";
import { nameOf } from "../arena/playerNames";
import type { WinnerLook } from "../arena/podium/Podium";
import type prefab from "./RollWarLayer1.prefab";
import { drawEntries, explain } from "./ways";

/** Above the best three stands the sign; below them is what the panel and the tabs take. */
const [HEAD, BELOW] = [110, 696];
/** As they stand: the winner in the middle. */
const ORDER = [1, 0, 2];
const ROWS = { type: 2 } as const;

/** The hall of fame: whoever won the last championship is cheered here, and this one announces itself. */
export class RollWarLayer1 extends BaseLayer<typeof prefab> {
  override reflashType: number = ReflashMergeType.Part;
  private readonly model = getModel("RollWarModel");

  override oninit(): void {
    const { ui } = this;
    ui.rules.onTap(() => explain(ui.rules));
    drawEntries(ui);
    this.resize();
    this.registerListenerInView("RollWarModel", this, () => this.meet());
    this.meet();
    this.delayCall(1000, () => this.tellNews());
  }
  override resize(): void {
    // The podium gets what the sign and the lower part leave: 1600 - 696 - 110 = 794 on a screen
    // 1600 high.
    this.ui.podium.fit(screen.h - BELOW - HEAD);
  }
  override onShow(): void {
    this.draw();
  }

  /** New winners come in while the hall is open. */
  private meet(): void {
    // Drawing comes first, so the cheers and the news need not wait for the players' cards.
    const { model } = this;
    this.draw();
    const ids = model.getHallData().top3Info.map(({ id = 0 }) => id);
    // One unknown card is enough to ask for all of them; with none missing, no request goes out.
    if (ids.some((id) => !model.getPlayerInfo(id))) model.getPlayersSimpleInfo(ids, () => this.draw());
  }
  private draw(): void {
    // The cards may arrive after the layer has closed, when its nodes must not be touched.
    if (this._closeFlag) return;
    const { ui, model } = this;
    const { like, maxLike, top3Info } = model.getHallData();
    // The podium gets the winners by rank, while the cheers below are put into ORDER here.
    ui.podium.show(top3Info.map(({ id }) => this.winner(id)));
    const mayCheer = like < maxLike;
    // With a single winner ORDER gives undefined, the winner, undefined, so the outer two cells
    // hide their button and hearts.
    ui.cheers.show(
      ORDER.map((place) => top3Info[place]),
      ({ cheer, hearts, likes }, winner) => {
        cheer.visible = hearts.visible = !!winner;
        likes.text = winner?.like ?? 0;
        cheer.color = mayCheer ? "good" : "off";
        cheer.red = mayCheer;
      },
      { cheer: (winner) => mayCheer && claim("WarRollServer", "Like", { id: winner?.id ?? 0 }, undefined, ROWS) },
    );
    ui.today.text = top3Info.length ? format(I18N("今日点赞次数:{0}/{1}"), like, maxLike) : I18N("冠军的位子还空着");
    this.tellNews();
  }
  /**
   * Undefined until the player's card is known; the draw after the answer fills the place.
   */
  private winner(id: number | undefined): WinnerLook | undefined {
    const card = this.model.getPlayerInfo(id);
    if (!card) return undefined;
    const portrait = portraitOf(card.avatarInfo, card.hero_id);
    return { name: nameOf(card), portrait, power: card.power, onTap: () => lookAtDuelist(id) };
  }
  private tellNews(): void {
    const { ui, model } = this;
    const { oldRankDes, currDes, actTime, joinNeed } = model.getDatingData();
    ui.last.text = oldRankDes;
    ui.current.text = currDes;
    ui.when.text = actTime;
    ui.need.text = joinNeed;
  }
}
