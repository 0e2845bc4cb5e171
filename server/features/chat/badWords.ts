// What nobody has to read: insults and hate, in the three languages of the game. Swearing at a lost fight is allowed.
const chinese =
  "傻逼 煞笔 操你 肏 草泥马 妈逼 妈的逼 他妈的 你妈死 死全家 去死吧 贱人 婊子 狗杂种 王八蛋 支那 强奸 纳粹".split(" ");
const others = (
  "fuck fucker fucking motherfucker cunt bitch whore slut asshole faggot fag nigger nigga retard spastic tranny kike rapist rape nazi kys " +
  "fick ficken ficker gefickt fotze hure hurensohn schlampe wichser arschloch missgeburt schwuchtel neger kanake spast vergewaltiger vergewaltigen"
).split(" ");

const whole = new Set(others);
/** As they are meant: "F.u.c.k" and "FÜCK" are no other words. */
const plain = (text: string): string =>
  text
    .normalize("NFKD")
    .replace(/\p{M}/gu, "")
    .toLowerCase()
    .replace(/(?<=\b\p{L})[.\-_*](?=\p{L}\b)/gu, "");

/** Words count whole, for some are parts of harmless ones; Chinese has no gaps between them. */
export function hasBadWords(text: string): boolean {
  const words = plain(text);
  const joined = words.replace(/\s/g, "");
  return words.split(/[^\p{L}]+/u).some((word) => whole.has(word)) || chinese.some((word) => joined.includes(word));
}
