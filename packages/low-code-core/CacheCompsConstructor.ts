/** Cache of the components that a page has loaded, by element name. */
export class CacheCompsConstructor<Component = unknown> {
  components = new Map<string, Component>();

  add(name?: string | number, component?: Component) {
    if (name && component) this.components.set(String(name), component);
  }

  get(name?: string | number) {
    return this.components.get(String(name));
  }

  del(name?: string | number) {
    this.components.delete(String(name));
  }

  toList() {
    return [...this.components.values()];
  }

  clear() {
    this.components.clear();
  }
}
