import type { PageState, Values } from '../schema/types';
import type { PageResponse } from './responses';

type Message = (text: string) => void;
type Read = (names?: string | string[]) => unknown;

/** Members that page code can use on `this`. */
export type PageCodeContext = {
  setCompState: (values: PageState) => void;
  setState: (values: Values | ((state: Values) => Values | undefined)) => void;
  reloadData: (name: string) => void;
  state: Values;
  http: PageHttp;
  getEleHook: (id: string) => unknown;
  $: (id: string) => { getValue: Read; setValue: (values: Values) => void } | undefined;
  /** Functions that the page defines as its actions, by name. */
  that: Values;
  /** Data that the app has passed to the page. */
  props: Values;
  custom: { warn: Message; ok: Message; error: Message };
  resolves: Values;
  require: (key: string) => unknown;
};

export type PageHttp = {
  get: (url: string, options?: PageRequestOptions) => Promise<PageResponse>;
  post: (url: string, body?: Values, options?: PageRequestOptions) => Promise<PageResponse>;
};

export type PageRequestOptions = { params?: Values; headers?: Record<string, string>; timeout?: number };

export type ElementHandleRef = { current?: unknown };
