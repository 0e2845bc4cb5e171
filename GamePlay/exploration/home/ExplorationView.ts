/*
 * Runs the start screen of the adventure. Opening it wires the buttons, hands `draw` to
 * `keepDrawn` for two models, and starts the countdowns. `draw` fills what depends on the player's
 * progress and `tellTimes` what depends on the clock, so a tick of the clock need not rebuild the
 * list of heroes. `announce` uses marks kept on the device to tell what is new, and `setOff`
 * checks the time and the progress before it opens the next view.
 */
import { tab } from "#content/tab";
import { BaseView, HintSide, ShowDialog, ShowHintView, ShowTips, ShowView } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import { format, I18N, Lang } from "#main/text";
import { send } from "#net/ServerManager";
import { MarketType } from "#shared/ConstUtils";
import { DateTool } from "#shared/DateTool";
import { FormationType } from "#shared/FormationType";
import { SystemUtils } from "#shared/SystemUtils";
import { enterShop } from "#uikit/enterShop";
import { gotoFormation } from "#uikit/entries";
import { getLoaclDataWithUId, setLoaclDataWithUId } from "#uikit/playerStorage";
import { showWay } from "../run/showWay";
import { openMarket, shopTimeLeft } from "../stops/market";
import type prefab from "./ExplorationView.prefab";
import { showFavourites } from "./showFavourites";

const { Rogue } = FormationType;
/** Kept on this device: the first visit, and each season and chapter that was announced. */
const [ENTERED, SEASON, CHAPTER] = ["expEnter", "expSeason", "expChapter"];
/** ms for which a new chapter is announced. */
const BANNER = 3000;

/** Where adventures begin: the season, its chapter, and all that leads to them. */
export class ExplorationView extends BaseView<typeof prefab> {
  override readonly music = "music/night";
  private readonly model = getModel("ExplorationModel");

  override oninit(): void {
    const { ui, model } = this;
    const { seasonId = 0, chapterId = 0 } = model.getData();
    ui.title.text = SystemUtils.getSystemCfg("rogue")!.name;
    ui.atHome.text = Lang("ROGUE_TEXT_6");
    ui.info.onTap(() =>
      ShowHintView("globalPrefab", "Wd5_7_Rsmall", ui.info.node, HintSide.Below, { desc: "ROGUE_TEXT_17" }),
    );
    ui.rewards.onTap(() => ShowDialog("exploration", "ExplorationRewardDialog"));
    ui.go.onTap(() => this.setOff());
    this.wireDoors();
    this.keepDrawn(() => this.draw(), "ExplorationModel", "ItemModel");
    // Called directly as well, because the delayed call comes a second later and `draw` leaves
    // these labels alone; they would be blank until then.
    this.tellTimes();
    this.delayCall(1000, () => this.tellTimes());
    model.setRogueEnterRcord(true);
    this.announce(seasonId, chapterId);
  }
  override onTop(): void {
    this.draw();
  }

  private wireDoors(): void {
    const { ui, model } = this;
    // A function rather than a value: whether a run is prepared can change while the screen is
    // open, so each tap asks again.
    const prepared = () => !!model.getData().prepare;
    // Pairs of door and text number: door 2 gets ROGUE_TEXT_13. Door 6 is left out because
    // `tellTimes` writes its remaining time there.
    for (const [n, key] of [
      [2, 13],
      [3, 14],
      [4, 15],
      [5, 16],
    ] as const)
      ui[`btn${n}Name`].text = Lang(`ROGUE_TEXT_${key}`);
    ui.btn2.onTap(() => enterShop(MarketType.Rogue));
    ui.btn3.onTap(() => ShowView("exploration", "ExplorationTalentView"));
    ui.btn4.onTap(() => gotoFormation(Rogue, prepared() ? { customFmLayer: "Formation_Explore2" } : null));
    ui.btn5.onTap(() =>
      prepared() ? ShowDialog("exploration", "ExplorationBlessBagDialog") : ShowTips(Lang("ROGUE_TEXT_75")),
    );
    ui.btn6.onTap(openMarket);
  }
  private draw(): void {
    const { ui, model } = this;
    const { chapter } = model;
    const { progress = 0 } = model.getData();
    const { name, left } = model.story;
    ui.des.text = Lang(tab.rogueSeason[model.getSeasonId()]?.des ?? "");
    ui.story.text = Lang(name);
    ui.still.visible = left > 0;
    ui.left.text = format(I18N("剩余{0}关"), left);
    ui.chapter.text = Lang(chapter?.name ?? "");
    showFavourites(ui.heroes);
    showWay(ui);
    ui.btn3.red = model.getTalentRedDot();
    ui.go.visible = !!chapter;
    // Everything below needs the chapter's length. Without a chapter the button has just been
    // hidden, so its old content does no harm.
    if (!chapter) return;
    // In a chapter of 30, a progress of 12 shows 12/30 in the main colour, and 30 switches both
    // text and colour.
    const over = progress >= chapter.num;
    ui.go.show({
      text: Lang(over ? "ROGUE_TEXT_77" : "进入"),
      cost: `${progress}/${chapter.num}`,
      color: over ? "off" : "main",
    });
  }
  private tellTimes(): void {
    const { ui, model } = this;
    const left = shopTimeLeft();
    const season = Lang(tab.rogueSeason[model.getSeasonId()]?.name ?? "");
    // Drops whatever is empty, so no separator is left dangling: an unknown season has no name,
    // and the remaining time is undefined without a season and 0 once it has closed.
    ui.seasonTime.text = [season, model.getSeasonRemaining()].filter(Boolean).join(" · ");
    // The model gives 0 when the chapter's time is up and undefined without a season; both leave
    // just the caption.
    ui.chapterTime.text = `${Lang("ROGUE_TEXT_4")}${model.getRawardTime() || ""}`;
    ui.newTime.text = ui.chapterTime.text;
    ui.market.visible = left > 0;
    ui.btn6Name.text = left > 0 ? DateTool.getTiming(left, 4) : "";
  }
  /** What is new is said once: a season first, its chapter when the player comes again. */
  private announce(seasonId: number, chapterId: number): void {
    // Asking also marks the key as seen, so a second question about the same key answers false.
    // Ask only when the announcement will follow.
    const isNew = (key: string): boolean => {
      const fresh = !getLoaclDataWithUId(key);
      if (fresh) setLoaclDataWithUId(key, true);
      return fresh;
    };
    // Season 3 with chapter 2 gives `expSeason3` and `expChapter3_2`. With the season in it, the
    // same chapter number counts as new again in another season.
    const [season, chapter] = [`${SEASON}${seasonId}`, `${CHAPTER}${seasonId}_${chapterId}`];
    // The very first visit marks season and chapter without announcing either. Otherwise the chain
    // matters: a new season ends it before the chapter is asked about, so the chapter stays
    // unmarked and gets its banner at a later opening.
    if (isNew(ENTERED)) for (const key of [season, chapter]) setLoaclDataWithUId(key, true);
    else if (isNew(season)) ShowDialog("exploration", "ExpShowTipDialog");
    else if (isNew(chapter)) {
      const { banner, newChapter, chapter } = this.ui;
      // Copies the label that `draw` fills, so `draw` must have run before this point.
      newChapter.text = chapter.text;
      banner.visible = true;
      this.delayCall(BANNER, () => void (banner.visible = false), 1);
    }
  }

  private setOff(): void {
    const { model } = this;
    // Refuses with 600 seconds or less left in the chapter, where the model answers 0, and also
    // without a season, where it answers undefined.
    if (!model.getRawardLastTime()) return ShowTips(Lang("ROGUE_TEXT_89"));
    if (model.isClearance()) return ShowTips(Lang("ROGUE_TEXT_78"));
    // Asks for the team but does not wait for it: the view opens at once, possibly before the
    // answer is there.
    send("FormationServer", "Get", { fType: Rogue });
    ShowView("exploration", "ExplorationChooseView");
  }
}
