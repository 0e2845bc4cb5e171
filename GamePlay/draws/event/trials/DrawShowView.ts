import { tab } from "#content/tab";
import { BaseView, HintSide, ShowDialog, ShowHintView, ShowTips } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import { format, Lang } from "#main/text";
import { DateTool } from "#shared/DateTool";
import { headPath } from "#uikit/icons/head";
import type { ServerBattleInfo } from "../../../battle/fighters/server";
import { gold } from "../../../shell/topBar/entries";
import type { TopNodeData } from "../../../shell/topBar/record";
import { starOf } from "../eventRules";
import type prefab from "./DrawShowView.prefab";
import { tryStage } from "./fightTrial";

const MINUTES_AND_SECONDS = 4;

/** Trial stages, where everybody plays the star at full strength. */
export class DrawShowView extends BaseView<typeof prefab, { acId: number; openId: number }> {
  override readonly music = "music/night";
  private readonly trials = getModel("DrawShowModel");

  override getTopNodeData(): TopNodeData {
    const { acId: themeId, openId } = this.inData;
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
    this.keepDrawn(() => this.refresh(), "LimitTimeDrawModel");
  }
  /** Which of them comes next. Whoever has won them all can still be faster in the last one. */
  private get next(): number {
    const { acId: theme, openId } = this.inData;
    const all = this.trials.getYsgIdsById(theme);
    const at = all.findIndex((id) => !this.trials.getStageFinishData(openId, theme, id));
    return at < 0 ? all.length - 1 : at;
  }
  private refresh(): void {
    const { ui, trials, next } = this;
    const { acId: theme, openId } = this.inData;
    const all = trials.getYsgIdsById(theme);
    // The next fight stands first, and behind those to come whatever is won.
    ui.stages.show(
      [...all.slice(next), ...all.slice(0, next)],
      (cell, id) => {
        const { mz, jl } = tab.ysg[id]!;
        const open = trials.getStageFight(openId, theme, id);
        const [, enemy] = trials.getBattleData(id).fighters;
        cell.enemy.show({ face: headPath(enemy!.avatar) });
        cell.enemyName.text = Lang(mz);
        cell.best.text = this.bestOf(id);
        cell.best.visible = !!cell.best.text;
        const done = trials.getStageFinishData(openId, theme, id);
        // By then there is nothing more to win but a better time.
        cell.rewards.show(cell.best.visible ? [] : jl, { isGetSp: done });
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
    const time = DateTool.getTiming(Math.trunc(bestTime / 1000), MINUTES_AND_SECONDS);
    return format(Lang("YSG_BEST"), time, bestHp);
  }
  private showTeam(id: number): void {
    const battleData = this.trials.getBattleData(id) as unknown as ServerBattleInfo;
    ShowDialog("globalPrefab", "Wd3_11_1", { battleData });
  }
}
