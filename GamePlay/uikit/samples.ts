import type { Samples } from "#main/BaseView";

export default {
  GetReward: {
    rewardData: [
      { id: 1, count: 125_000 },
      { id: 2, count: 200 },
      { id: 100001, count: 120 },
      { id: 102003, count: 12 },
      { id: 100109, count: 1 },
      { id: 100101, count: 999 },
      { id: 103104, count: 30 },
    ],
  },
  CommonPowerChange: { oldPower: 1_203_800, newPower: 1_866_300 },
} satisfies Samples;
