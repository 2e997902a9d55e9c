/**
 * Removes style tags, since HTML that was exported from a word processor contains styles for printing. A style tag
 * without a closing tag extends to the end, as in a browser. This also keeps the search fast for HTML with many
 * unclosed tags.
 */
export const stripStyleTags = (html: string) => html.replace(/<style\b[\s\S]*?(<\/style\s*>|$)/gi, '');
