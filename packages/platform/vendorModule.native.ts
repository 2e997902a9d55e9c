import { NativeModules, TurboModuleRegistry } from 'react-native';

type Operation = (...args: unknown[]) => unknown;

/** Vendors' modules come with no package: each is looked up when needed, because a build may lack it. */
export const findVendorModule = (name: string): Record<string, Operation | undefined> | undefined =>
  (TurboModuleRegistry.get(name) as Record<string, Operation> | null) ?? NativeModules[name] ?? undefined;

/** Rejects when the build lacks the module or the operation. */
export async function askVendor<Answer = void>(module: string, operation: string, ...args: unknown[]) {
  const found = findVendorModule(module);
  const act = found?.[operation];
  if (!act) throw new Error(`${module}.${operation} is not available in this build`);
  return (await act.apply(found, args)) as Answer;
}

/** For operations whose outcome nobody waits for. */
export function tellVendor(module: string, operation: string, ...args: unknown[]) {
  askVendor(module, operation, ...args).catch(() => {});
}
