import { Setting } from "#content/tab";
import { BaseView, HintSide, ShowDialog, ShowHintView } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import { I18N } from "#main/text";
import { ask } from "#net/ask";
import { playerName } from "#uikit/playerName";
import { getLoaclDataWithUId, setLoaclDataWithUId } from "#uikit/playerStorage";
import { portraitOf } from "#uikit/players";
import { CrossType, CrossUtils } from "../../../pvp/streets/CrossUtils";
import { followWar } from "../enterWar";
import { UnionGvgPeriod } from "../phases";
import { WarStanding } from "../UnionGvgModel";
import {
  isTeamNew,
  mayPlace,
  openBoxes,
  openPosts,
  openPrizes,
  openTeam,
  showEnemyGuild,
  showOwnGuild,
  showWarLog,
  showWarRanks,
} from "../ways";
import type { Keeper } from "./ClashPlate";
import type { Whose } from "./ClashStall";
import type { Stage } from "./ClashStreet";
import { doorsNow, toStreet } from "./doors";
import type prefab from "./UnionGvgView.prefab";

/** The wars whose posts were shown to a leader. */
const POSTS_SHOWN = "unionGvg_firGetIn";
/** Rows of Setting: people of each side who can be seen; and those for whom the street has stalls. */
const [OURS, THEIRS] = [27006, 27007] as const;
const STALLS = 3;
/** Of the office's button, while the prizes have a place of their own beside it. */
const [NARROW, WIDE] = [366, 474];
interface Member {
  id: number;
  name?: string | undefined;
  heroId?: number | undefined;
  avatarInfo?: Parameters<typeof portraitOf>[0];
}

/** The clash's first screen: both guilds in one street, and three doors to what matters now. `office`: with that open. */
export class UnionGvgView extends BaseView<typeof prefab, { office?: boolean } | undefined> {
  override readonly music = "music/night";
  private readonly model = getModel("UnionGvgModel");
  /** Those of the own guild, as long as there is no rival. */
  private members: Member[] = [];

  override oninit(): void {
    const { ui } = this;
    ui.top.ui.own.ui.card.onTap(showOwnGuild);
    ui.top.ui.enemy.ui.card.onTap(showEnemyGuild);
    ui.street.ui.visit.onTap(() => this.isOn && toStreet());
    ui.rules.onTap(() => ShowHintView("globalPrefab", "Wd5_7", ui.rules.node, HintSide.Above, { desc: "WAR_RULES" }));
    ui.prizes.onTap(openPrizes);
    ui.close.onTap(() => this.leave());
    ui.office.onTap(() => this.turnOffice(!ui.drawer.visible));
    ui.veil.onTap(() => this.turnOffice(false));
    this.keepDrawn(() => this.draw(), "UnionGvgModel");
    this.readMembers();
    this.turnOffice(!!this.inData?.office);
    this.greetLeader();
    followWar(
      this,
      () => ui.top.tellTime(this.stage),
      () => {
        this.draw();
        this.readMembers();
      },
    );
  }
  /** Back from where something was seen to. */
  override onTop(): void {
    this.drawOffice();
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
  /** Both guilds are known, be it to somebody who came too late for today. */
  private get isDrawn(): boolean {
    return this.phase > UnionGvgPeriod.Matching && !!this.model.getEnterEnemy().info;
  }
  /** Without a rival nothing ever begins. */
  private get stage(): Stage {
    if (this.phase < UnionGvgPeriod.Battle || !this.isDrawn) return "wait";
    return this.phase === UnionGvgPeriod.Battle ? "on" : "over";
  }

  // ---- what is seen
  private draw(): void {
    const { ui, model, stage } = this;
    ui.top.show(stage);
    this.drawStreet();
    for (const [i, door] of [ui.score, ui.help, ui.fight].entries()) door.show(doorsNow()[i]!);
    const isOver = stage === "over";
    ui.prizes.visible = !isOver;
    ui.prizes.show({ name: I18N("奖品"), icon: "tex/clash/lunch", disc: "gold", red: model.checkRewardRed() });
    ui.office.node.replace({ w: isOver ? WIDE : NARROW });
    this.drawOffice();
  }
  private drawStreet(): void {
    const { model, stage } = this;
    const [mine, theirs] = [model.getEnterMe(), model.getEnterEnemy()];
    const [ours, others]: [Member[], Member[]] = this.isDrawn
      ? [model.fightersOf(mine), model.fightersOf(theirs)]
      : [this.members.filter((_, i) => i % 2 === 0), this.members.filter((_, i) => i % 2 > 0)];
    const lead = (mine.info?.score ?? 0) - (theirs.info?.score ?? 0);
    const winners: Whose[] = lead ? [lead > 0 ? "ours" : "theirs"] : ["ours", "theirs"];
    const most = (setting: typeof OURS | typeof THEIRS) => Math.min(Setting[setting], STALLS);
    this.ui.street.show({
      ours: ours.slice(0, most(OURS)).map(keeper),
      theirs: others.slice(0, most(THEIRS)).map(keeper),
      stage,
      winners,
    });
  }
  private readMembers(): void {
    if (this.isDrawn) return;
    const union = getModel("UnionModel");
    ask("GuildServer", "GetMembers", { id: union.getOwnUnionId() }, ({ members }) => {
      this.members = union
        .sortByPowerLimit(members)
        .map(({ uid, name, heroId, avatarInfo }) => ({ id: uid, name, heroId, avatarInfo }));
      if (!this._closeFlag) this.drawStreet();
    });
  }

  // ---- the office
  private turnOffice(isOpen: boolean): void {
    const { drawer, veil } = this.ui;
    drawer.visible = veil.visible = isOpen;
  }
  private drawOffice(): void {
    const { ui, model } = this;
    const postsWait = mayPlace() && this.isOn && getLoaclDataWithUId(POSTS_SHOWN) !== model.openTime;
    ui.office.red = postsWait || isTeamNew();
    const ways = [
      ["布防", "tex/ui/icon/shop", "red", postsWait, openPosts],
      ["布阵", "tex/ui/icon/shield", "blue", isTeamNew(), openTeam],
      ["间谍", "tex/war/eyes", "purple", model.getSpyRed(), () => ShowDialog("unionGvg", "UnionGvgSpyDialog")],
      ["附近的街", "tex/ui/icon/map", "blue", false, () => CrossUtils.gotoCrossGroup(CrossType.UnionGvg)],
      ["战报", "tex/ui/icon/book", "gold", false, showWarLog],
      ["排行", "tex/ui/icon/rank", "purple", false, showWarRanks],
      ["奖品", "tex/ui/icon/gift", "red", model.checkRewardRed(), openPrizes],
      ["战果", "tex/ui/icon/box", "gold", model.getSettlementRed(), openBoxes],
    ] as const;
    ui.ways.show(ways, ({ go, disc, icon, name, red }, [word, picture, colour, isRed, open]) => {
      // Spies go home when the fights begin; everything else keeps its place.
      go.visible = word !== "间谍" || this.phase < UnionGvgPeriod.Battle;
      disc.pic = `tex/ui/entry/${colour}`;
      icon.pic = picture;
      name.text = I18N(word);
      red.show(isRed);
      go.onTap(() => {
        this.turnOffice(false);
        open();
      });
    });
  }
  /** Once in each war leaders see to the posts first. */
  private greetLeader(): void {
    const { openTime } = this.model;
    if (!this.isOn || !mayPlace() || getLoaclDataWithUId(POSTS_SHOWN) === openTime) return;
    setLoaclDataWithUId(POSTS_SHOWN, openTime);
    openPosts();
  }
}
const keeper = ({ id, name = "", heroId, avatarInfo }: Member): Keeper => ({
  name: playerName(name),
  who: portraitOf(avatarInfo, heroId),
  isOwn: id === getModel("UserModel").getUserId(),
});
