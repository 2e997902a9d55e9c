import { type LoopContext, LoopPrefix, type RuntimeUtils, type SchemaNode, type Values } from '@pelloq/low-code-core';
import type { ElementEnv } from '@pelloq/low-code-element';
import { toText } from '@pelloq/low-code-element/element';

/**
 * Returns the items that a node is repeated for. Undefined if it has no loop. In the page designer ("canvas"), a loop
 * whose items aren't known is shown once.
 */
export function itemsOf(loop: unknown, { source }: ElementEnv): unknown[] | undefined {
  if (source === 'canvas') {
    const isUnknown = typeof loop === 'object' && loop !== null && 'type' in loop;
    if (isUnknown || (Array.isArray(loop) && !loop.length)) return [{}];
  }
  // Copied, since page code could replace the list's `map` method and get the app's render function.
  return Array.isArray(loop) ? [...loop] : undefined;
}

export function loopOf({ loop, ...names }: SchemaNode, item: unknown, index: number): LoopContext {
  const loopKey = names.loopKey || 'item';
  const loopIdx = names.loopIdx || 'index';
  return { [loopKey]: item, [loopIdx]: index, _loop: { value: loop, loopKey, loopIdx } };
}

/** Adds the loop's item to the runtime functions, for one instance of a repeated node and all nodes inside it. */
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

/**
 * Ways to recognize an item after a change of the list, in this order: by reference, by content, by position. Page code
 * may copy the whole list and change items in it.
 */
const identities: ((copy: LoopCopy) => unknown)[] = [
  ({ item }) => item,
  ({ item }) => toText(item),
  ({ place }) => place,
];

/**
 * Creates the React keys for the instances of a repeated node. Each instance keeps its state, such as a running upload,
 * when other items are added or removed.
 */
export function createCopyKeys() {
  let known: LoopCopy[] = [];
  let count = 0;

  return (items: unknown[]) => {
    const copies = items.map((item, place): LoopCopy => ({ item, place, key: '' }));
    for (const getIdentity of identities) {
      // Of equal items, the first one is matched first, so that they keep their order.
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
