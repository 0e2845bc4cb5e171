/*
 * Draws the screen where suit skills go into the slots of a team. One redraw feeds the whole view:
 * the tab decides between skills for the slots and those that help without one, and the chosen id
 * marks a card and gives the slots their actions. An edit of a slot gets a callback that clears
 * the choice and redraws. Which suits were seen, and whether the guide was shown, is kept in the
 * player storage.
 */
import { tab } from "#content/tab";
import { getModel } from "#main/ModelManager";
import { I18N, Lang } from "#main/text";
import { FreshLayer } from "#uikit/FreshLayer";
import { getLoaclDataWithUId, setLoaclDataWithUId } from "#uikit/playerStorage";
import { findTreasures } from "../findTreasures";
import { SEEN } from "../models/TreasureSuits";
import { showChoice } from "./showChoice";
import { showSlots } from "./showSlots";
import { type Choice, TeamSkills } from "./TeamSkills";
import type prefab from "./TreasureSkillLayer.prefab";

/** Kept once somebody has explained it here. */
const EXPLAINED = "TreasureSkillGuid3";
/** Rows of talk. */
const WORDS = [305, 306];
/**
 * Index of the second sub tab; the active skills come first, at 0.
 */
const PASSIVE = 1;
/**
 * Higher colour first, and with equal colours the higher order: 5 stands before 4, whatever their
 * orders are. Without a suit both count as 0.
 */
const byWorth = (a: Choice, b: Choice): number =>
  (b.suitCfg?.color ?? 0) - (a.suitCfg?.color ?? 0) || (b.suitCfg?.order ?? 0) - (a.suitCfg?.order ?? 0);

/** The skills that whole suits give: four are taken along, the others always help. */
export class TreasureSkillLayer extends FreshLayer<typeof prefab, { seen?: () => void }> {
  private readonly team = new TeamSkills();
  /**
   * The treasureSkillId of the picked card, 0 for none.
   */
  private chosen = 0;

  override oninit(): void {
    const { ui } = this;
    ui.tabs.changed = () => {
      // A choice made on the other tab must be gone before the redraw, or the hint would stay
      // empty with no card marked.
      this.chosen = 0;
      this.draw();
      ui.choices.scrollTo(0);
    };
    this.explain();
    super.oninit();
  }
  override onShow(): void {
    this.draw();
  }

  /**
   * Rebuilds the view from the tab, the team and the chosen id, so whoever changes one of them has
   * to call this afterwards.
   */
  protected draw(): void {
    const { ui, team, chosen } = this;
    const passive = ui.tabs.chosen === PASSIVE;
    const choices = passive ? this.always() : team.choices();
    const done = () => {
      this.chosen = 0;
      this.draw();
    };
    ui.stage.visible = !passive;
    showSlots(
      ui.slots,
      team,
      choices.find(({ treasureSkillId: id }) => id === chosen),
      done,
    );
    ui.caption.visible = passive;
    ui.hint.text = chosen ? "" : Lang("TREASURE_USESKILL");
    ui.none.visible = !choices.length;
    if (!choices.length) ui.none.show(Lang("TREASURE_NONESKILL"), I18N("前往鉴宝"), findTreasures);
    // A snapshot for this draw. see() stores a copy and leaves this object as it is, so a new card
    // keeps its mark until the next draw.
    const seen: { [suit: number]: true } = getLoaclDataWithUId(SEEN) ?? {};
    ui.choices.show(
      choices,
      (cell, choice) => {
        const suit = choice.suitCfg?.id;
        showChoice(cell, choice, choice.treasureSkillId === chosen, !!suit && !seen[suit]);
        if (suit && !seen[suit]) this.see(suit);
      },
      { card: (choice) => !passive && this.choose(choice) },
    );
    this.showNews();
  }
  /** In effect without a slot. */
  private always(): Choice[] {
    // The filter makes the `!` below hold. Each entry is copied with the star of its suit as
    // level, so the model's own entries stay unchanged.
    const model = getModel("TreasureModel");
    return model
      .getTreasureSuitIdByMainSkill(true)
      .filter(({ suitCfg }) => suitCfg)
      .map((one) => ({ ...one, level: model.getSuitStarLv(one.suitCfg!.id) }))
      .sort(byWorth);
  }
  private choose({ treasureSkillId: id }: Choice): void {
    // A second tap on the same card lets it go: with 7 chosen, 7 gives 0 and 9 gives 9.
    this.chosen = this.chosen === id ? 0 : id;
    this.draw();
  }

  // ---- what is new
  /** A card that was seen is no news any more. */
  private see(suit: number): void {
    // Read afresh, since the list works with an older snapshot: a cell that is filled again stops
    // here, and the opener isn't told twice.
    const seen = getLoaclDataWithUId(SEEN) ?? {};
    if (seen[suit]) return;
    setLoaclDataWithUId(SEEN, { ...seen, [suit]: true });
    this.inData.seen?.();
  }
  private showNews(): void {
    const model = getModel("TreasureModel");
    this.ui.tabs.red(0, model.getNewShow());
    this.ui.tabs.red(PASSIVE, model.getNewShowB());
  }

  /** Once: two sentences, a tap for each. */
  private explain(): void {
    const { guide, says } = this.ui;
    if (getLoaclDataWithUId(EXPLAINED)) return;
    // Stored before the first words, so leaving halfway doesn't bring the guide back.
    setLoaclDataWithUId(EXPLAINED, "true");
    const words = WORDS.flatMap((id) => tab.talk[id] ?? []);
    let at = 0;
    // With two rows the call below shows the first, one tap the second, and the next tap finds no
    // row and hides the guide. Ids without a row of talk are skipped.
    const next = () => {
      const row = words[at++];
      guide.visible = !!row;
      if (row) says.text = Lang(row.cn);
    };
    guide.onTap(next);
    next();
  }
}
