import type { Texts } from "#content/texts";

/** The mailbox, and the letters that the game writes itself. */
export default {
  邮件: ["Mail", "Post"],
  "信和礼物，鸽子都替您看着呢": [
    "Letters and presents. The pigeons keep watch.",
    "Briefe und Geschenke. Die Tauben passen auf.",
  ],
  信件: ["Letters", "Briefe"],
  告示: ["News", "Neues"],
  全部已读: ["Read all", "Alles lesen"],
  全部已读成功: ["All read", "Alles gelesen"],
  删除已读: ["Clear read", "Aufräumen"],
  成功删除已读: ["Cleared", "Aufgeräumt"],
  "<color=#000000>确定删除</color><color=#f57300>所有已读邮件</color><color=#000000>吗？</color>": [
    "<color=#000000>Throw away </color><color=#f57300>all mail you have read</color><color=#000000>?</color>",
    "<color=#f57300>Alle gelesenen Briefe</color><color=#000000> wegwerfen?</color>",
  ],
  信件未读: ["Unread", "Neu"],
  附件未领取: ["Claim me", "Hol mich"],
  信件已读: ["Read", "Gelesen"],
  "{0}前": ["{0} ago", "vor {0}"],
  "发件人：{0}": ["From: {0}", "Von: {0}"],
  "邮件最长只保存{0}天，过期系统会自动删除": [
    "Letters stay {0} days. Gifts in them stay yours.",
    "Briefe bleiben {0} Tage. Geschenke verfallen nicht.",
  ],
  MAIL_SENDER: ["包小达", "Pip Parcel", "Pit Paket"],
  MAIL_WELCOME_TITLE: ["店里有信箱啦", "You have mail!", "Du hast Post!"],
  MAIL_WELCOME_TEXT: [
    "param1：\n从今天起，您不在店里时到的东西，都放在这儿。第一份是我们凑的。\n鸽子也凑了，不过它们又吃回去了。",
    "param1,\nfrom today on, whatever comes while you are out waits here. The first present is from all of us.\nThe pigeons gave something, too. Then they ate it.",
    "param1,\nab heute wartet hier alles, was kommt, wenn du weg bist. Das erste Geschenk ist von uns allen.\nDie Tauben haben auch etwas gegeben. Dann haben sie es gefressen.",
  ],
  MAIL_COME_BACK_TITLE: ["您回来啦！", "You’re back!", "Du bist wieder da!"],
  MAIL_COME_BACK_TEXT: [
    "param1：\n店一直开着，您的锅谁也没动。\n街上有什么新鲜事，跟着红点走就知道。先喝杯奶茶。鸽子本来要寄两杯。",
    "param1,\nthe shop stayed open, and nobody touched your pan.\nThe red dots know what is new on the street. Have some tea first. The pigeons meant to send one more.",
    "param1,\nder Laden blieb offen, und an deiner Pfanne war niemand.\nWas es Neues gibt, zeigen die roten Punkte. Trink erst mal Tee. Die Tauben wollten noch einen schicken.",
  ],
  MAIL_KEPT_TITLE: ["礼物替您收好了", "Gifts kept for you", "Für dich aufgehoben"],
  MAIL_KEPT_TEXT: [
    "这些礼物在信箱里躺了三十天，现在都归您了：\nparam1\n鸽子只吃了信纸。",
    "These gifts lay in old letters. All yours now:\nparam1\nThe pigeons only ate the paper.",
    "Das lag noch in alten Briefen und gehört dir:\nparam1\nDie Tauben haben nur das Papier gefressen.",
  ],
  MAIL_PIGEONS_TITLE: ["告示：格子里有鸽子", "Pigeons in the pigeonholes", "Neues: Tauben im Brieffach"],
  MAIL_PIGEONS_TEXT: [
    "信箱的格子里住进了两只鸽子。\n它们说，名字上写着它们的。\n信都在，请放心。",
    "Two pigeons have moved into the pigeonholes.\nThey say the name is clear enough.\nAll letters are safe.",
    "Zwei Tauben wohnen jetzt in den Brieffächern.\nSie sagen, sie sind Brieftauben.\nAlle Briefe sind noch da.",
  ],
} satisfies Texts;
