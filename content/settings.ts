// Rows of Setting that several files read; tables/shell/setting.ts has their values.
/** What whoever keeps the game among their own mini-programs gets. */
export const MINI_PROGRAM_GIFTS = 9;
/** Idle work: seconds that count at most, and seconds between two takes. */
export const IDLE_SECONDS = 201;
export const IDLE_PAUSE = 202;
/** The item, and for how many minutes one lasts. */
export const SPEED_UP = 4112;
/** The first stage that opens the pack for a first purchase is the one above this. */
export const FIRST_PACK_ABOVE = 9001;
/** The last stage on which new players are guided. */
export const GUIDED_UNTIL = 9004;
/** The picture of whoever has not chosen one, a row of show. */
export const DEFAULT_PICTURE = 35001;
export const RENAMES_A_DAY = 4601;

/** The item that a further fight costs. */
export const ARENA_TICKET = 4204;
export const ARENA_FREE_FIGHTS = 4208;
/** After this stage its battles can be skipped. */
export const ARENA_SKIP_ABOVE = 4212;

/** The championship: tokens of one bet at most, and those that lie on either side from the start. */
export const MOST_BET = 4507;
export const FIRST_TOKENS = 4522;
export const CHEERS_A_DAY = 4516;
export const KNOCKOUT_GROUPS = 4519;

/** The mine: credits for a gift, and boxes that open for nothing. */
export const GIFT_CREDITS = 4703;
export const FREE_BOXES = 4707;

/** Floors of a tower's block, and the box above them. */
export const TOWER_BLOCK = 7005;
/** At the camps' towers, a day. */
export const TOWER_TRIES = 7011;

/** The adventure: offers of blessings that can be made anew, and what enemies gain with each story that is over, in per mille. */
export const NEW_OFFERS = 21005;
export const ENEMY_GROWTH = 21010;

export const GUILD_NAME_LETTERS = 26007;
export const GUILD_NOTICE_LETTERS = 26008;
/** What founding a guild takes: a VIP level, a price. */
export const FOUNDING_VIP = 26010;
export const FOUNDING_PRICE = 26011;
/** Days between two moves of a guild to another area, and what one costs. */
export const MOVING_DAYS = 28051;
export const MOVING_PRICE = 28052;
/** Days within which a member counts as active. */
export const ACTIVE_DAYS = 26018;
/** Those that a member can take. */
export const ENVELOPES_A_DAY = 26025;
/** Helps that a wish takes; those that a member can give and get a day, and give one other member; those that are listed. */
export const WISH_HELPS = 26033;
export const HELPS_GIVEN = 26034;
export const HELPS_GOT = 26037;
export const HELPS_FOR_ONE = 26038;
export const HELPS_LISTED = 26035;
/** The test kitchen: levels that a job needs before it can start over, and what that costs. */
export const RESTART_LEVELS = 27017;
export const RESTART_PRICE = 27019;

/** The war of the guilds: attributes for each spy; a guild's least level, members, active ones; minutes until the boxes open. */
export const SPY_ATTRIBUTES = 27002;
export const WAR_NEEDS = 27005;
export const WAR_BOXES_AFTER = 27009;

export const MOST_FRIENDS = 29001;
/** Gifts of friends that can be claimed. */
export const FRIEND_GIFTS_A_DAY = 29005;
/** What an employer gets of the earnings, in thousandths. */
export const EMPLOYER_SHARE = 42002;
/** Letters of a line in the chat, and seconds between two. */
export const CHAT_LINE = 32002;
/** Seconds for which the newest line of the chat stands on other screens. */
export const CHAT_NEWS_SECONDS = 32008;

/** What whoever comes to the diamond bar for the first time gets, and the activity that must run for it. */
export const FIRST_VISIT_GIFTS = 37501;
export const FIRST_VISIT_ACTIVITY = 37502;

/** Streamers that open each seat of the live show, and cards with which it calls out. */
export const SEAT_STREAMERS = 44001;
export const CALLING_CARDS = 44003;
