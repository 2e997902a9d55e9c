import { type LoopContext, LoopPrefix, type RuntimeUtils, type SchemaNode, type Values } from '@pelloq/low-code-core';
import type { ElementEnv } from '@pelloq/low-code-element';
import { toText } from '@pelloq/low-code-element/element';

/** Undefined for a node that is drawn once. The canvas also shows a node whose items aren't known there. */
export function itemsOf(loop: unknown, { source }: ElementEnv): unknown[] | undefined {
  if (source === 'canvas') {
    const isUnknown = typeof loop === 'object' && loop !== null && 'type' in loop;
    if (isUnknown || (Array.isArray(loop) && !loop.length)) return [{}];
  }
  // A list of the page's could hold a `map` of its own, which would be handed what the app draws.
  return Array.isArray(loop) ? [...loop] : undefined;
}

export function loopOf({ loop, ...names }: SchemaNode, item: unknown, index: number): LoopContext {
  const loopKey = names.loopKey || 'item';
  const loopIdx = names.loopIdx || 'index';
  return { [loopKey]: item, [loopIdx]: index, _loop: { value: loop, loopKey, loopIdx } };
}

/** Lets a copy of a looped node, and all nodes below it, know the item. */
export function withLoop(util: RuntimeUtils, loop: LoopContext): RuntimeUtils {
  const merged = (own?: Values) => ({ ...loop, ...own });
  return {
    ...util,
    setState: (node, values, own) => util.setState(node, values, merged(own)),
    getValue: (node, names, own) => util.getValue(node, names, merged(own)),
    getSchemaValue: (node, names, own) => util.getSchemaValue(node, names, merged(own)),
    execEvents: (node, event, payload, own) => util.execEvents(node, event, payload, merged(own)),
  };
}

type LoopCopy = { item: unknown; place: number; key: string };

/** By what an item is known again: page code may copy the whole list, and change an item of it too. */
const identities: ((copy: LoopCopy) => unknown)[] = [
  ({ item }) => item,
  ({ item }) => toText(item),
  ({ place }) => place,
];

/**
 * Names the copies of a looped node. What a copy has under way, such as an upload, goes with its item when others come or
 * leave.
 */
export function createCopyKeys() {
  let known: LoopCopy[] = [];
  let count = 0;

  return (items: unknown[]) => {
    const copies = items.map((item, place): LoopCopy => ({ item, place, key: '' }));
    for (const getIdentity of identities) {
      // Of equal ones the first counts, so that each keeps its place.
      const keys = new Map([...known].reverse().map(copy => [getIdentity(copy), copy.key]));
      for (const copy of copies.filter(({ key }) => !key)) {
        const identity = getIdentity(copy);
        copy.key = keys.get(identity) ?? '';
        keys.delete(identity);
      }
      const taken = new Set(copies.map(({ key }) => key));
      known = known.filter(({ key }) => !taken.has(key));
    }
    for (const copy of copies) copy.key ||= `${LoopPrefix}${count++}`;
    known = copies;
    return copies.map(({ key }) => key);
  };
}
