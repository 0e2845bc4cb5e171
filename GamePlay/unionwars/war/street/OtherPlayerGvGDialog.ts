/*
 * Shows one post of the war and its defender, and offers to fight or to spar with them. The caller
 * decides by the flags in addInfo what may be seen and done: a hidden defender keeps the shutter
 * down and has unknown facts, and a reason not to fight takes the place of the button. The fight
 * itself isn't started here but by the caller's callBack. The layout is fitted to the screen's
 * height in resize, which oninit calls before it fills anything in.
 */
import { tab } from "#content/tab";
import { playClip } from "#engine/clip";
import { screen } from "#engine/screen";
import { escapeText } from "#engine/text";
import { BaseDialog, ShowAnimType } from "#main/BaseView";
import { I18N, Lang, LangWithParam } from "#main/text";
import type { OtherUserInfo, WarGuild, WarPostStat } from "#proto/gen/messages";
import type { FormationType } from "#shared/FormationType";
import { setHeadPicByAvatarInfo } from "#uikit/icons/head";
import { setPowerNumberShow } from "#uikit/numbers";
import { dialogWd1_1 } from "#uikit/openPopups";
import { nameHere, playerName } from "#uikit/playerName";
import { streetFact, writeFact } from "../../../social/card/facts";
import { showCrew } from "../../../social/card/showCrew";
import { spar } from "../../../social/spar/spar";
import { postRow } from "../posts";
import { showAttacks } from "../WarPost";
import type prefab from "./OtherPlayerGvGDialog.prefab";
import { STALL, TOP } from "./OtherPlayerGvGDialog.prefab";

export interface DefenderCard {
  data: OtherUserInfo;
  fType: FormationType;
  addInfo: {
    title: number;
    stats: readonly Partial<WarPostStat>[];
    /** The viewer's own post. */
    userTitle: number;
    /** Nobody has looked in there yet. */
    hide?: boolean;
    /** Why the viewer can't fight here. */
    showBtnDownDes?: string | undefined;
    /** Nothing can be won here: `word` says why. */
    hideScro?: boolean;
    /**
     * Read only along with hideScro; without that flag showBtnDownDes is the reason shown.
     */
    word?: string;
  };
  guildInfo?: Partial<Pick<WarGuild, "area" | "name">> | undefined;
  /**
   * Runs when the fight button is tapped, just before the dialog closes. Without it the button
   * only closes.
   */
  callBack?: (() => void) | undefined;
}

/** Of a screen's upper and lower edge; of what stands below the stall, and of the road between. */
const EDGE = 48;
const [BELOW, ROAD] = [474, 170];
const UNKNOWN = "???";

/** A post of the war from close by: who stands there, and what a win or a loss brings the player. */
export class OtherPlayerGvGDialog extends BaseDialog<typeof prefab, DefenderCard> {
  override showAnimType: number = ShowAnimType.None;

  override oninit(): void {
    const { ui } = this;
    const { data, addInfo, callBack } = this.inData;
    const { title, stats, userTitle, hide = false, showBtnDownDes = "", hideScro = false, word = "" } = addInfo;
    this.resize();
    const { name, des } = postRow(title);
    // A title of 0 borrows the awning and the pill of 3, while the texts still come from the row
    // of the title itself.
    ui.awning.pic = `tex/war/awning/${title || 3}`;
    ui.pill.pic = `tex/war/post/${title || 3}`;
    ui.post.text = Lang(name);
    ui.duty.text = Lang(des);
    showAttacks(ui.discs, stats);

    ui.title.text = hide ? I18N("谁在那儿？") : playerName(data.name ?? "");
    ui.power.text = hide ? UNKNOWN : setPowerNumberShow(data.powerInfo[0]?.power ?? 0);
    ui.facts.show(this.facts(hide), writeFact);
    ui.head.visible = !hide;
    setHeadPicByAvatarInfo(ui.head, data.avatarInfo, true);
    ui.window.visible = !hide;
    // For a hidden defender the clip isn't played either, so the shutter stays shut.
    if (!hide) {
      showCrew(ui, data);
      playClip(ui.stall.node, "open");
    }

    // From the viewer's post and not the defender's: what the attack brings depends on where the
    // attacker stands.
    const { winScore1, failScore1 } = postRow(userTitle);
    ui.scores.visible = !hideScro;
    ui.win.text = `+${winScore1}`;
    ui.lose.text = `+${failScore1}`;
    // Any text here hides the fight button. An empty one leaves it, even when the scores are
    // hidden.
    const why = hideScro ? word : showBtnDownDes;
    ui.why.visible = !!why;
    ui.why.text = why;
    ui.fight.visible = !why;
    ui.fight.onTap(() => {
      callBack?.();
      this.close();
    });
    ui.spar.visible = !hide;
    ui.spar.onTap(() => this.askToSpar());
  }
  override resize(): void {
    // At a height of 1280, 670 are free: the stall shrinks to 670 / 750, about 0.89, and its top
    // moves from 40 to 0, which puts its visible edge back at 40. It has its full size from 1360
    // on, and the road appears from 1530 on, where 920 are free.
    const free = screen.h - 2 * EDGE - TOP - BELOW;
    const scale = Math.min(1, free / STALL);
    this.ui.street.visible = free >= STALL + ROAD;
    this.ui.stall.node.scale = scale;
    // Scaled around its middle.
    this.ui.stall.node.replace({ top: TOP + (STALL * (scale - 1)) / 2 });
  }

  private facts(hide: boolean) {
    const { data, guildInfo: { area = 0, name = "" } = {} } = this.inData;
    const guild = nameHere(name);
    // An area of 0 or none at all leaves the guild's name without a prefix.
    const home = area ? `[${I18N(tab.unionArea[area]!.name)}] ${guild}` : guild;
    const stage = tab.stage[data.stageId ?? 0]?.ib ?? 0;
    const facts = [[I18N("商会"), home], ...streetFact(data.serverName), [I18N("最高关卡"), stage]] as const;
    // Keeps the rows and their names and replaces just the values, so the card doesn't give away
    // more than that the facts exist.
    return hide ? facts.map(([of]) => [of, UNKNOWN] as const) : facts;
  }
  private askToSpar(): void {
    const { data, fType } = this.inData;
    dialogWd1_1({
      title: Lang("PLARER_FIGHT"),
      rxdesc: LangWithParam("PLARER_2", [escapeText(playerName(data.name ?? ""))]),
      lab1: Lang("CURRENCY_TEXT_5"),
      lab2: Lang("CURRENCY_TEXT_4"),
      callback1: () => spar(data.id!, fType, () => this.close()),
    });
  }
}
