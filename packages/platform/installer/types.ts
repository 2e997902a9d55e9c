export type Installer = {
  /** Hands a downloaded package to the system installer; rejects where packages can't be installed. */
  installPackage(path: string): Promise<void>;
};
