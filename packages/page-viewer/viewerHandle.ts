import {
  type CodeConstructor,
  ConventionVar,
  findSchema,
  type PageSchema,
  type RuleCheckerCon,
  type SchemaNode,
  setOwnProperty,
  type Values,
} from '@pelloq/low-code-core';
import type { SetGlobleState } from './page-state';

/**
 * Functions for controlling an open page from outside. Fields are identified by their name or by the id of their node.
 */
export type ViewerHandle = {
  /** Form validator. Its method `fetchAllCheck` validates the form and returns whether all fields are valid. */
  checker: RuleCheckerCon;
  setState: (values: Values) => void;
  /** Returns the given properties of one field or of all fields. Without `props`, returns only their "value". */
  getFormData: (name?: string, props?: string[]) => unknown;
  /** Sets properties of fields, such as `{ name: { value: 'a' } }`. */
  setFormData: (values: Record<string, Values>) => void;
  /** Returns the functions that a field's element offers to page code. */
  getEleHook: (name: string) => unknown;
};

export type FormIds = Record<string, string>;

/** Returns the node id of each form field by its name. */
export function initFormId(node: SchemaNode | undefined, ids: FormIds = {}): FormIds {
  if (node?.id && node.props?.fieldName) setOwnProperty(ids, node.props.fieldName, node.id);
  for (const child of node?.children ?? []) initFormId(child, ids);
  return ids;
}

type OpenPage = {
  schema: PageSchema;
  setGlobleState: SetGlobleState;
  code: CodeConstructor;
  ruler: RuleCheckerCon;
  formIds: FormIds;
};

export function initApi({ schema, setGlobleState, code, ruler, formIds }: OpenPage): ViewerHandle {
  const util = code.getUtils();
  const getNodeId = (name: string) => (Object.hasOwn(formIds, name) ? formIds[name] : undefined);
  const getNode = (name: string) => findSchema(schema, getNodeId(name))[0] ?? findSchema(schema, name)[0];

  /** Converts form data with the page's own conversion function, if the page defines one. */
  function convert(property: '_getFormData' | '_setFormData', values: unknown) {
    const text = findSchema(schema, ConventionVar.RootPage)[0]?.props?.[property];
    return text ? util.runCode({ type: 'JSFunction', value: text }, undefined, undefined, values) : values;
  }

  function readNode(node: SchemaNode, properties: string[]) {
    const read = (property: string) =>
      (property === 'loop' ? util.getSchemaValue(node, property) : undefined) ?? util.getValue(node, property);
    return Object.fromEntries(properties.map(property => [property, read(property)]));
  }

  return {
    checker: ruler,
    setState: values => setGlobleState({ id: 'common' }, values),
    getFormData(name, props) {
      const properties = Array.isArray(props) ? props : ['value'];
      const found = (name ? [name] : Object.keys(formIds)).flatMap(field => {
        const node = getNode(field);
        return node ? [[field, readNode(node, properties)]] : [];
      });
      return convert('_getFormData', Object.fromEntries(found));
    },
    setFormData(given) {
      if (typeof given !== 'object' || given === null || Array.isArray(given)) return;
      const values = convert('_setFormData', given);
      if (typeof values !== 'object' || values === null) return;
      for (const [name, properties] of Object.entries(values)) code.utilSetState(getNode(name), properties);
    },
    getEleHook: name => code.getEleHook(getNodeId(name) ?? name) ?? code.getEleHook(name),
  };
}
