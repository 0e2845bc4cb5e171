/*
 * Draws one side of the clash, with placeholders while the guild is unknown.
 */
import { Piece } from "#engine/build";
import type { Names } from "#engine/prefab";
import { I18N } from "#main/text";
import type { WarGuild } from "#proto/gen/messages";
import { setPowerNumberShow } from "#uikit/numbers";
import { nameHere } from "#uikit/playerName";
import type { guildCardKids } from "./parts";

type Card = Names<(typeof guildCardKids)["left"]>;

/** A guild in the clash. Nobody knows the other one before the draw. */
export class GuildCard<U extends Card = Card> extends Piece<U> {
  show(guild: Partial<WarGuild> | undefined): void {
    const { badge, nobody, name, power, spies } = this.ui;
    badge.show(guild?.avatar, guild?.flag);
    nobody.visible = !guild;
    // A guild that is known but has no name gets the same words as an unknown one.
    name.text = guild?.name ? nameHere(guild.name) : I18N("还不知道是谁");
    // Question marks stand for an unknown guild; a known one without a power is shown with 0.
    power.text = guild ? setPowerNumberShow(guild.power ?? 0) : "???";
    spies.text = guild?.dispTimes ?? 0;
  }
}
