import { NativeModules, TurboModuleRegistry } from 'react-native';

type Operation = (...args: unknown[]) => unknown;

/**
 * Returns a vendor's native module, or undefined if this build doesn't include it. These modules have no npm package.
 */
export const findNativeModule = (name: string): Record<string, Operation | undefined> | undefined =>
  (TurboModuleRegistry.get(name) as Record<string, Operation> | null) ?? NativeModules[name] ?? undefined;

/** Calls a native method and returns its result. Rejects if the build lacks the module or the method. */
export async function callNativeModule<Answer = void>(module: string, operation: string, ...args: unknown[]) {
  const found = findNativeModule(module);
  const act = found?.[operation];
  if (!act) throw new Error(`${module}.${operation} is not available in this build`);
  return (await act.apply(found, args)) as Answer;
}

/** Calls a native method and ignores its result and errors. */
export function callNativeModuleSilently(module: string, operation: string, ...args: unknown[]) {
  callNativeModule(module, operation, ...args).catch(() => {});
}
