/*
 * Shows the odds of one or two draws in a single list, which showOdds fills again for the page
 * whose tab is chosen.
 */
import { BaseDialog } from "#main/BaseView";
import type { Odds } from "../chance";
import type prefab from "./DrawShowPercentDialog.prefab";
import { type Groups, showOdds } from "./showOdds";

export interface Page {
  name: string;
  odds: Odds;
}

/** What one draw, or each of two, can bring. */
export class DrawShowPercentDialog extends BaseDialog<
  typeof prefab,
  { groups: Groups; pages: [Page, Page?]; at?: 0 | 1 }
> {
  override oninit(): void {
    const { ui } = this;
    const { groups, pages, at = 0 } = this.inData;
    const there = pages.filter((page) => page !== undefined);
    ui.tabs.visible = there.length > 1;
    for (const [i, { name }] of there.entries()) ui.tabs.rename(i, name);
    if (there.length === 1) ui.title.text = there[0]!.name;
    // Set before choose, because the list has no other way to get its first filling, even when a
    // lone page leaves the tabs hidden.
    ui.tabs.changed = (i) => showOdds(ui, there[i]!.odds, groups);
    ui.tabs.choose(at);
  }
}
