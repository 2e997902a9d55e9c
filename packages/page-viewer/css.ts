import type { SchemaNode } from '@pelloq/low-code-core';

/** Returns the CSS class of a node. */
export const getClassName = (node: SchemaNode) => (node.id ? `_css_${node.id}` : '');

/** Replaces the placeholder ":main" in a node's CSS, which refers to the node itself. */
export const replaceCss = (css: string | undefined, text: string) => (css ?? '').replaceAll(':main', text);

/** Adds a node's style sheet to the document. Does nothing on phones, which have no document. */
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
