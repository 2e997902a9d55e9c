// A phone keeps the whole app in one file.
export {};
