// Items that code and tables name; tables/items/item.ts has their rows.
export const GOLD = 1;
export const DIAMONDS = 2;
export const PRAISE = 3;
export const CUP_COINS = 4;
/** What houses are built of, and schools. */
export const BRICKS = 5;
export const WOOD = 6;
/** What the mine's science is paid with. */
export const TEST_TUBES = 7;
export const BOLTS = 8;
export const PERK_PASS = 9;
export const NIGHT_COINS = 10;
export const STAMPS = 12;
export const GOLDEN_STAMPS = 13;
/** They make the VIP level. */
export const VIP_POINTS = 14;
export const GUILD_COINS = 16;
/** What the guild's test kitchen cooks with. */
export const HERBS = 17;
export const HONEY = 18;
export const CHILI_OIL = 19;
export const DUEL_COINS = 21;
export const BUN_CHIPS = 23;

export const MEDALS = 100001;
export const VOUCHER = 100002;
export const TEA = 100003;
export const FAIR_TICKET = 100006;
export const DUEL_LETTER = 100007;
export const BUN = 100008;
export const CELLAR_TICKET = 100011;
export const CAMP_TICKET = 100012;
export const RIDE_TICKET = 100013;
export const GOLDEN_RIDE_TICKET = 100014;
export const STAR_TICKET = 100015;
export const TREASURE_TICKET = 100018;
export const GALLERY_TICKET = 100019;
export const POLISH = 100021;
/** What the tasks of the welcome party and of the tip jar score: both are gone when they end. */
export const CANDY = 100038;
export const TIP = 104001;
/** Tools of the mine beside the drills that come back by themselves. */
export const GOLD_DRILL = 100046;
export const BOMB = 100047;
export const LASER = 100048;
/** It breaks one square of chocolate; what falls out buys things there. */
export const CHOCO_DRILL = 100049;
export const COCOA_BEAN = 100050;
/** What streamers are given, from the smallest to the greatest. */
export const FLOWERS = 100061;
export const BEAR = 100062;
export const PLANE = 100063;
export const HOUSE = 100064;
/** For the guild: gold, its own coins, medals, diamonds. */
export const COIN_ENVELOPE = 100031;
export const GUILD_ENVELOPE = 100032;
export const MEDAL_ENVELOPE = 100033;
export const DIAMOND_ENVELOPE = 100034;
/** One more skill in battle: it opens with the reward and is nothing to keep. */
export const SKILL_SLOT = 100039;
export const RAINBOW_KEY = 100109;

// To be opened. Feast and lunch pay two hours and half an hour of idle work, resumes let one choose a hero.
export const PURSE = 102001;
export const GROCERIES = 102002;
export const FEAST = 102003;
export const RESUMES = 102004;
export const LUNCH = 102005;
export const BEST_RESUMES = 102006;
/** A letter from their fans holds pieces of one streamer. */
export const FAN_MAIL = 102007;

// What the items that only one hero can have wake up with and grow by, and the scraps of both.
export const CLAIM_SLIP = 116001;
export const GOLDEN_THREAD = 116002;
export const SLIP_SCRAPS = 117001;
export const THREAD_SCRAPS = 117002;

/** The score of the season pass: it is counted with the pass and never lies in a bag. */
export const COALS = 120002;
/** Any vehicle: what is said where none is left to choose. */
export const ANY_RIDE = 120003;

// They come back with time.
export const TOWER_TICKET = 140001;
export const VAULT_TICKET = 140002;
export const PARTY_TICKET = 140003;
export const MINING_DRILL = 140004;
export const LIVE_CARD = 140005;

/** What both sides of a guild war open afterwards. */
export const WINNERS_BOX = 200005;
export const LOSERS_BOX = 200006;
