import type { AnyView } from "#main/BaseView";
import type { GuildListEntry } from "#proto/gen/messages";

/** What a layer behind a tab of the bottom bar can offer. It fills the screen; the bars lie over its head and foot. */
export interface BottomTabLayer extends AnyView {
  /** Once, after its `oninit`. `jumpData`: which part of it to show. */
  initData?(data: { parentView: AnyView; jumpData?: unknown }): void;
  /** Its tab was chosen again. */
  updateView?(unused: null, jumpData?: unknown): void;
  /** The union's only: unions to join, for a player without one. */
  bottomServerBackUP?(guilds: readonly GuildListEntry[], nextIndex: number): void;
  /** No longer shown. */
  hide?(): void;
}
