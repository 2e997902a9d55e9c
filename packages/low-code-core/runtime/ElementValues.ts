import { correctBindPath, getObjByPath, getPath, setObjByPath } from '../schema/paths';
import { getOwnProperty, isRecord, setOwnProperty } from '../schema/records';
import { findSchema } from '../schema/tree';
import { isCodeExpression, type NodeEvents, type SchemaNode, type Values } from '../schema/types';
import type { ElementHandleRef } from './context';
import { PageCode } from './PageCode';

/** Variables for the nodes inside a loop: the item and its index, under the names that the repeated node defines. */
export type LoopContext = Values & { _loop?: { value?: unknown; loopKey?: string; loopIdx?: string } };

type Names = string | string[];
type LoopItem = { list: unknown[]; position: number; item: Values | undefined };

/** Reads and writes the values of a page's elements. */
export abstract class ElementValues extends PageCode {
  utilGetValue(node?: SchemaNode, names?: Names, loop?: LoopContext) {
    return node && readProperties(names, name => this.utilGetItemValue(node, name, loop));
  }

  utilGetSchemaValue(node?: SchemaNode, names?: Names, loop?: LoopContext) {
    return node && readProperties(names, name => this.utilGetSchemaItemValue(node, name, loop));
  }

  utilGetItemValue(node: SchemaNode, path: string, loop?: LoopContext) {
    const written = getObjByPath(node.props, path);
    if (isCodeExpression(written)) return this.runNode(written, loop);
    const looped = isLoop(loop) && this.getLoopState(node, loop, path);
    return looped ? looped.value : this.getLocalValue(node, path, written);
  }

  /** Like `utilGetItemValue`, but reads a field of the node itself, such as `render`, instead of a property. */
  utilGetSchemaItemValue(node: SchemaNode, path: string, loop?: LoopContext) {
    const written = getObjByPath(node, path);
    return isCodeExpression(written) ? this.runNode(written, loop) : this.getLocalValue(node, path, written);
  }

  private getLocalValue(node: SchemaNode, path: string, written: unknown) {
    const local = getOwnProperty(getOwnProperty(this.state, node.id ?? ''), path);
    if (local !== undefined && local !== null) return local;
    const value = this.runVarCode(written, undefined, true);
    return typeof value === 'function' || (typeof value === 'object' && value !== null) ? written : value;
  }

  /**
   * Reads a form element's value from the list item that the element was rendered for. Undefined if the property isn't
   * stored in the item.
   */
  getLoopState(node: SchemaNode, loop: LoopContext, property: string): { value: unknown } | undefined {
    const fieldName = node.props?.fieldName;
    const loopItem = property === 'value' && fieldName ? this.getLoopItem(loop) : undefined;
    return loopItem && fieldName ? { value: getOwnProperty(loopItem.item, fieldName) } : undefined;
  }

  private getLoopItem({ _loop, ...loop }: LoopContext): LoopItem | undefined {
    const list = this.runNode(_loop?.value);
    const position = loop[_loop?.loopIdx ?? 'index'];
    if (!Array.isArray(list) || typeof position !== 'number') return undefined;
    const item = list[position] ?? undefined;
    return item === undefined || isRecord(item) ? { list, position, item } : undefined;
  }

  utilSetState(node?: SchemaNode, values?: Values, loop?: LoopContext) {
    if (!node || !values) return;
    const common: Values = {};
    const local: Values = {};
    for (const [property, value] of Object.entries(values)) {
      if (isLoop(loop) && this.setLoopState(node, loop, common, property, value)) continue;
      const written = getObjByPath(node.props, property);
      if (isCodeExpression(written)) this.writeCommon(common, written.value, value);
      else setOwnProperty(local, property, value);
    }
    this.setState(common);
    if (Object.keys(local).length) this.context.setCompState({ [node.id ?? '']: local });
  }

  /**
   * Stores an element's value in the list item that the element was rendered for. Returns false if the property isn't
   * stored in the item.
   */
  setLoopState(node: SchemaNode, loop: LoopContext, common: Values, property: string, value: unknown) {
    const path = getPathInItem(node, loop, property);
    const loopItem = path ? this.getLoopItem(loop) : undefined;
    if (!loopItem) return false;

    const item = loopItem.item ?? {};
    setObjByPath(item, path, value);
    loopItem.list[loopItem.position] = item;
    const source = loop._loop?.value;
    if (isCodeExpression(source)) this.writeCommon(common, source.value, [...loopItem.list]);
    else common._forceupdateKey_ = Math.random();
    return true;
  }

  /**
   * Adds a value to `changes`, which are merged into the page's common state later. `path` is a binding such as
   * "state.form.name".
   */
  private writeCommon(changes: Values, path: string, value: unknown) {
    const bound = correctBindPath(path);
    const key = getPath(bound)[1];
    if (!key) return;
    const state = { [key]: getOwnProperty(Object.hasOwn(changes, key) ? changes : this.state.common, key) };
    setObjByPath({ state }, bound, value);
    setOwnProperty(changes, key, getOwnProperty(state, key));
  }

  _$(id: string) {
    if (!id) return undefined;
    const selectNode = () => findSchema(this.schema, id)[0];
    return {
      getValue: (names: Names = 'value') => this.utilGetValue(selectNode(), names),
      setValue: (values: Values) => this.utilSetState(selectNode(), values),
    };
  }

  _utilMountEle(node?: SchemaNode, holder?: ElementHandleRef) {
    if (node?.id && isRecord(holder)) this.eleInstance.set(node.id, holder);
  }

  _utilUnmountEle(node?: SchemaNode) {
    if (node?.id) this.eleInstance.delete(node.id);
  }

  _utilExecEle(node?: SchemaNode, operation?: string) {
    const handle = this.getEleHook(node?.id ?? '');
    const run = operation && isRecord(handle) ? handle[operation] : undefined;
    if (typeof run === 'function') run.call(handle);
  }

  _utilExecEvents(node?: SchemaNode, event?: string, payload?: unknown, extras?: Values) {
    if (!node || !event) return;
    const events = (getObjByPath(node.props, event) as NodeEvents | undefined)?.events;
    if (!Array.isArray(events)) return;
    for (const { name, args } of events) {
      this.execAction(name, { ...extras, args: this.runVarCode(args) || {} }, payload);
    }
  }
}

function readProperties(names: Names | undefined, read: (name: string) => unknown) {
  if (!names) return undefined;
  const readSafely = (name: string) => {
    try {
      return read(name);
    } catch {
      // Reading the state can fail, since untrusted page code may have stored objects that throw when they are read.
      return undefined;
    }
  };
  return Array.isArray(names) ? Object.fromEntries(names.map(name => [name, readSafely(name)])) : readSafely(names);
}

const isLoop = (loop?: LoopContext): loop is LoopContext =>
  isCodeExpression(loop?._loop?.value) || Array.isArray(loop?._loop?.value);

function getPathInItem({ props }: SchemaNode, { _loop }: LoopContext, property: string) {
  const written = getObjByPath(props, property);
  if (isCodeExpression(written)) {
    const [first, ...rest] = getPath(correctBindPath(written.value));
    if (first === (_loop?.loopKey ?? 'item')) return rest.join('.');
  }
  return property === 'value' ? props?.fieldName : undefined;
}
