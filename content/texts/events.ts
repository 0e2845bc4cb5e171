import type { Texts } from "#content/texts";

/** The events and the treats. */
export default {
  活动: ["Events", "Events"],
  福利: ["Treats", "Extras"],

  "来店里{0}天": ["Days at the shop: {0}", "Tage im Laden: {0}"],

  MAIL_EVENT_TITLE: ["您落下的东西", "You left this behind", "Das lag noch da"],
  MAIL_EVENT_TEXT: [
    "活动收摊了。您挣到、还没来得及拿的，鸽子都叼来了，一件不少。",
    "The event has packed up. The pigeon brings all that you earned and had not claimed yet.",
    "Das Event hat eingepackt. Die Taube bringt alles, was du verdient und noch nicht geholt hast.",
  ],

  // Chocolate
  钻头: ["Drills", "Bohrer"],
  钻头当工资: ["Paid in Drills", "Bohrer als Lohn"],
  "干活发钻头，钻头敲巧克力": [
    "Tasks bring drills, drills crack chocolate",
    "Aufgaben bringen Bohrer, Bohrer knacken Schoko",
  ],
  巧克力钻头: ["Choco Drill", "Schokobohrer"],
  "巧克力工厂的工资。一个钻头敲开一格，碎屑归您。": [
    "Wages of the chocolate factory. One drill opens one square. Keep the crumbs.",
    "Lohn der Schokofabrik. Ein Bohrer knackt ein Stück. Die Krümel sind deine.",
  ],
} satisfies Texts;
