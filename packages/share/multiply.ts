import { NativeModules } from 'react-native';

const notLinked = `The package '@pelloq/share' doesn't seem to be linked. Make sure that
- 'pod install' has been run (iOS)
- the app has been rebuilt since the package was installed
- the app doesn't run in a client that can't hold native modules of its own`;

/** Multiplies two numbers in the native module. Other apps use it to check that the module is part of the build. */
export async function multiply(a: number, b: number): Promise<number> {
  const module = NativeModules.Share;
  if (!module) throw new Error(notLinked);
  return module.multiply(a, b);
}
