import { type LoopContext, LoopPrefix, type RuntimeUtils, type SchemaNode, type Values } from '@pelloq/low-code-core';
import type { ElementEnv } from '@pelloq/low-code-element';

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

/**
 * Names the copies of a looped node. What a copy has under way, such as an upload, goes with its item when others come or
 * leave; an item that page code has made anew goes on in the place of the one before.
 */
export function createCopyKeys() {
  let count = 0;
  let known: { item: unknown; key: string }[] = [];

  return (items: unknown[]) => {
    const left = new Map<unknown, string[]>();
    for (const { item, key } of known) left.set(item, [...(left.get(item) ?? []), key]);
    const kept = items.map(item => left.get(item)?.shift());
    const taken = new Set(kept);
    known = items.map((item, index) => {
      const before = known[index]?.key;
      return { item, key: kept[index] ?? (before && !taken.has(before) ? before : `${LoopPrefix}${count++}`) };
    });
    return known.map(({ key }) => key);
  };
}
