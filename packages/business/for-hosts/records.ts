/** Copies the properties of a plain object or array deeply into `target`. */
export function deepClone(source: object, target: object = {}): object {
  for (const [name, value] of Object.entries(source)) {
    const nested = typeof value === 'object' && value !== null;
    Object.assign(target, { [name]: nested ? deepClone(value, Array.isArray(value) ? [] : {}) : value });
  }
  return target;
}

type BiddingArea = { id: string | number; parentId?: string | number; areaType: number };

/** Converts a flat list of areas to a list of provinces with their `children`. */
export function parseBiddingSystemArea<Area extends BiddingArea>(areas?: Area[]) {
  return areas
    ?.filter(area => area.areaType === 1)
    .map(province => ({ ...province, children: areas.filter(area => area.parentId === province.id) }));
}

/** Checks for null, undefined, blank strings, empty arrays and empty objects. Numbers and booleans are never empty. */
export function isEmptyObj(value: unknown) {
  if (value === null || value === undefined) return true;
  if (typeof value === 'string') return value.trim() === '';
  return typeof value === 'object' && Object.keys(value).length === 0;
}
