import { isObject } from '../schema/records';
import { shared } from './known';

const longestList = 1e6;

const methodsOf = (holder: object, names = /./) =>
  Reflect.ownKeys(holder)
    .filter(name => names.test(String(name)))
    .map(name => Reflect.get(holder, name) as unknown);

const inPlaces = (places: number[], methods: unknown[]) =>
  methods.map((method): [unknown, number[]] => [method, places]);

const makers = methodsOf(Intl, /^[A-Z]/) as { supportedLocalesOf?: unknown }[];
const numberLists = methodsOf(globalThis, /^(Big)?(Int|Uint|Float)\d+.*Array$/);
const prototypes = [Number, BigInt, Date, String].map(({ prototype }) => prototype as object);

const readers = [Array.from, Reflect.get(Uint8Array, 'from'), ...methodsOf(Intl, /^get/)];

/** Where built-ins take any object with a length for a list: 0 is what they are called on, 1 the first argument. */
const listPlaces = new Map([
  ...inPlaces([0], methodsOf(Array.prototype)),
  ...inPlaces([1], [...readers, ...numberLists, ...makers, ...makers.map(maker => maker.supportedLocalesOf)]),
  ...inPlaces(
    [2, 1],
    prototypes.flatMap(prototype => methodsOf(prototype, /locale/i)),
  ),
  ...inPlaces([1, 0], [Array.prototype.toLocaleString]),
  ...inPlaces([2], [Function.prototype.apply, Reflect.construct]),
  ...inPlaces([3], [Reflect.apply]),
]);

const nowhere: number[] = [];

function checkLength(length: number) {
  if (length > longestList) throw new RangeError('A list of page code is too long');
  return length;
}

/** The same list, or a copy of one whose length page code could still change. */
function fixLength(list: unknown, isReceiver: boolean) {
  if (!isObject(list) || Array.isArray(list)) return list;
  if (!isReceiver && Symbol.iterator in list) return [...(list as Iterable<unknown>)];
  let holder: object | null = list;
  while (holder && !Object.hasOwn(holder, 'length')) holder = Object.getPrototypeOf(holder);
  if (!holder) return list;
  const { value, get } = Object.getOwnPropertyDescriptor(holder, 'length') ?? {};
  const length = checkLength(Number(Reflect.get(list, 'length')) || 0);
  if (isReceiver && (typeof value === 'number' || (get && shared.has(get)))) return list;
  return Array.from({ length }, (_, index) => Reflect.get(list, index));
}

/**
 * Nothing stops a built-in that goes through a list, so what it is given, beginning with what it is called on, tells its
 * length before. Gives the steps that it takes.
 */
export function measureLists(builtIn: unknown, given: unknown[]) {
  for (const place of listPlaces.get(builtIn) ?? nowhere) {
    if (place < given.length) given[place] = fixLength(given[place], place === 0);
  }
  let steps = 1;
  for (const list of given) if (Array.isArray(list)) steps += checkLength(list.length);
  return steps;
}

/** Nothing but a real list is taken apart: any other tells its length when it is too late. */
export function concat(this: unknown, ...items: unknown[]) {
  const [first, ...others] = [this, ...items].map(item => (Array.isArray(item) ? item : [item]));
  return first.concat(...others);
}

/** Runs in the place of `String.raw`. */
export const joinRaw = ({ raw }: { raw: unknown }, ...values: unknown[]) =>
  String.raw({ raw: fixLength(raw, false) as string[] }, ...values);
