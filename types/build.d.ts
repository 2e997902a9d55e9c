/** Environment variables whose values the build inserts into the code. */
declare const process: {
  env: {
    NODE_ENV?: string;
    EXPO_PUBLIC_PRODUCTION?: string;
    EXPO_PUBLIC_SETTINGS?: string;
    EXPO_PUBLIC_BUILD_KIND?: string;
  };
};
