/*
 * Runs the arena's main screen, where one field decides which cup the panel, podium, top bar and
 * foot buttons stand for. The street is shown at once, while the city's tab opens only after the
 * server has answered and its data is stored. Model changes lead to refresh, which leaves the
 * podium alone; that is redrawn when the cup changes, when the city's panel tells of it, or when
 * the best three were fetched again. The player's last known place is kept across battles to
 * decide whether to fetch them.
 */
import { CUP_COINS } from "#content/items";
import { ARENA_TICKET } from "#content/settings";
import { Setting, tab } from "#content/tab";
import { screen } from "#engine/screen";
import { BaseView, HintSide, ReflashMergeType, ShowDialog, ShowHintView, ShowTips } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import type { View } from "#main/registry";
import { format, I18N, Lang } from "#main/text";
import { ask, enter } from "#net/ask";
import { send } from "#net/ServerManager";
import { MarketType, RankType } from "#shared/ConstUtils";
import { DateTool } from "#shared/DateTool";
import { FormationType } from "#shared/FormationType";
import { enterShop } from "#uikit/enterShop";
import { gotoFormation } from "#uikit/entries";
import { dialogWd2_5, Wd2_11_1 } from "#uikit/openPopups";
import { playerName } from "#uikit/playerName";
import { lookAt, portraitOf } from "#uikit/players";
import { showBoard } from "#uikit/readBoard";
import { diamonds } from "../../shell/topBar/entries";
import type { TopNodeData } from "../../shell/topBar/record";
import { ArenaPeakFirstRState } from "./ArenaModel";
import type prefab from "./ArenaView.prefab";
import { buyCityFights, cityFightsText, cityTicket } from "./city/CityPanel";
import { cityLook, mayEnterCity } from "./cityDoor";
import type { WinnerLook } from "./podium/Podium";
import { PODIUM_FOOT } from "./podium/parts";
import { type Places, tellNewStage, tellNews } from "./seasonNews";

type Logs = View<"ArenaReportDialog">["inData"]["logs"];
/**
 * These are also the positions of the tabs, which hand their index straight to show, so the order
 * in the prefab must match.
 */
const [STREET, CITY] = [0, 1];
/** Above the podium stand the season, the tabs and the lights. */
const HEAD = 190;
/**
 * Places on the podium, and how many entries are asked for when it is brought up to date.
 */
const BEST = 3;
/** In the city's cup the evening falls. */
const EVENING = 0xc9b6ff;

/** The arena: the cup of the street, and from Thursday on that of the city. */
export class ArenaView extends BaseView<typeof prefab, Places> {
  override readonly music = "music/rush";
  override reflashType: number = ReflashMergeType.Part;
  private readonly model = getModel("ArenaModel");
  private field = STREET;
  /** The player's place when the podium was last asked for. */
  private oldRank = 0;
  /**
   * A new league was reached and the player has not been told yet.
   */
  private rose = false;

  override getTopNodeData(): TopNodeData {
    const coins = { type: 1, id: CUP_COINS } as const;
    const buns = {
      type: 3,
      id: Setting[ARENA_TICKET],
      callBack: () => dialogWd2_5({ itemId: Setting[ARENA_TICKET] }),
    } as const;
    const fights = { type: 3, id: cityTicket(), callBack: buyCityFights, numFunc: cityFightsText } as const;
    // The middle entry depends on the cup, which is why show refreshes the top bar.
    return { showNode: [diamonds, this.field === CITY ? fights : buns, coins] };
  }

  override oninit(): void {
    const { ui, model } = this;
    ui.podium.fit(screen.h - PODIUM_FOOT - HEAD);
    this.oldRank = model.getCurRank();
    ui.rules.onTap(() => {
      const desc = this.field === CITY ? "ARENA_RULE_2" : "ARENA_RULE";
      ShowHintView("globalPrefab", "Wd5_7", ui.rules.node, HintSide.Below, { desc });
    });
    // The street may be chosen freely. For the city goToCity answers false, so the tap itself does
    // not switch; enterCity moves the tab later.
    ui.tabs.allowed = (i) => i === STREET || this.goToCity();
    ui.tabs.changed = (i) => this.show(i);
    ui.street.ui.go.onTap(() => this.challegeFunc());
    ui.city.told = () => this.drawPodium();
    ui.treat.onTap(() => this.treatAll());
    ui.close.onTap(() => {
      // Sent whichever cup is on screen, and closing does not wait for an answer.
      send("ArenaServer", "LeavePeak", {});
      this.close();
    });
    this.drawFoot();
    this.registerListenerInView("ArenaModel", this, (tag) => {
      // Kept once set, so a later update without the tag cannot wipe out a rise that is still to
      // be told.
      this.rose ||= tag === "upStage";
      this.refresh();
      this.tellStage();
    });
    this.keepDrawn(() => this.refresh(), "ItemModel");
    this.drawPodium();
    // The time left shrinks without any model changing, so a timer has to call for it.
    this.delayCall(1000, () => this.tellTimes());
    tellNews(this.inData);
    // Starts in the city only while its cup is open to this player and fights are left; otherwise
    // the street stays.
    if (model.isPeakArenaOpen() && model.getPeakCanChallengeTimes() > 0) this.enterCity();
  }
  override resize(): void {
    this.ui.podium.fit(screen.h - PODIUM_FOOT - HEAD);
  }

  /** Back from a battle or a list: the best three may have changed. */
  override onTop(): void {
    const { model } = this;
    const isBest = (rank: number) => rank >= 1 && rank <= BEST;
    // The old place counts as well as the new one: a fall from 3 to 5 changes the podium, a climb
    // from 9 to 7 does not. Place 0 means none and is not among the best.
    if (this.field === STREET && (isBest(this.oldRank) || isBest(model.getCurRank())))
      ask("ArenaServer", "GetRank", { begin: 1, count: BEST }, ({ rank }) => {
        // This replaces the own entry too, so the place is read only afterwards. It tells no
        // listener, hence the podium is drawn by hand.
        model.setEnterRank(rank);
        this.oldRank = model.getCurRank();
        this.drawPodium();
      });
    if (this.field === CITY) this.ui.city.meet();
    this.refresh();
    this.tellStage();
  }
  private tellStage(): void {
    // While something covers the view the news waits, and onTop tries again. It also stays pending
    // if tellNewStage returns false.
    if (this.rose && this.getonTopF()) this.rose = !tellNewStage(this.ui.tabs.tabNode(CITY)!);
  }

  // ---- which cup
  private enterCity(): void {
    ask("ArenaServer", "EnterPeak", {}, (entered) => {
      // Stored before the tab changes, so that what show draws finds the city's data in place.
      this.model.setPeakEnterData(entered);
      this.ui.tabs.choose(CITY);
      this.ui.city.meet();
    });
  }
  /** The tab waits for the server's answer. */
  private goToCity(): boolean {
    if (mayEnterCity()) this.enterCity();
    return false;
  }
  private show(field: number): void {
    const { ui } = this;
    // Set first, because the top bar, refresh and drawPodium below read it.
    this.field = field;
    ui.street.visible = field === STREET;
    ui.city.visible = field === CITY;
    // White leaves the picture's own colours as they are.
    ui.ring.tint = field === CITY ? EVENING : 0xffffff;
    this.refreshTopNode();
    this.refresh();
    this.drawPodium();
  }

  // ---- what is seen
  private refresh(): void {
    const { ui } = this;
    if (this.field === CITY) ui.city.refresh();
    else ui.street.refresh();
    this.tellTimes();
  }
  private drawPodium(): void {
    this.ui.podium.show(this.field === CITY ? this.ui.city.winners() : this.winners());
  }
  private winners(): (WinnerLook | undefined)[] {
    const { ranks = [] } = this.model.getEnterData();
    // The order is the server's, and fewer than three entries give a shorter list. An entry
    // without common details counts as power 0 and score 0.
    return ranks.slice(0, BEST).map(({ id, name = "", common, avatarInfo }) => {
      const { power = 0, score = 0, heroId } = common ?? {};
      const cap = `tex/ui/arena/${tab.arenaStage[this.model.getStageTT(score)]!.icon}s`;
      const portrait = portraitOf(avatarInfo, heroId);
      return { name: playerName(name), portrait, power, score: { cap, points: score }, onTap: () => lookAt(id) };
    });
  }
  private tellTimes(): void {
    const { ui, model } = this;
    const left = DateTool.secondsTo(model.seasonEndTime);
    // Between seasons the end time is 0, so this says that the season is over.
    ui.season.text = left > 0 ? format(I18N("还剩{0}"), DateTool.getTiming(left, 8)) : I18N("已结束");
    const { text, open, runs } = cityLook();
    ui.cityNote.visible = this.field === STREET;
    ui.cityTime.text = text;
    ui.fire.visible = runs;
    ui.lock.visible = !open;
    ui.tabs.lock(CITY, !open);
    const treat = model.getFirstRewardState();
    // The treat shows only in the street, and only when there is one: a gift with a red dot while
    // it can be had, a box once it was received.
    ui.treat.visible = this.field === STREET && treat !== ArenaPeakFirstRState.None;
    const waits = treat === ArenaPeakFirstRState.Available;
    ui.treat.show({ name: I18N("冠军请客"), icon: `tex/ui/icon/${waits ? "gift" : "box"}`, disc: "red", red: waits });
  }
  private drawFoot(): void {
    const { reports, prizes, team, ranks, shop } = this.ui;
    // A function, not a value: the buttons are set up once, and the cup must be read at the moment
    // of the tap.
    const inCity = () => this.field === CITY;
    reports.show({ name: I18N("战报"), icon: "tex/ui/icon/book", disc: "gold" });
    reports.onTap(() => this.showReports());
    prizes.show({ name: I18N("奖励"), icon: "tex/ui/icon/gift", disc: "red" });
    prizes.onTap(() => {
      ShowDialog("arena", "ArenaRewardDialog", { city: inCity(), challegeFunc: () => this.challegeFunc() });
    });
    team.show({ name: I18N("布阵"), icon: "tex/ui/icon/shield", disc: "blue" });
    // The city opens the team that defends, the street the one that attacks.
    team.onTap(() => gotoFormation(inCity() ? FormationType.ArenaPeakDefense : FormationType.ArenaAttack));
    ranks.show({ name: I18N("排行"), icon: "tex/ui/icon/rank", disc: "purple" });
    ranks.onTap(() => showBoard(inCity() ? RankType.ArenaPeak : RankType.ArenaNormal));
    shop.show({ name: I18N("商店"), icon: "tex/ui/icon/shop", disc: "gold" });
    shop.onTap(() => enterShop(MarketType.Arena));
  }

  // ---- what can be done
  private challegeFunc(): void {
    // Fights started from here belong to the street, even if a dialog was opened over the city, so
    // the tab goes back first.
    if (this.field === CITY) this.ui.tabs.choose(STREET);
    enter("ArenaServer", "Chap", {}, ({ chaps = [] }) => {
      // Remembers the place before the fight, for onTop to compare with the one after it.
      this.oldRank = this.model.getCurRank();
      // The dialog takes its rivals from the model, so they are stored before it opens.
      this.model.setChapsData(chaps);
      ShowDialog("arena", "ArenaChallengeDialog", { challengeType: 1 });
    });
  }
  private showReports(): void {
    // Fixed at the tap, so that the logs asked for and the type given to the dialog belong to the
    // same cup.
    const inCity = this.field === CITY;
    const show = ({ logs }: { logs: Logs }) => {
      this.oldRank = this.model.getCurRank();
      ShowDialog("arena", "ArenaReportDialog", {
        logs,
        challengeType: inCity ? 2 : 1,
        fight: () => this.challegeFunc(),
      });
    };
    if (inCity) enter("ArenaServer", "PeakGetBattleLog", {}, show);
    else enter("ArenaServer", "GetBattleLog", {}, show);
  }
  /** The champion's present for the whole street. */
  private treatAll(): void {
    // A treat already received ends with a tip and sends nothing to the server.
    if (this.model.getFirstRewardState() === ArenaPeakFirstRState.Received) return ShowTips(I18N("已经发过福利啦"));
    Wd2_11_1({
      titleStr: I18N("冠军福利"),
      desStr: Lang("ARENA_TIPS_6"),
      reward: tab.arenaNBase[1]!.sr,
      tipVisible: false,
      // The success tip waits for the server's answer.
      callback1: () => ask("ArenaServer", "EarlyGetReward", {}, () => ShowTips(I18N("冠军全服福利已发放"))),
    });
  }
}
