import { DESIGN_HEIGHT, screen } from "#engine/screen";
import { tween } from "#engine/tween";
import { BaseView, ShowTips } from "#main/BaseView";
import { I18N } from "#main/text";
import { isName } from "#shared/names";
import { MAX_NAME, textWidth } from "../../shell/nameRules";
import type prefab from "./LoginView.prefab";

/** What a player who is not known yet, or who comes back, sees on the door. */
export interface Entry {
  /** Absent where the device itself is the account. */
  name?: string;
  /** Whoever types nothing goes in as this device. */
  nameless?: boolean;
  /** Somebody from here has a shop already: another name would open another one. */
  known?: boolean;
  server: string;
  enter(name: string): void;
  chooseServer(): void;
  chooseLanguage(): void;
  /** Names those whose work the game uses. */
  thank(): void;
}

/** The street before the shop opens: first a bar that fills, then the door. */
export class LoginView extends BaseView<typeof prefab, { entry?: Entry } | undefined> {
  private shown = 0;

  override oninit(): void {
    const { team, logo } = this.ui;
    tween(team.node)
      .repeat(Number.POSITIVE_INFINITY, (t) => t.by(0.9, { y: 8 }).by(0.9, { y: -8 }))
      .start();
    tween(logo.node)
      .repeat(Number.POSITIVE_INFINITY, (t) => t.to(1.6, { angle: 1.2 }).to(1.6, { angle: -1.2 }))
      .start();
    this.resize();
    if (this.inData?.entry) this.showEntry(this.inData.entry);
  }
  /** In a low window the street moves up: nobody's feet are under the door's bell. */
  override resize(): void {
    this.ui.scene.node.y = Math.max(DESIGN_HEIGHT - screen.h, 0) / 4;
  }

  /** `part`: 0 to 1. The bar runs there, and never back. */
  showLoading(part: number, doing: string): void {
    const { ui } = this;
    ui.loading.visible = true;
    ui.entry.visible = false;
    ui.language.visible = ui.credits.visible = false;
    ui.doing.text = doing;
    const from = this.shown;
    const to = Math.max(from, part);
    tween(ui.progress)
      .run(0.3, (t) => {
        this.shown = from + (to - from) * t;
        ui.progress.progress = this.shown;
      })
      .start();
  }

  showEntry(entry: Entry): void {
    const { ui } = this;
    ui.loading.visible = false;
    ui.entry.visible = true;
    // A name that somebody has typed stays, whatever called them away from the door.
    const typed = ui.name.visible ? ui.name.text.trim() : "";
    const askName = (on: boolean) => {
      ui.name.visible = on;
      ui.known.visible = !on && entry.name !== undefined;
    };
    askName(entry.name !== undefined && (!entry.known || !!typed));
    ui.name.text = typed || (entry.name ?? "");
    ui.whose.text = `${entry.name ? `${entry.name} · ` : ""}${I18N("换个店长 ›")}`;
    ui.known.onTap(() => {
      ui.name.text = "";
      askName(true);
    });
    ui.serverName.text = I18N(entry.server);
    ui.server.onTap(() => entry.chooseServer());
    ui.language.visible = ui.credits.visible = true;
    ui.language.onTap(() => entry.chooseLanguage());
    ui.credits.onTap(() => entry.thank());
    ui.start.onTap(() => {
      const name = ui.name.text.trim();
      if (entry.name === undefined || (!name && entry.nameless)) entry.enter("");
      else if (!name) ShowTips(I18N("先给店长起个名字吧"));
      else if (!isName(name)) {
        ShowTips(I18N("名字里请用中文、英文和数字"));
        ui.name.text = [...name].filter(isName).join("").trim();
      } else if (textWidth(name) > MAX_NAME) ShowTips(I18N("这个名字太长，招牌写不下"));
      else entry.enter(name);
    });
  }
}
