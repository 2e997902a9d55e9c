// Nothing to do on phones, where the whole app is a single bundle.
export {};
