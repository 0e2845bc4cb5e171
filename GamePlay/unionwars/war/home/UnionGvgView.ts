import { Setting } from "#content/tab";
import { screen } from "#engine/screen";
import { BaseView, HintSide, ShowDialog, ShowHintView, ShowTips, ShowView } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import type { View } from "#main/registry";
import { I18N } from "#main/text";
import { ask } from "#net/ask";
import { FormationType } from "#shared/FormationType";
import { gotoFormation } from "#uikit/entries";
import { playerName } from "#uikit/playerName";
import { getLoaclDataWithUId, setLoaclDataWithUId } from "#uikit/playerStorage";
import { portraitOf } from "#uikit/players";
import { CrossType, CrossUtils } from "../../../pvp/streets/CrossUtils";
import { UnionLevel } from "../../../union/titles";
import { followWar } from "../enterWar";
import { SKY } from "../parts";
import { UnionGvgPeriod } from "../phases";
import { WarStanding } from "../UnionGvgModel";
import { showEnemyGuild, showOwnGuild, showWarLog, showWarRanks } from "../ways";
import type prefab from "./UnionGvgView.prefab";
import { AWNING, BESIDE, PLACE } from "./UnionGvgView.prefab";

/** The wars whose posts were shown to a leader, and in which the player has seen to the own team. */
const [POSTS_SHOWN, TEAM_SEEN] = ["unionGvg_firGetIn", "ArenaFirstFormation"];
/** Rows of Setting: people of each side who walk about. */
const [OURS, THEIRS] = [27006, 27007];
type Walkers = View<"UnionGvgView">["ui"]["ours"];
interface Walker {
  id: number;
  name?: string | undefined;
  heroId?: number | undefined;
  avatarInfo?: Parameters<typeof portraitOf>[0];
}

/** The war's first screen: both guilds meet in the street, and everything else is around it. */
export class UnionGvgView extends BaseView<typeof prefab> {
  override readonly music = "music/night";
  private readonly model = getModel("UnionGvgModel");
  /** Those of the own guild, while nobody has been drawn. */
  private members: Walker[] = [];

  override oninit(): void {
    const { ui } = this;
    ui.sky.ui.own.ui.card.onTap(showOwnGuild);
    ui.sky.ui.enemy.ui.card.onTap(showEnemyGuild);
    ui.rules.onTap(() => ShowHintView("globalPrefab", "Wd5_7", ui.rules.node, HintSide.Above, { desc: "WAR_RULES" }));
    ui.streets.onTap(() => CrossUtils.gotoCrossGroup(CrossType.UnionGvg));
    ui.posts.onTap(() => this.openPosts());
    ui.team.onTap(() => this.openTeam());
    ui.spies.onTap(() => ShowDialog("unionGvg", "UnionGvgSpyDialog"));
    ui.log.onTap(showWarLog);
    ui.prizes.onTap(() => this.openPrizes());
    ui.boxes.onTap(() => this.openBoxes());
    ui.ranks.onTap(showWarRanks);
    ui.close.onTap(() => this.leave());
    ui.enter.onTap(() => ShowView("unionGvg", "UnionGvgFightView"));
    this.keepDrawn(() => this.draw(), "UnionGvgModel");
    this.readMembers();
    this.greetLeader();
    followWar(
      this,
      () => ui.sky.tellTime(),
      () => {
        this.draw();
        this.readMembers();
      },
    );
  }
  override resize(): void {
    this.drawPeople();
  }
  private leave(): void {
    if (this.phase > UnionGvgPeriod.Matching) ask("ClashServer", "Leave", {});
    this.close();
  }

  private get phase(): UnionGvgPeriod {
    return this.model.getPeriod()[0];
  }
  /** The player takes part, and knows against whom. */
  private get isOn(): boolean {
    return this.phase > UnionGvgPeriod.Matching && this.model.getSignUpState() === WarStanding.In;
  }

  // ---- what is seen
  private draw(): void {
    const { ui, model, phase, isOn } = this;
    ui.sky.show();
    ui.stats.visible = phase > UnionGvgPeriod.Matching;
    ui.stats.show();
    ui.rest.visible = !ui.stats.visible;
    ui.rest.text = I18N("早上五点公布对手");
    ui.enter.visible = isOn;
    const isPreparing = phase === UnionGvgPeriod.Prepare;
    const entries = [
      [ui.posts, "布防", "tex/ui/icon/shop", "red", false],
      [ui.team, "布阵", "tex/ui/icon/shield", "blue", isPreparing && getLoaclDataWithUId(TEAM_SEEN) !== model.openTime],
      [ui.spies, "间谍", "tex/war/eyes", "purple", model.getSpyRed()],
      [ui.log, "战报", "tex/ui/icon/book", "gold", false],
      [ui.prizes, "奖励", "tex/ui/icon/gift", "red", model.checkRewardRed()],
      [ui.boxes, "战果", "tex/ui/icon/box", "gold", model.getSettlementRed()],
      [ui.ranks, "排行", "tex/ui/icon/rank", "purple", false],
      [ui.streets, "附近的街", "tex/ui/icon/map", "blue", false],
    ] as const;
    for (const [entry, name, icon, disc, red] of entries) entry.show({ name: I18N(name), icon, disc, red });
    this.drawPeople();
  }
  private drawPeople(): void {
    const { ui, model } = this;
    const rows = Math.max(1, Math.floor((screen.h - SKY - AWNING - 48) / PLACE));
    const most = (setting: typeof OURS | typeof THEIRS) => Math.min(Setting[setting], rows * BESIDE);
    const [ours, theirs] = this.isOn
      ? [model.fightersOf(model.getEnterMe()), model.fightersOf(model.getEnterEnemy())]
      : [this.members.filter((_, i) => i % 2 === 0), this.members.filter((_, i) => i % 2 > 0)];
    this.walk(ui.ours, ours.slice(0, most(OURS)), 1);
    this.walk(ui.theirs, theirs.slice(0, most(THEIRS)), -1);
  }
  private walk(side: Walkers, people: readonly Walker[], turned: 1 | -1): void {
    side.show(people, ({ who }, { id, name = "", heroId, avatarInfo }) => {
      const isOwn = id === getModel("UserModel").getUserId();
      who.show(playerName(name), heroId, { isOwn, isInFront: true });
      who.ui.who.show(portraitOf(avatarInfo, heroId));
      who.ui.who.node.setScaleXY(turned, 1);
    });
  }
  private readMembers(): void {
    if (this.isOn) return;
    const union = getModel("UnionModel");
    ask("GuildServer", "GetMembers", { id: union.getOwnUnionId() }, ({ members }) => {
      this.members = union
        .sortByPowerLimit(members)
        .map(({ uid, name, heroId, avatarInfo }) => ({ id: uid, name, heroId, avatarInfo }));
      if (!this._closeFlag) this.drawPeople();
    });
  }

  // ---- what can be done
  private get leads(): boolean {
    const title = getModel("UnionModel").getplayerTitle();
    return title === UnionLevel.HUIZHANG || title === UnionLevel.FUHUIZHANG;
  }
  /** Once in each war leaders see to the posts first. */
  private greetLeader(): void {
    const { openTime } = this.model;
    const isTime = this.isOn && this.phase === UnionGvgPeriod.Prepare && this.leads;
    if (!isTime || getLoaclDataWithUId(POSTS_SHOWN) === openTime) return;
    setLoaclDataWithUId(POSTS_SHOWN, openTime);
    this.openPosts();
  }
  private openPosts(): void {
    if (!this.isOn) return ShowTips(I18N("对手定了才能布防"));
    const canOprate = this.phase === UnionGvgPeriod.Prepare && this.leads;
    ShowDialog("unionGvg", "UnionGvgDefForDialog", { canOprate });
  }
  private openTeam(): void {
    if (this.phase === UnionGvgPeriod.Prepare) setLoaclDataWithUId(TEAM_SEEN, this.model.openTime);
    gotoFormation(FormationType.ClashDefense, { notShowOkBtn: true }, undefined, () => this.draw());
  }
  private openPrizes(): void {
    if (this.phase < UnionGvgPeriod.Battle) return ShowDialog("unionGvg", "UnionGvgRewardDialog", { rankData: {} });
    ask("ClashServer", "GetGuildRank", { begin: 1, count: 1 }, ({ rank }) =>
      ShowDialog("unionGvg", "UnionGvgRewardDialog", { rankData: rank?.me ?? {} }),
    );
  }
  private openBoxes(): void {
    if (this.isOn && this.phase === UnionGvgPeriod.Settlement) ShowDialog("unionGvg", "UGvgSettlementRDialog");
    else ShowDialog("unionGvg", "UGvgDisplayRDialog");
  }
}
