/** Copies the members of plain records and lists, at every depth, into `target`. */
export function deepClone(source: object, target: object = {}): object {
  for (const [name, value] of Object.entries(source)) {
    const nested = typeof value === 'object' && value !== null;
    Object.assign(target, { [name]: nested ? deepClone(value, Array.isArray(value) ? [] : {}) : value });
  }
  return target;
}

type BiddingArea = { id: string | number; parentId?: string | number; areaType: number };

/** The provinces of a flat list of areas, each with its own areas. */
export function parseBiddingSystemArea<Area extends BiddingArea>(areas?: Area[]) {
  return areas
    ?.filter(area => area.areaType === 1)
    .map(province => ({ ...province, children: areas.filter(area => area.parentId === province.id) }));
}

/** Whether there is nothing in a text, list or record; numbers and truth values always hold something. */
export function isEmptyObj(value: unknown) {
  if (value === null || value === undefined) return true;
  if (typeof value === 'string') return value.trim() === '';
  return typeof value === 'object' && Object.keys(value).length === 0;
}
