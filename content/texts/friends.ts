import type { Texts } from "#content/texts";

/** Friends and their lunch, and who would like to be one. */
export default {
  好友: ["Friends", "Freunde"],
  "有人带了便当来，再不来就凉了": [
    "Somebody brought lunch. It’s getting cold.",
    "Jemand hat Essen dabei. Es wird kalt.",
  ],
  结识: ["Meet", "Treffen"],
  好友申请: ["Requests", "Anfragen"],
  猜您认识: ["You may like", "Nette Leute"],
  告别: ["Remove", "Löschen"],
  已屏蔽: ["Blocked", "Gesperrt"],
  在线: ["Here", "Da"],
  已经问过了: ["Asked", "Gefragt"],
  HY_MORE: ["{0}位想一起来", "Requests: {0}", "Anfragen: {0}"],

  加好友: ["Add friend", "Befreunden"],
  发消息: ["Message", "Schreiben"],

  // Lunch
  今日便当: ["Lunches", "Essen"],
  送便当: ["Send", "Geben"],
  开吃: ["Claim", "Holen"],
  HY_2: ["已送", "Sent", "Weg"],
  HY_3: ["吃饱了", "Done", "Satt"],
  HY_6: ["全部开吃，再送一圈", "Send and claim all", "Alles holen und geben"],
  HY_34: ["便当里有{0}金币", "Lunch brought {0} gold.", "Das Essen bringt {0} Gold."],

  // Removing and unblocking
  HY_5: ["告别好友", "Remove friend", "Freundschaft beenden"],
  HY_22: [
    "以后就不能互送便当了，要告别吗？",
    "No more lunch for either of you. Remove?",
    "Dann gibt es für euch beide kein Essen mehr. Beenden?",
  ],
  HY_24: ["告别", "Remove", "Löschen"],
  HY_32: ["已告别", "Removed", "Gelöscht"],
  HY_23: ["解除", "Unblock", "Entsperren"],
  HY_20: ["好了", "Done", "Fertig"],
  HY_47: ["好了", "Done", "Fertig"],
  HY_21: [
    "六个人的便当，还没有人一起吃。",
    "Lunch for six, and nobody to share it with yet.",
    "Essen für sechs, und noch niemand isst mit.",
  ],
  HY_QUIET: [
    "这儿真安静。想听他们说话，随时解除。",
    "So quiet here. Unblock them whenever you like.",
    "Schön ruhig hier. Entsperren geht jederzeit.",
  ],
  HY_49: ["没有屏蔽任何人", "Nobody is blocked.", "Niemand ist gesperrt."],

  // Requests
  HY_16: ["拒绝", "No", "Nein"],
  HY_17: ["同意", "Yes", "Ja"],
  HY_18: ["全部拒绝", "No to all", "Alle: nein"],
  HY_19: ["全部同意", "Yes to all", "Alle: ja"],
  HY_37: ["现在没有人申请", "Nobody is asking right now.", "Gerade fragt niemand."],
  HY_39: ["好友已满，先告别一位", "List full. Remove a friend first.", "Deine Freundesliste ist voll."],
  HY_40: ["{0}是您的好友了", "{0} is your friend now.", "Jetzt befreundet: {0}"],
  HY_41: ["野餐布上又热闹了", "Your picnic has grown.", "Dein Picknick ist gewachsen."],
  HY_42: ["都拒绝了", "You said no to all.", "Du hast allen abgesagt."],

  // Recommended ones
  HY_9: ["加好友", "Ask", "Fragen"],
  HY_10: ["换一批", "Others", "Andere"],
  HY_11: ["全部申请", "Ask all", "Alle fragen"],
  HY_30: ["申请已送到", "Request sent.", "Anfrage ist raus."],
  HY_44: ["申请已送到", "Request sent.", "Anfrage ist raus."],
  HY_50: ["附近没有新面孔，过会儿再来", "Nobody new around right now.", "Gerade ist niemand Neues da."],
} satisfies Texts;
