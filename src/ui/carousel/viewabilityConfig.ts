/** An item of a list has been seen once nearly all of it has been on screen for two seconds. */
export const viewabilityConfig = {
  waitForInteraction: false,
  itemVisiblePercentThreshold: 90,
  minimumViewTime: 2000,
} as const;
