import type { Texts } from "#content/texts";

/** Parcels after great moments. */
export default {
  惊喜包裹: ["Parcel", "Päckchen"],
  给您的包裹: ["A parcel for you", "Ein Päckchen für dich"],
  PARCEL_CAT: ["猫不算在内。", "Cat not included.", "Ohne Katze."],
  PARCEL_LEAGUE: ["您升段位啦！", "You’re in a new league!", "Du bist in einer neuen Liga!"],
  PARCEL_HERO: ["高手来上班啦！", "A real star works for you!", "Ein echter Star arbeitet bei dir!"],
  PARCEL_STREET: ["整条街都太平了！", "A whole street is quiet again!", "Eine ganze Straße ist wieder ruhig!"],
  PARCEL_TOWER: ["又爬完一段楼！", "You cleared a whole block of floors!", "Wieder ein ganzes Stück Turm geschafft!"],
  dynamic_gift_countdown: ["还会等您", "Here for", "Noch hier:"],
  这个包裹: ["This parcel", "Dieses Päckchen"],
  选一样: ["Choose one", "Wähle eins"],
  或: ["or", "oder"],
  "现在不要？它会在街上等着。": [
    "Not now? Until then it waits on your street.",
    "Nicht jetzt? So lange wartet es auf deiner Straße.",
  ],
} satisfies Texts;
