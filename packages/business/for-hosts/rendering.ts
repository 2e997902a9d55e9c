/** When a row of a list counts as seen. */
export const VIEWABILITY_CONFIG = {
  minimumViewTime: 300,
  viewAreaCoveragePercentThreshold: 10,
  waitForInteraction: true,
};

/** Elements beyond HTML's own in the platform's notices, with the layout of their content. */
export const customHTMLElementModels = { 'blue-circle': { contentModel: 'block' } } as const;
