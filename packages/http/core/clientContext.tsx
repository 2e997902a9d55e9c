import axios, { type AxiosInstance } from 'axios';
import { type Context, createContext, type ReactNode, use } from 'react';

/** HTTP clients by name. Each has its own base URL. */
export type HttpClientMap = Partial<Record<string, AxiosInstance>>;

/** HTTP clients by name, or a single client that is used for all names. */
type Clients = AxiosInstance | HttpClientMap;

let ClientContext = createContext<Clients | undefined>(undefined);

/**
 * Replaces the React context that provides the HTTP clients, for other apps that have a context of their own. Call this
 * before the first render.
 */
export function setupHttpClientContext(context: Context<Clients>) {
  ClientContext = context as Context<Clients | undefined>;
}

export function HttpClientContext({ value, children }: { value: Clients; children?: ReactNode }) {
  return <ClientContext value={value}>{children}</ClientContext>;
}

/**
 * Returns a function that returns the HTTP client. It isn't returned directly, because clients are created on first
 * use.
 */
export function useHttpClientGetter(name: string | AxiosInstance = 'default'): () => AxiosInstance {
  const clients = use(ClientContext) ?? axios;
  if (typeof name !== 'string') return () => name;
  if (typeof clients === 'function') return () => clients;
  if (!(name in clients)) throw new Error(`http实例不存在：${name}`);
  return () => clients[name] as AxiosInstance;
}
