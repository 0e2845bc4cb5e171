// Names in the news that runs over the screen. Players choose theirs: they must not be read as marks.
import { tab } from "#content/tab";
import { Named } from "#content/tables/shell/marquee";
import { escapeText } from "#engine/text";
import { format, I18N } from "#main/text";
import type { HttpFailed } from "#net/HttpManager";
import { HttpUtils } from "#net/HttpUtils";
import { playerName } from "#uikit/playerName";
import type { Notice } from "./SysNoticeModel";

type Told = (name: string) => void;
const nameIn =
  (table: "heroBase" | "item" | "treasure") =>
  (id: number, told: Told): void =>
    told(I18N(tab[table][id]?.name ?? ""));

const names: { [kind in Named]: (id: number, told: Told, failed: HttpFailed) => void } = {
  [Named.Player]: (id, told, failed) =>
    HttpUtils.getCrossPlayerInfo([id], ({ data }) => told(playerName(data?.[0]?.name ?? "")), failed, false),
  [Named.Hero]: nameIn("heroBase"),
  [Named.Item]: nameIn("item"),
  [Named.Union]: (id, told, failed) =>
    HttpUtils.getCrossUnionInfo([id], ({ data }) => told(data?.[0]?.name ?? ""), failed, false),
  [Named.Treasure]: nameIn("treasure"),
};

/** The whole text, once all who are named in it are known. */
export function tellNotice({ cotent, type, params }: Notice, done: (text: string) => void, failed: HttpFailed): void {
  const known: string[] = [];
  const next = (): void => {
    const i = known.length;
    if (i === type.length) return done(format(cotent, ...known));
    const told: Told = (name) => {
      known.push(escapeText(name));
      next();
    };
    // The server may know kinds that this client does not.
    const ask = names[type[i]!];
    if (ask) ask(params[i] ?? 0, told, failed);
    else told("");
  };
  next();
}
