import { type LoopContext, LoopPrefix, type RuntimeUtils, type SchemaNode, type Values } from '@pelloq/low-code-core';
import type { ElementEnv } from '@pelloq/low-code-element';
import { toDisplayText } from '@pelloq/low-code-element/element';

/**
 * Returns the list items for which a node is rendered. Undefined if the node has no loop. In the page designer
 * ("canvas"), a loop with unknown items is rendered once.
 */
export function getLoopItems(loop: unknown, { source }: ElementEnv): unknown[] | undefined {
  if (source === 'canvas') {
    const isUnknown = typeof loop === 'object' && loop !== null && 'type' in loop;
    if (isUnknown || (Array.isArray(loop) && !loop.length)) return [{}];
  }
  // Copies the list, since untrusted page code could replace its `map` method and get the app's render function.
  return Array.isArray(loop) ? [...loop] : undefined;
}

export function createLoopContext({ loop, ...names }: SchemaNode, item: unknown, index: number): LoopContext {
  const loopKey = names.loopKey || 'item';
  const loopIdx = names.loopIdx || 'index';
  return { [loopKey]: item, [loopIdx]: index, _loop: { value: loop, loopKey, loopIdx } };
}

/** Returns the runtime functions for nodes inside a loop. Page code that they run can use the loop's current item. */
export function addLoopContext(util: RuntimeUtils, loop: LoopContext): RuntimeUtils {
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

/**
 * Criteria for recognizing an item after its list has changed, in this order: reference, content, position. Page code
 * may copy the whole list and change items in it.
 */
const identities: ((copy: LoopCopy) => unknown)[] = [
  ({ item }) => item,
  ({ item }) => toDisplayText(item),
  ({ place }) => place,
];

/**
 * Returns a function that assigns React keys to the items of a loop. An item keeps its key when other items are added
 * or removed, so its elements keep their state, such as a running upload.
 */
export function createLoopItemKeyAssigner() {
  let known: LoopCopy[] = [];
  let count = 0;

  return (items: unknown[]) => {
    const copies = items.map((item, place): LoopCopy => ({ item, place, key: '' }));
    for (const getIdentity of identities) {
      // If several known items are equal, the map has to contain the first one, so that equal items keep their order.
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
