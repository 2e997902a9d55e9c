/*
 * Checks that `isExternalLink` goes by the scheme at the start of an address, ignoring case and
 * leading spaces, and refuses relative addresses, anchors and null.
 */
import { isExternalLink } from './page';

test.each([
  ['https://a.example/b?c', true],
  [' HTTP://a.example', true],
  ['tel:027-80000000', true],
  ['mailto:a@b.example', true],
  ['javascript:alert(1)', false],
  ['java\nscript:alert(1)', false],
  ['intent://scan/#Intent;end', false],
  ['file:///sdcard/a', false],
  ['data:text/html,a', false],
  ['#top', false],
  ['/login', false],
  [null, false],
])('checks whether the link %j can be opened: %s', (address, openable) => {
  expect(isExternalLink(address)).toBe(openable);
});
