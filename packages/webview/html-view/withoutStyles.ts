/**
 * Removes style tags from HTML that was exported from a word processor, whose styles are meant for printing. A style
 * tag without a closing tag extends to the end, as in a browser. Otherwise unclosed tags would make the search slow.
 */
export const withoutStyles = (html: string) => html.replace(/<style\b[\s\S]*?(<\/style\s*>|$)/gi, '');
