/*
 * Checks how `prepareNewsHtml` rewrites links and video tags, using a fixed page URL.
 */
import { prepareNewsHtml } from './newsHtml';

/**
 * The page is two folders deep, so links relative to the page and links relative to the root
 * resolve differently.
 */
const show = (page: string) => prepareNewsHtml(page, 'https://news.example/2027/01/page.html');

test.each([
  ['<img src="a.png">', 'src="https://news.example/2027/01/a.png"'],
  ["<a href='/files/b.pdf'>", "href='https://news.example/files/b.pdf'"],
  ['<img src="//cdn.example/c.png">', 'src="https://cdn.example/c.png"'],
  ['<a href="tel:4000000000">', 'href="tel:4000000000"'],
  ['<img src="data:image/png;base64,AA==">', 'src="data:image/png;base64,AA=="'],
  ['<img src="http://">', 'src="http://"'],
])('resolves the URL in %s against the URL of the original page', (page, expected) => {
  expect(show(page)).toContain(expected);
});

test('shows videos with controls, full width and without autoplay', () => {
  // Parsing the result checks what the DOM makes of the attributes, not just how the string is
  // written.
  const frame = document.createElement('div');
  frame.innerHTML = show(
    '<video autoplay style="width: 900px" src="a.mp4"></video><video><source src="b.mp4"></video>',
  );
  const videos = [...frame.querySelectorAll('video')];

  expect(videos.map(video => [video.controls, video.autoplay, video.style.width])).toEqual([
    [true, false, '100%'],
    [true, false, '100%'],
  ]);
  expect(videos[0].src).toBe('https://news.example/2027/01/a.mp4');
  expect(frame.querySelector('source')?.src).toBe('https://news.example/2027/01/b.mp4');
});
