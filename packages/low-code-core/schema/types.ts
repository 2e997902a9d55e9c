export const CodeValueType = { Function: 'JSFunction', Var: 'Expression' } as const;
export type CodeValueType = (typeof CodeValueType)[keyof typeof CodeValueType];

export const DataSourceType = { Http: 'http', Var: 'variable', DataSet: 'dataSet' } as const;

export const Life = { DidMount: 'didMount', UnMount: 'unMount' } as const;

/** Prefix of the React keys of a node that is repeated by a loop. */
export const LoopPrefix = 'pelloq_loop';

export const ConventionVar = {
  /** Id and component name of a page's root node. */
  RootPage: 'Page',
  FullRoot: 'FullScreenContainer',
  ContainerClass: 'mosslet_iframe_render_wrap',
} as const;

export const FormItemType = {
  Input: 'Input',
  InputNumber: 'InputNumber',
  Common: 'Common',
  TextArea: 'TextArea',
  Radio: 'Radio',
  Checkbox: 'Checkbox',
  Select: 'Select',
  Switch: 'Switch',
  DatePicker: 'DatePicker',
  Cascader: 'Cascader',
  DateRangePicker: 'DateRangePicker',
  Editor: 'Editor',
  FileUpload: 'FileUpload',
  OrgTreeSelect: 'OrgTreeSelect',
  TreeSelect: 'TreeSelect',
  NumberRangeInput: 'NumberRangeInput',
  Detail: 'Detail',
} as const;
export type FormItemType = keyof typeof FormItemType;

export type Values = Record<string, unknown>;

/** Property value that page code computes: an expression or a function. */
export type CodeValue = { type: CodeValueType; value: string };

/** Page actions that run, in this order, when an element emits an event. */
export type NodeEvents = { events?: { name?: string; args?: string; value?: unknown }[] };

export type ValidateRule = {
  type: string;
  isChecked?: boolean;
  /** Error message. "${name}" is replaced with the form item's label. */
  tips?: string;
  param?: number;
  /** Source of a function that replaces the built-in check. */
  func?: string;
};

export type NodeProps = Values & {
  /** Key of a form element's value in the page's form data. Inside a loop, also its key in the loop's item. */
  fieldName?: string;
  validate?: ValidateRule[];
  style?: Values;
  /** Style properties as text, with one "name: value" per line. They override `style`. */
  _customStyle?: string;
  onData?: NodeEvents;
};

export type SchemaNode = {
  id: string;
  component: string;
  props?: NodeProps;
  children?: SchemaNode[];
  /** If false, the node is hidden. */
  render?: boolean | CodeValue;
  /** Renders the node once for each item. */
  loop?: unknown[] | CodeValue;
  loopKey?: string;
  loopIdx?: string;
};

type Field = { key: string; value: unknown };

export type HttpDataSourceOptions = {
  url?: string | CodeValue;
  method?: string;
  headers?: Field[];
  params?: Field[];
  baseParams?: CodeValue;
  /** URL of a proxy. It receives the request, with `url` as the parameter `target`. */
  proxy?: string;
  /** If true, the data source only loads when page code or an element requests it, not when the page opens. */
  manual?: boolean;
  preRequest?: string;
  didRequest?: string;
  onError?: string;
};

export type DataSourceConfig = {
  type: string;
  name: string;
  value?: string;
  dataSourceId?: unknown;
  fields?: unknown;
  options?: HttpDataSourceOptions;
};

export type PageSchema = SchemaNode & {
  dataSource?: { list?: DataSourceConfig[] };
  actions?: { init?: string };
  links?: Record<string, { positive?: Values }>;
};

/** State of a page. The key "common" holds the state shared by all nodes, and each node's id its own state. */
export type PageState = Record<string, Values>;

export const isExpress = (type: unknown): type is CodeValueType =>
  type === CodeValueType.Var || type === CodeValueType.Function;

export const isCodeExpression = (value: unknown): value is CodeValue =>
  typeof value === 'object' && value !== null && 'type' in value && isExpress(value.type);
