/*
 * Draws the guild's boss and leads to the fight, the sweep, the purchase of tries and the ranks.
 * The state lives in the model: its announcements and a regular poll end in the same drawing,
 * which first settles which boss is current and then fills the belt, the card, the hits and the
 * tries. A tap on a plate moves only the boss that is looked at, once the server has told its
 * ranks; the next full drawing goes back to the current one. Speech runs beside this, one bubble
 * at a time, and is silenced when another boss is shown.
 */
import { Setting, tab } from "#content/tab";
import { TalentType } from "#content/talents";
import { EffectSFAnimation } from "#engine/animation";
import type { CellOf } from "#engine/list/TableView";
import { screen } from "#engine/screen";
import { stopTweens, tween } from "#engine/tween";
import { BaseView, HintSide, ReflashMergeType, ShowDialog, ShowHintView, ShowTips, ShowView } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import type { View } from "#main/registry";
import { format, I18N, Lang } from "#main/text";
import { ask, enter } from "#net/ask";
import type { RankPage } from "#proto/gen/messages";
import { FormationType } from "#shared/FormationType";
import { HeroesUtils } from "#shared/HeroesUtils";
import { claim } from "#uikit/claim";
import { gotoFormation } from "#uikit/entries";
import { IconUtils } from "#uikit/IconUtils";
import { setNumberShow } from "#uikit/numbers";
import { playerName } from "#uikit/playerName";
import { PAGE } from "#uikit/readBoard";
import type { TopNodeData } from "../../shell/topBar/record";
import { Rank_Type } from "../../social/ranks/rankTypes";
import { closeWithGuild } from "../../union/closeWithGuild";
import { TRIES } from "./chain";
import { fightBoss } from "./fightBoss";
import { shareText } from "./shareText";
import { lineForBuyer, lineNow, type Said } from "./talk";
import type prefab from "./UnionBossView.prefab";
import { BELT, PLATE, RICE, TALL } from "./UnionBossView.prefab";
import { withTry } from "./withTry";

type Parts = View<"UnionBossView">["ui"];
type Plate = CellOf<Parts["belt"]>;
/**
 * Partial, since a reply may come without a rank; an empty page is then drawn with its rows
 * unfilled.
 */
type Page = Partial<RankPage>;

/** A row of Setting: so many bosses can be looked at, the present one and those before it. */
const SEEN = 26_028;
/** Those who come after it are on the belt, too; so many plates are there at the beginning. */
const [NEXT, FIRST] = [2, 5];
/** With less than this part of its life it sweats, and wants to close. */
const WORN = 0.1;
/** What others take from it is told only when it falls: until then it is read anew so often, in ms. */
const POLL = 30_000;
/** As small as its sign can still be read. */
const READABLE = 0.92;
/**
 * Fixed places instead of the entries themselves, so that three rows are there even when fewer
 * players have hit it.
 */
const BEST = [0, 1, 2];
const BEATEN = 0xa89c94;
/** How far below the middle each of them wears the sign. */
const signs = { catlord: 150, claw: 44, digger: 130 };
/** By number. */
const camps = [0, 0x3d8a8a, 0xae4850, 0x804080, 0x2b8657, 0x804080];
/**
 * Tints by job number. The numbers begin at 1, so the first slot is a filler; a new job needs an
 * entry here.
 */
const jobs = [0, 0xa65fad, 0x804080, 0x4f834d, 0xf76683];

/** The guild's boss, in the rice cooker: what is left of it, who hit it hardest, and the way to the next hit. */
export class UnionBossView extends BaseView<typeof prefab> {
  override readonly music = "music/rush";
  override reflashType: number = ReflashMergeType.Part;
  private readonly model = getModel("UnionBossModel");
  /** The one to fight, and the one that is looked at. */
  private current = 0;
  private shown = 0;
  /**
   * Needed beside `current`: when the last boss falls, the one to fight keeps its number, and this
   * flag alone tells that something has changed.
   */
  private isDone = false;
  /**
   * From the page drawn last, 0 without a place; the prize dialog is given it.
   */
  private ownRank = 0;
  /**
   * A bubble is up. As long as it is, `talk` begins no other line.
   */
  private talks = false;
  /** What the player does here is something to talk about; what was before is not. */
  private isFirst = true;

  override getTopNodeData(): TopNodeData {
    return { showNode: [{ type: 1, id: "power", formationType: FormationType.GuildBoss }], w: 236 };
  }

  override oninit(): void {
    const { ui } = this;
    this.resize();
    ui.rules.onTap(() => ShowHintView("globalPrefab", "Wd5_7", ui.rules.node, HintSide.Below, { desc: "GHBOSS_1" }));
    ui.bonus.onTap(() => ShowHintView("common", "UBossJobHint", ui.bonus.node, HintSide.Below, undefined));
    ui.all.onTap(() => this.showRanks());
    ui.prizes.show({ name: I18N("奖励"), icon: "tex/ui/icon/gift", disc: "gold" });
    ui.prizes.onTap(() =>
      ShowDialog("globalPrefab", "Wd4_8", { wdType: 1, myRank: this.ownRank, stageId: this.shown }),
    );
    ui.team.show({ name: I18N("布阵"), icon: "tex/ui/icon/shield", disc: "blue" });
    ui.team.onTap(() => gotoFormation(FormationType.GuildBoss, { notShowOkBtn: true }));
    ui.buy.onTap(() => this.buy());
    ui.fight.onTap(() =>
      withTry(() => gotoFormation(FormationType.GuildBoss, { showChangeBtn: true }, () => fightBoss())),
    );
    ui.sweep.onTap(() => this.sweep());
    // The model announces after it has taken over the new state, so both calls already read the
    // next boss.
    this.registerListenerInView("UnionBossModel", this, (tag) => {
      if (tag === "born") this.greet();
      this.refresh();
    });
    // The number of tries comes from another model, whose changes the listener above does not
    // hear.
    this.keepDrawn(() => this.drawTries(), "RefreshModel");
    closeWithGuild(this);
    this.refresh();
    this.delayCall(POLL, () => this.read());
  }
  /** On low screens they are smaller, with their feet in the rice all the same. */
  override resize(): void {
    const { stage, sign } = this.ui;
    const { node } = stage;
    // From a height of 1552 on, the boss has its full size. At 1452 there are 400 left between
    // belt and rice, which makes 0.8.
    node.scale = Math.min(1, (screen.h - BELT - RICE) / TALL);
    // A smaller box shrinks towards its middle and would lift its feet by half of what it loses.
    // At 0.8 that is 50, so the box goes down from 748 to 698.
    node.replace({ bottom: RICE - 20 - (TALL * (1 - node.scale)) / 2 });
    // The sign shrinks with its parent, and this makes up for it: at 0.8 it is enlarged to 1.15,
    // which gives 0.92 on the screen.
    sign.node.scale = Math.max(1, READABLE / node.scale);
  }
  override destroyBefore(): void {
    ask("GuildBossServer", "Leave", {});
  }

  /** Not over a beaten one that is looked at. */
  private read(): void {
    // Asked before the request and again at the reply, because the player may have tapped another
    // plate in between, and `draw` would take him away from it.
    const isSeen = () => this.getonTopF() && this.shown === this.current;
    if (isSeen()) ask("GuildBossServer", "Enter", {}, () => isSeen() && this.draw());
  }
  /**
   * The order matters: `draw` settles the current boss and ends the speech of a former one, and
   * `talk` relies on both.
   */
  private refresh(): void {
    this.draw();
    this.talk();
  }
  private draw(): void {
    const { model } = this;
    // Kept before they are overwritten. At the first drawing `before` is 0, so the belt does not
    // slide when the view opens.
    const [before, wasDone] = [this.current, this.isDone];
    this.current = this.shown = model.getCurBossId();
    this.isDone = model.getStageIsEnd();
    if (before !== this.current || wasDone !== this.isDone) {
      this.hush();
      if (before) this.moveBelt();
    }
    this.drawBelt();
    this.show(model.getEnterData().rank ?? {}, model.left);
  }

  // ---- the belt
  private drawBelt(): void {
    const { GhbossKeys, GhbossIds } = this.model;
    const place = GhbossIds[this.current]!;
    // With a Setting of 3 and the seventh boss to fight, the place is 6 and the slice goes from 4
    // to 9: the fifth to the ninth. At the first boss the end is raised from 3 to 5, so five
    // plates are there. Behind the last one `slice` simply stops, which leaves three.
    const seen = GhbossKeys.slice(Math.max(0, place + 1 - Setting[SEEN]), Math.max(place + 1 + NEXT, FIRST));
    this.ui.belt.show(seen, (cell, id) => this.drawPlate(cell, id), { dish: (id) => this.look(id) });
  }
  private drawPlate(cell: Plate, id: number): void {
    // Comparing ids is enough, as whole-number keys of an object come in ascending order. Once the
    // chain is done, the current one counts as beaten as well.
    const isBeaten = id < this.current || this.isDone;
    const isHidden = id > this.current;
    cell.face.pic = isHidden ? "" : `tex/ui/heroIcon/${tab.ghboss[id]!.lh}`;
    cell.face.tint = isBeaten ? BEATEN : 0xffffff;
    cell.cross.visible = isBeaten;
    cell.cloche.visible = cell.lock.visible = isHidden;
    cell.stage.text = format(I18N("第{0}关"), id);
    const isShown = id === this.shown;
    cell.light.visible = isShown;
    cell.dish.node.scale = isShown ? 1.14 : 0.8;
    cell.sign.pic = isShown ? "tex/ui/pill/yellow" : "tex/ui/pill/night";
    cell.stage.style = isShown ? "tiny" : "tinyLight";
  }
  /** The next plate comes. */
  private moveBelt(): void {
    const { node } = this.ui.belt;
    stopTweens(node);
    // The laid place, not the present one: a slide broken off halfway would otherwise leave the
    // belt shifted for good.
    const x = node.laidX;
    tween(node)
      .set({ x: x + PLATE })
      .to(0.5, { x }, "quadOut")
      .start();
  }
  private look(id: number): void {
    const { GhbossIds, left } = this.model;
    // How many places it lies behind the current one. The limit is the same as on the belt: with a
    // Setting of 3 it may be 0, 1 or 2, and one that is still to come gives a negative number.
    const back = GhbossIds[this.current]! - GhbossIds[id]!;
    if (back < 0 || back >= Setting[SEEN]) return ShowTips(Lang("GHBOSS_37"));
    ask("GuildBossServer", "GetStageRank", { begin: 1, count: PAGE, type: id }, ({ rank = {} }) => {
      // The reply may come after the view was closed; its pieces must not be touched then.
      if (this._closeFlag) return;
      // Set only now, so that belt, card and hits change together, and before the drawing, which
      // reads it.
      this.shown = id;
      this.drawBelt();
      this.hush();
      this.show(rank, id === this.current ? left : 0);
    });
  }

  // ---- the boss that is looked at
  private show({ top = [], me }: Page, left: number): void {
    const { ui, shown } = this;
    const row = tab.ghboss[shown]!;
    const life = this.model.getStageBossHp(shown);
    // Of a life of 1,000,000 this holds below 100,000. It holds at 0 as well, so a beaten one
    // keeps the hurt picture, and sweat and sign ask for some life besides.
    const isWorn = left < WORN * life;
    // Just for the last boss: with the chain done, no other one can be the current. An earlier one
    // that is looked at is greyed instead.
    const isGone = this.isDone && shown === this.current;
    ui.boss.pic = isGone ? "tex/cooker/eaten" : `tex/cooker/${isWorn ? "hurt" : "boss"}/${row.lh}`;
    ui.boss.tint = left || isGone ? 0xffffff : BEATEN;
    ui.sweat.visible = ui.sign.visible = isWorn && left > 0;
    ui.sign.node.replace({ y: -signs[row.lh] });
    // `lh` names the pictures, the height of the sign and this text, so a new kind needs all of
    // them.
    ui.signSays.text = Lang(`GHBOSS_${row.lh.toUpperCase()}_SIGN`);
    ui.name.text = Lang(row.name);
    const [camp, job] = [row.lb2[0]![0], row.lb1[0]![0]];
    ui.campBack.tint = camps[camp]!;
    ui.campIcon.pic = HeroesUtils.getHeroCampPath(0, camp);
    ui.jobBack.tint = jobs[job]!;
    ui.jobIcon.pic = HeroesUtils.getHeroJobPath(job);
    ui.percent.text = shareText(left, life);
    ui.life.progress = left / life;
    ui.left.text = `${setNumberShow(left)}/${setNumberShow(life)}`;
    ui.gains.show(row.reward.slice(0, 2), ({ item }, [itemId, count]) =>
      IconUtils.updateItem(item, { itemId, count, click: 4 }),
    );
    this.drawHits(top, me);

    const isOn = left > 0 && !this.isDone;
    ui.fights.visible = isOn;
    ui.over.visible = !isOn;
    ui.over.text = Lang(this.isDone ? "GHBOSS_ALL_DONE" : "GHBOSS_DONE");
    this.drawTries();
  }
  private drawHits(top: NonNullable<Page["top"]>, me: Page["me"]): void {
    const { ui } = this;
    ui.hits.show(BEST, (cell, i) => {
      const entry = top[i];
      cell.line.visible = i > 0;
      cell.medal.pic = `tex/ui/rank/${i + 1}`;
      cell.head.visible = !!entry;
      if (entry) IconUtils.setHeadPicByAvatarInfo(cell.head, entry.avatarInfo);
      cell.name.text = entry ? playerName(entry.name ?? "") : Lang("RANK_1");
      cell.name.style = entry ? "body" : "side";
      cell.damage.text = entry ? setNumberShow(entry.common?.score ?? 0) : "";
    });
    const user = getModel("UserModel");
    this.ownRank = me?.rank ?? 0;
    ui.ownPlace.text = this.ownRank || Lang("GHBOSS_48");
    IconUtils.setHeadPicByAvatarInfo(ui.ownHead, user.getAvatarInfo(), true);
    ui.ownName.text = playerName(user.getUserName());
    const score = me?.common?.score;
    ui.ownDamage.text = score ? setNumberShow(score) : Lang("RANK_1");
    ui.ownDamage.style = score ? "value" : "side";
    // Without a place no range of prizes fits, the lookup gives undefined, and the empty list
    // brings up the note instead.
    const gifts = this.model.getStageRankReward(this.shown, this.ownRank) ?? [];
    ui.noGifts.visible = !gifts.length;
    ui.gifts.show(gifts.slice(0, 2), ({ item }, [itemId, count]) =>
      IconUtils.updateItem(item, { itemId, count, click: 4 }),
    );
  }
  private drawTries(): void {
    const { ui, model } = this;
    const { left, free, more } = model.tries;
    // Buying still helps as long as `more` is above 0, so the button is greyed only when neither
    // is left.
    const isOver = left <= 0 && more <= 0;
    ui.tries.text = left;
    ui.tries.style = left > 0 ? "gainLight" : "lackLight";
    ui.free.text = `/${free}`;
    ui.more.text = more;
    ui.more.style = more > 0 ? "gainLight" : "lackLight";
    ui.fight.color = isOver ? "off" : "main";
    ui.fight.red = left > 0;
    ui.sweep.color = isOver || !model.best ? "off" : "second";
  }

  // ---- what it says
  private talk(): void {
    // Read before the flag is cleared, and cleared even when nothing is said below.
    const { model, current, isFirst } = this;
    this.isFirst = false;
    if (this.talks || this.isDone) return;
    const life = model.getStageBossHp(current);
    // In hundredths of its life, like what is left: 200,000 of 1,000,000 are 20. At the opening it
    // is undefined, not 0.
    const best = isFirst ? undefined : (100 * model.best) / life;
    this.say(lineNow(tab.ghboss[current]!.yy, (100 * model.left) / life, best));
  }
  /**
   * Replaces whatever is being said. `hush` has to come first: it removes the timer of the former
   * line, which would close this one too early, and it resets `talks`, which is set right after. A
   * line without seconds stays until something else hushes it.
   */
  private say(said: Said | undefined): void {
    if (!said) return;
    const { speech, says } = this.ui;
    this.hush();
    this.talks = true;
    says.text = Lang(said.line);
    speech.visible = true;
    tween(speech.node).set({ scale: 0 }).to(0.1, { scale: 1.05 }).to(0.1, { scale: 1 }).start();
    if (said.seconds) this.delayCall(1000 * said.seconds, () => this.hush(), 1, "says");
  }
  private hush(): void {
    const { speech } = this.ui;
    this.deleteDelayCallByKey("says");
    stopTweens(speech.node);
    speech.visible = false;
    this.talks = false;
  }
  /** The next one comes with a bang. */
  private greet(): void {
    // The fall of the last boss is announced as "born" too, but nobody follows it.
    if (this.model.getStageIsEnd()) return;
    this.ui.effect.node.add(EffectSFAnimation.Create("chuxian"));
    ShowTips(Lang("GHBOSS_51"));
  }

  // ---- what can be done
  private buy(): void {
    if (this.model.tries.more <= 0) return ShowTips(Lang("GHBOSS_45"));
    const buyCallback = () => {
      ShowTips(Lang("GHBOSS_46"));
      // Runs after the purchase, and so takes the boss that is current by then.
      this.say(lineForBuyer(tab.ghboss[this.current]!.yy));
    };
    ShowDialog("globalPrefab", "Wd2_51", {
      title: Lang("GHBOSS_24"),
      refreshId: TRIES,
      talentType: TalentType.BossTries,
      buyCallback,
    });
  }
  private sweep(): void {
    if (!this.model.best) return ShowTips(Lang("GHBOSS_30"));
    withTry(() => claim("GuildBossServer", "Sweep", {}, undefined, { type: 1 }));
  }
  private showRanks(): void {
    // Held fast, since another plate may be looked at before the reply is there.
    const { shown: stageId } = this;
    enter("GuildBossServer", "GetStageRank", { begin: 1, count: PAGE, type: stageId }, ({ rank: rankData = {} }) =>
      ShowView("union", "UBossRankView", { rankId: Rank_Type.bossHits, stageId, rankData }),
    );
  }
}
