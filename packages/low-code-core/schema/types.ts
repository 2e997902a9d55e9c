export const CodeValueType = { Function: 'JSFunction', Var: 'Expression' } as const;
export type CodeValueType = (typeof CodeValueType)[keyof typeof CodeValueType];

export const DataSourceType = { Http: 'http', Var: 'variable', DataSet: 'dataSet' } as const;

export const Life = { DidMount: 'didMount', UnMount: 'unMount' } as const;

/** Begins the keys of a looped node's copies. */
export const LoopPrefix = 'pelloq_loop';

export const ConventionVar = {
  /** Id and component of the page node. */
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

/** A value that the page's code makes. */
export type CodeValue = { type: CodeValueType; value: string };

/** The page actions that run, in this order, when an element raises an event. */
export type NodeEvents = { events?: { name?: string; args?: string; value?: unknown }[] };

export type ValidateRule = {
  type: string;
  isChecked?: boolean;
  /** Shown when the rule fails; "${name}" stands for the item's label. */
  tips?: string;
  param?: number;
  /** Text of a function that decides in the place of the rule's own check. */
  func?: string;
};

export type NodeProps = Values & {
  /** Key of a form element's value in the page's form data, and in its item of a loop. */
  fieldName?: string;
  validate?: ValidateRule[];
  style?: Values;
  /** Style properties, one on a line, laid over `style`. */
  _customStyle?: string;
  onData?: NodeEvents;
};

export type SchemaNode = {
  id: string;
  component: string;
  props?: NodeProps;
  children?: SchemaNode[];
  /** False leaves the node out. */
  render?: boolean | CodeValue;
  /** The node is drawn once for each item. */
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
  /** Takes the request in the place of `url`, which it is told as the parameter `target`. */
  proxy?: string;
  /** Sent on request only, not when the page starts. */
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

/** The state that all nodes share under "common", and each node's own under its id. */
export type PageState = Record<string, Values>;

export const isExpress = (type: unknown): type is CodeValueType =>
  type === CodeValueType.Var || type === CodeValueType.Function;

export const isCodeValue = (value: unknown): value is CodeValue =>
  typeof value === 'object' && value !== null && 'type' in value && isExpress(value.type);
