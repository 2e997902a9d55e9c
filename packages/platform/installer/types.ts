export type InstallerApi = {
  /** Opens a downloaded app package in the system's installer. Rejects where packages can't be installed. */
  installPackage(path: string): Promise<void>;
};
