/*
 * Fills a list cell with what one message says. showSaying first settles whether the sticker, the
 * card or the bubble is visible, then hands the saying to the function listed for its kind. Kinds
 * made of words share bubble, which sets text, link and picture on each call, so nothing stays
 * from the line that the cell held before.
 */
import { tab } from "#content/tab";
import { getModel } from "#main/ModelManager";
import { format, I18N } from "#main/text";
import { ALONE, BESIDE, type TalkCell } from "./parts";
import type { Saying } from "./sayings";

type Show = { [K in Saying["kind"]]?: (cell: TalkCell, saying: Extract<Saying, { kind: K }>) => void };
/** A bubble, with a picture of what it is about, and a word to tap below what it says. */
function bubble({ words, text, link, picture }: TalkCell, said: string, way = "", about = ""): void {
  text.text = said;
  picture.visible = !!about;
  picture.pic = about;
  words.node.replace({ left: about ? BESIDE : ALONE });
  link.visible = !!way;
  link.text = way;
}
const shows: Show = {
  text: (cell, { text }) => bubble(cell, text),
  news: (cell, { news }) => bubble(cell, I18N(news.content), news.jump ? I18N("去看看") : "", news.messbg),
  wish: (cell, { text, done }) => bubble(cell, text, done ? I18N("前往互助大厅") : I18N("点击助力")),
  thanks: (cell, { text }) => bubble(cell, text, I18N("看看红包")),
  bet: (cell, { on }) => bubble(cell, format(I18N("押{0}"), on)),
  sticker(cell, { sticker }) {
    cell.sticker.pic = sticker.Icon;
  },
  invitation(cell, { card: union }) {
    cell.badge.show(union.avart, union.flag);
    cell.guild.text = union.name;
    cell.level.text = `Lv.${union.level}`;
    cell.offer.text = union.content;
    cell.area.text = I18N(tab.unionArea[union.areaCode]?.name ?? "");
    cell.region.visible = !!cell.area.text;
    cell.join.visible = union.guildId !== getModel("UnionModel").getOwnUnionId();
    cell.join.text = union.typeIndex ? I18N("申请") : I18N("加入");
  },
};

/** Cells are used again: each kind shows its own part and hides the others. */
export function showSaying(cell: TalkCell, saying: Saying): void {
  cell.sticker.visible = saying.kind === "sticker";
  cell.card.visible = saying.kind === "invitation";
  cell.talk.visible = !cell.sticker.visible && !cell.card.visible;
  // TypeScript cannot tie the function found here to this saying's kind, hence the cast. It also
  // covers the optional entries: a new kind needs one above, since a missing one compiles and
  // throws only here.
  (shows[saying.kind] as (cell: TalkCell, saying: Saying) => void)(cell, saying);
}
