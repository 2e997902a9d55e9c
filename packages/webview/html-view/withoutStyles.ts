/**
 * For texts out of a word processor, whose styles were made for a printed page. As in a browser, a style without an end takes
 * the rest: looked for in vain from each beginning, an end would hold the app up.
 */
export const withoutStyles = (html: string) => html.replace(/<style\b[\s\S]*?(<\/style\s*>|$)/gi, '');
