import type { Samples } from "#main/BaseView";

const street = {
  id: 2,
  name: "2号街",
  player_id: 1300,
  player_name: "Emperor Egg",
  player_power: 98_765_432,
  player_avatar: 2007,
  player_hero: 107,
  guild_id: 16,
  guild_name: "Rolling Scones",
  guild_level: 9,
  guild_power: 16_000_000,
  guild_avatar: 42,
  guild_flag: 141,
  guild_present: "Emperor Egg",
};

export default {
  ServerGroupView: { groupId: 1, serverIds: [1, 2, 3, 4, 5, 6] },
  "ServerGroupView:empty": { groupId: 1, serverIds: [] },
  ServerInfoDialog: { serverData: street },
} satisfies Samples;
