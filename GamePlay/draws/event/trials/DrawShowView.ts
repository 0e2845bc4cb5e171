/*
 * Shows a theme's trial stages, with the next one to fight first, and starts a fight or shows the
 * other team on a tap. What is open, won and best comes from DrawShowModel, which itself reads it
 * from LimitTimeDrawModel; the view keeps no copy and works everything out again in refresh. The
 * getter next decides the order of the list, the rival at the top and which button stands out.
 */
import { tab } from "#content/tab";
import { BaseView, HintSide, ShowDialog, ShowHintView, ShowTips } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import { format, I18N, Lang } from "#main/text";
import { DateTool } from "#shared/DateTool";
import { heroFacePath } from "#uikit/icons/faceLook";
import { headPath } from "#uikit/icons/head";
import type { BaseBattle } from "#uikit/trialBattle";
import type { ServerBattleInfo } from "../../../battle/fighters/server";
import { gold } from "../../../shell/topBar/entries";
import type { TopNodeData } from "../../../shell/topBar/record";
import { starOf } from "../eventRules";
import type prefab from "./DrawShowView.prefab";
import { tryStage } from "./fightTrial";

const MINUTES_AND_SECONDS = 4;

/** The picture of whoever leads the other team. If that is the star, somebody else of it stands for them. */
function leaderOf({ fighters: [, enemy] }: BaseBattle, star = 0): string {
  const face = headPath(enemy!.avatar);
  if (face !== heroFacePath(star)) return face;
  // Empty places and the star itself are dropped, and the first hero left is taken. A team of
  // nobody else falls back to the star.
  const [other = star] = Object.values(enemy!.hero).flatMap((hero) => (hero?.id && hero.id !== star ? hero.id : []));
  return heroFacePath(other);
}

/** Trial stages, where everybody plays the star at full strength. */
export class DrawShowView extends BaseView<typeof prefab, { acId: number; openId: number }> {
  override readonly music = "music/night";
  private readonly trials = getModel("DrawShowModel");

  override getTopNodeData(): TopNodeData {
    const { acId: themeId, openId } = this.inData;
    // The item that a draw costs, shown in the top bar and passed to the counter; the opening must
    // have its row in ssrMain.
    const { cost } = tab.ssrMain[getModel("LimitTimeDrawModel").getActId(openId)]!;
    const buy = () => ShowDialog("activity", "LimitDrawBuyDialog", { cost, themeId });
    return {
      showNode: [gold, { type: 3, id: cost, callBack: buy }],
    };
  }
  override oninit(): void {
    const { ui, inData } = this;
    const stage = tab.ssrTheme[inData.acId]!.image_character;
    ui.star.pic = `tex/guest/${stage}/star`;
    ui.figure.pic = `tex/guest/${stage}/figure`;
    ui.about.text = format(Lang("Z_12"), Lang(tab.heroBase[starOf(inData.acId)]!.name));
    ui.rules.onTap(() => ShowHintView("globalPrefab", "Wd5_7", ui.rules.node, HintSide.Below, { desc: "YSG_1" }));
    // Names LimitTimeDrawModel because wins and best times are kept there. Nothing else in this
    // class calls refresh, so the first drawing depends on this line too.
    this.keepDrawn(() => this.refresh(), "LimitTimeDrawModel");
  }
  /** Which of them comes next. Whoever has won them all can still be faster in the last one. */
  private get next(): number {
    const { acId: theme, openId } = this.inData;
    const all = this.trials.getYsgIdsById(theme);
    // With 101 and 102 won of 101 to 106 this finds index 2, stage 103. With all six won it finds
    // -1, and the last stage, index 5, is taken.
    const at = all.findIndex((id) => !this.trials.getStageFinishData(openId, theme, id));
    return at < 0 ? all.length - 1 : at;
  }
  /**
   * With the first two of six won, the list runs 103 to 106, then 101 and 102. With all won it
   * starts with 106.
   */
  private refresh(): void {
    const { ui, trials, next } = this;
    const { acId: theme, openId } = this.inData;
    const all = trials.getYsgIdsById(theme);
    const star = starOf(theme);
    // Turns the path of the small face into that of the large picture; a path without that part
    // stays as it is.
    ui.rival.show(leaderOf(trials.getBattleData(all[next]!), star).replace("ui/heroIcon", "hero"));
    // The next fight stands first, and behind those to come whatever is won.
    ui.stages.show(
      [...all.slice(next), ...all.slice(0, next)],
      (cell, id) => {
        const { mz, jl } = tab.ysg[id]!;
        const open = trials.getStageFight(openId, theme, id);
        cell.enemy.show({ face: leaderOf(trials.getBattleData(id), star) });
        cell.enemyName.text = Lang(mz);
        // Whoever has won has nothing more to win but a better time.
        const done = !!trials.getStageFinishData(openId, theme, id);
        // For every stage but the last bestOf gives an empty text, and the plain words for a win
        // step in.
        cell.best.text = this.bestOf(id) || I18N("打赢了！");
        cell.best.visible = cell.won.visible = done;
        cell.rewards.show(done ? [] : jl);
        cell.fight.text = I18N(done ? "再来" : "挑战");
        cell.fight.visible = open;
        cell.closed.visible = !open;
        cell.fight.color = id === all[next] ? "main" : "second";
      },
      {
        team: (id) => this.showTeam(id),
        enemy: (id) => this.showTeam(id),
        fight: (id) => tryStage(openId, theme, id),
        closed: () => ShowTips(Lang("Z_8")),
      },
    );
  }
  /** The last stage is played for the best time. */
  private bestOf(id: number): string {
    const { acId: theme, openId } = this.inData;
    const { bestTime, bestHp } = this.trials.getBestHpTime(openId, theme);
    if (id !== this.trials.getYsgIdsById(theme).at(-1) || !bestTime || !bestHp) return "";
    // Milliseconds are cut to whole seconds, not rounded: 42,999 still counts as 42.
    const time = DateTool.getTiming(Math.trunc(bestTime / 1000), MINUTES_AND_SECONDS);
    return format(Lang("YSG_BEST"), time, bestHp);
  }
  private showTeam(id: number): void {
    const battleData = this.trials.getBattleData(id) as unknown as ServerBattleInfo;
    ShowDialog("globalPrefab", "Wd3_11_1", { battleData });
  }
}
