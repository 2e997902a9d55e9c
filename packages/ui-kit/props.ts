type Merged<Defaults, Props> = Omit<Props, keyof Defaults> & {
  [Name in keyof Defaults]: Name extends keyof Props
    ? Defaults[Name] | Exclude<Props[Name], undefined>
    : Defaults[Name];
};

/** Merges props with their defaults. Unlike with a spread, a prop that is present but undefined keeps its default. */
export function mergeProps<Defaults extends object, Props extends object>(
  defaults: Defaults,
  props: Props,
): Merged<Defaults, Props> {
  const given = Object.entries(props).filter(([, value]) => value !== undefined);
  return { ...defaults, ...Object.fromEntries(given) } as Merged<Defaults, Props>;
}
