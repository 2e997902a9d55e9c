/** Conditions under which a list's row counts as viewed, for `viewabilityConfig` of a `FlatList`. */
export const VIEWABILITY_CONFIG = {
  minimumViewTime: 300,
  viewAreaCoveragePercentThreshold: 10,
  waitForInteraction: true,
};

/** Custom HTML elements in the platform's notices, for an HTML renderer. */
export const customHTMLElementModels = { 'blue-circle': { contentModel: 'block' } } as const;
