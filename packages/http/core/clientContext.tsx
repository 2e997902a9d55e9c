import axios, { type AxiosInstance } from 'axios';
import { type Context, createContext, type ReactNode, use } from 'react';

/** Clients by name, each with a base address of its own. */
export type HttpClientMap = Partial<Record<string, AxiosInstance>>;

/** A single client answers to every name. */
type Clients = AxiosInstance | HttpClientMap;

let ClientContext = createContext<Clients | undefined>(undefined);

/** For a host that already provides its clients in a context of its own; to be called before anything is drawn. */
export function setupHttpClientContext(context: Context<Clients>) {
  ClientContext = context as Context<Clients | undefined>;
}

export function HttpClientContext({ value, children }: { value: Clients; children?: ReactNode }) {
  return <ClientContext value={value}>{children}</ClientContext>;
}

/** Gives the client when a request is sent: what a screen never asks for is never made. */
export function useNamedClient(name: string | AxiosInstance = 'default'): () => AxiosInstance {
  const clients = use(ClientContext) ?? axios;
  if (typeof name !== 'string') return () => name;
  if (typeof clients === 'function') return () => clients;
  if (!(name in clients)) throw new Error(`http实例不存在：${name}`);
  return () => clients[name] as AxiosInstance;
}
