import { type ComponentType, createContext, type ReactNode, useContext } from 'react';
import { zh_CN } from './zh_CN';

type Texts = typeof zh_CN;

/** Texts of this package's components, by component name. */
export type LocaleTexts = Omit<Texts, 'code'> & { code?: string };
export type LocaleName = Exclude<keyof Texts, 'code'>;

/** Texts in the current language. Undefined without a provider, in which case components use Chinese. */
export const LocaleContext = createContext<LocaleTexts | undefined>(undefined);

type LocaleProviderProps = { locale?: LocaleTexts; children?: ReactNode };

export function LocaleProvider({ locale = zh_CN, children }: LocaleProviderProps) {
  return <LocaleContext value={locale}>{children}</LocaleContext>;
}

export function useLocaleConsumer<Name extends LocaleName>(componentName: Name) {
  const table: LocaleTexts = useContext(LocaleContext) ?? zh_CN;
  return { componentLocal: table[componentName], localeCode: table.code || zh_CN.code };
}

type LocaleConsumerProps<Name extends LocaleName> = {
  componentName?: Name;
  children?: (componentLocal: LocaleTexts[Name] | undefined, localeCode: string) => ReactNode;
};

export function LocaleConsumer<Name extends LocaleName>({ componentName, children }: LocaleConsumerProps<Name>) {
  const provided = useContext(LocaleContext);
  // Unlike `useLocaleConsumer`, this component ignores a locale without a code and uses Chinese instead.
  const table: LocaleTexts = provided?.code ? provided : zh_CN;
  return children?.(componentName && table[componentName], table.code || zh_CN.code);
}

/**
 * Passes the texts of `componentName` and the locale code to the component. They override its props of the same names.
 */
export function withLocale<Props extends object>(Component: ComponentType<Props>, componentName: LocaleName) {
  return function Localized(props: Omit<Props, 'componentLocal' | 'localeCode'>) {
    return <Component {...(props as Props)} {...useLocaleConsumer(componentName)} />;
  };
}
