import type { SchemaNode } from '@pelloq/low-code-core';

/** Names a node in style sheets. */
export const getClassName = (node: SchemaNode) => (node.id ? `_css_${node.id}` : '');

/** In a node's own texts ":main" stands for the node. */
export const replaceCss = (css: string | undefined, text: string) => (css ?? '').replaceAll(':main', text);

/** Adds a node's style sheet to a document; the phone has none. */
export function injectCss(doc?: Document, className?: string, css?: string) {
  if (!doc || !className || !css) return;
  let element = doc.getElementById(className);
  if (!element) {
    element = doc.createElement('style');
    element.id = className;
    doc.head.append(element);
  }
  element.textContent = replaceCss(css, `.${className}`);
}

export function unMountCss(doc: Document | undefined, node: SchemaNode) {
  const className = getClassName(node);
  if (className) doc?.getElementById(className)?.remove();
}
