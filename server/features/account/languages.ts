// What the server's own pages say.
import type { LanguageName } from "../../../content/translate";

/**
 * Holds the texts of the account pages, in the same shape for each language. The first entry of a
 * list becomes the page's title and heading, the others its paragraphs. They are put into the HTML
 * as they are, so an angle bracket or ampersand has to be written as an entity.
 */
export interface Words {
  terms: readonly [title: string, ...lines: string[]];
  privacy: readonly [title: string, ...lines: string[]];
  leave: readonly [title: string, ...lines: string[]];
  /**
   * The label of the button under the leave text; pressing it sends the form that deletes the
   * account.
   */
  yes: string;
  left: readonly [title: string, ...lines: string[]];
  /**
   * Shown for an unknown player and a wrong key as well as for a key whose 3600 seconds are over,
   * so the text has to fit all of these.
   */
  late: readonly [title: string, ...lines: string[]];
}

/**
 * The language in a page's address is compared with these keys letter by letter: German finds its
 * texts, while german, or no language, gets the English ones. Renaming a key therefore changes
 * which addresses work, and English must stay as the fallback. A new LanguageName does not compile
 * until it has texts here.
 */
export const words: Record<LanguageName, Words> = {
  Chinese: {
    terms: [
      "用户协议",
      "这是测试用的服务器，玩游戏不收钱。商品用代金券买，代金券不要钱。",
      "店铺的进度可能随时清空，请不要把它当作财产。",
      "请用自己的名字开店，不要冒充别人，也不要骂人。",
      "修改游戏数据、干扰服务器的账号会被关闭。",
    ],
    privacy: [
      "隐私政策",
      "服务器保存您登录时写的名字，以及您的游戏进度。",
      "声音、语言等设置只保存在您的设备上。",
      "我们不放广告，不做跟踪，也不把数据交给别人。",
      "在“设置”里可以随时注销账号，所有进度会一起删除。",
    ],
    leave: ["注销账号", "您的店铺、英雄和所有物品都会被删除，无法恢复。", "要留下的话，关掉这一页就行。"],
    yes: "永久删除",
    left: ["账号已删除", "服务器上不再有您的数据。"],
    late: ["这一页已经失效", "请在“设置”里重新打开它。"],
  },
  English: {
    terms: [
      "Terms",
      "This server is for testing. Playing is free. Offers are paid for with vouchers, and those cost nothing.",
      "Progress can be reset at any time. Please don’t treat it as property.",
      "Open your shop under your own name, and be kind to others.",
      "Accounts that change game data or disturb the server are closed.",
    ],
    privacy: [
      "Privacy",
      "The server keeps the name you log in with and your progress.",
      "Settings such as sound and language stay on your device.",
      "There are no ads and no tracking, and nobody else gets your data.",
      "You can delete your account in the settings. All progress goes with it.",
    ],
    leave: [
      "Delete account",
      "Your shop, your heroes and all items will be deleted. Nobody can bring them back.",
      "To stay, just close this page.",
    ],
    yes: "Delete for good",
    left: ["Account deleted", "The server no longer has any of your data."],
    late: ["This page has expired", "Please open it again from the settings."],
  },
  German: {
    terms: [
      "Bedingungen",
      "Dieser Server ist zum Testen da. Spielen kostet nichts. Angebote bezahlt man mit Gutscheinen, und die sind umsonst.",
      "Der Spielstand kann jederzeit gelöscht werden. Bitte betrachte ihn nicht als Eigentum.",
      "Eröffne deinen Laden unter eigenem Namen und sei nett zu anderen.",
      "Konten, die Spieldaten ändern oder den Server stören, werden geschlossen.",
    ],
    privacy: [
      "Datenschutz",
      "Der Server speichert den Namen, mit dem du dich anmeldest, und deinen Spielstand.",
      "Einstellungen wie Ton und Sprache bleiben auf deinem Gerät.",
      "Es gibt keine Werbung und kein Tracking, und niemand sonst bekommt deine Daten.",
      "In den Einstellungen kannst du dein Konto löschen. Der Spielstand geht mit.",
    ],
    leave: [
      "Konto löschen",
      "Dein Laden, deine Helden und alle Dinge werden gelöscht. Niemand kann sie zurückholen.",
      "Willst du bleiben, schließ einfach diese Seite.",
    ],
    yes: "Endgültig löschen",
    left: ["Konto gelöscht", "Auf dem Server liegen keine Daten mehr von dir."],
    late: ["Diese Seite ist abgelaufen", "Bitte öffne sie in den Einstellungen neu."],
  },
};
