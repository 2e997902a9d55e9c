/*
 * Renders HTML and SVG from the sample lists in a Chromium page and writes the results to the
 * neighbouring `files` directory. A single page passes through the steps in turn: pictures as
 * screenshots, then the video, then documents loaded from HTML files beside the script. Since its
 * viewport is shared state, each screenshot step sets the size it needs first. The drawing
 * functions only return markup, and the browser turns it into pixels.
 */
import { mkdirSync, readFileSync, writeFileSync } from 'node:fs';
import { dirname, join, parse } from 'node:path';
import { chromium, type Page } from '@playwright/test';
import { banners, buildingSites, certificates, tiles } from './pictures';

/** Creates the sandbox's pictures, video and documents. Run it with `CHROMIUM=... npx tsx sandbox/art/draw.ts`. */
async function createAllFiles() {
  // Without `CHROMIUM` the path is undefined and Playwright picks its own browser. The browser
  // must support H.264 in MP4, or creating the recorder in `recordVideo` throws.
  const browser = await chromium.launch({ executablePath: process.env.CHROMIUM });
  // Sizes below are CSS pixels, so a 44 × 44 icon becomes a PNG of 132 × 132 pixels.
  const page = await browser.newPage({ deviceScaleFactor: 3 });

  const draw = async (name: string, width: number, height: number, html: string) => {
    const path = getOutputPath(name);
    // The screenshot covers just the viewport, and `100vh` in the stylesheet resolves to this
    // height.
    await page.setViewportSize({ width, height });
    await page.setContent(`<style>${stylesheet}</style>${html}`);
    // Keeps the area outside a tile's rounded corners transparent in PNG files. Playwright rejects
    // `quality` for PNG, so only JPEG files get it; spreading `false` adds nothing.
    await page.screenshot({ path, omitBackground: true, ...(name.endsWith('.jpg') && { quality: 80 }) });
  };

  for (const { name, icon, colour } of tiles) {
    await draw(`icons/${name}.png`, 44, 44, `<div class="tile" style="--colour: ${colour}">${glyph(icon)}</div>`);
  }
  for (const { name, title, text, icon, colours, height = 100 } of banners) {
    const content = `<h1>${title}</h1><p>${text}</p>${glyph(icon)}`;
    await draw(
      `banners/${name}.jpg`,
      343,
      height,
      `<div class="banner" style="--colours: ${colours}">${content}</div>`,
    );
  }
  for (const { name, sky, floors, crane } of buildingSites) {
    await draw(`photos/${name}.jpg`, 400, 300, buildingSite(sky, floors, crane));
  }
  for (const { name, title, colour } of certificates) {
    const lines = ['企业名称：湖北恒泽建材有限公司', '法定代表人：陈立新', '住所：湖北省武汉市江夏区文化大道128号'];
    const text = lines.map(line => `<p>${line}</p>`).join('');
    const content = `<div class="certificate" style="--colour: ${colour}"><h1>${title}</h1>${text}<i>发证机关</i></div>`;
    await draw(`certificates/${name}.jpg`, 300, 400, content);
  }
  writeFileSync(getOutputPath('videos/site.mp4'), await recordVideo(page));

  // The base name selects the HTML source, so `prices.xlsx` is drawn from `prices.html`. It gets
  // only the preview `prices.xlsx.jpg` here, while the PDF names get a document as well.
  for (const name of ['tender-document.pdf', 'contract.pdf', 'prices.xlsx']) {
    await page.setViewportSize({ width: 390, height: 800 });
    await page.goto(`file://${join(__dirname, `${parse(name).name}.html`)}`);
    if (name.endsWith('.pdf')) {
      await page.pdf({ path: getOutputPath(`documents/${name}`), format: 'A4', printBackground: true });
    }
    // The preview page displays documents as images of their pages, because a frame inside the app can't open a PDF
    // viewer.
    await page.screenshot({ path: getOutputPath(`documents/${name}.jpg`), fullPage: true, quality: 60 });
  }
  await browser.close();
}

function getOutputPath(name: string) {
  const path = join(__dirname, '../files', name);
  mkdirSync(dirname(path), { recursive: true });
  return path;
}

/** Records a six-second video of a crane that moves its load across a building site. */
async function recordVideo(page: Page) {
  const [site] = buildingSites;
  // The callback runs in the browser and can't reach this module's variables. The picture
  // therefore goes in as an argument, and the video comes back as a plain array of numbers.
  const bytes = await page.evaluate(
    async picture => {
      const [width, height] = [640, 480];
      const canvas = Object.assign(document.createElement('canvas'), { width, height });
      const context = canvas.getContext('2d') as CanvasRenderingContext2D;
      const ground = new Image();
      // The encoding is needed because a bare `#` in the SVG's colours would end the data URL.
      ground.src = `data:image/svg+xml,${encodeURIComponent(picture)}`;
      await ground.decode();

      const type = 'video/mp4;codecs=avc1.42E01E';
      const recorder = new MediaRecorder(canvas.captureStream(20), { mimeType: type, videoBitsPerSecond: 200_000 });
      // Without a time slice, `start` delivers the whole recording in one event after `stop`, so
      // the first event is enough.
      const recorded = new Promise<Blob>(resolve => {
        recorder.ondataavailable = event => resolve(event.data);
      });
      recorder.start();
      const start = performance.now();
      // The position follows the clock instead of a frame count, so the speed stays the same on a
      // slow machine.
      for (let seconds = 0; seconds < 6; seconds = (performance.now() - start) / 1000) {
        // Repainting the whole picture erases the load from the previous frame.
        context.drawImage(ground, 0, 0, width, height);
        // The 400-unit picture is enlarged 1.6 times, so the crane's arm at height 40 lies at 64,
        // where the rope starts. The rope moves from 210 to about 402, short of the arm's end at
        // (112 + 150) × 1.6 = 419.
        const x = 210 + seconds * 32;
        context.fillStyle = '#6c6a66';
        context.fillRect(x, 64, 3, 60);
        context.fillRect(x - 20, 124, 43, 14);
        await new Promise(requestAnimationFrame);
      }
      recorder.stop();
      return [...new Uint8Array(await (await recorded).arrayBuffer())];
    },
    buildingSite(site.sky, [5, 7, 3, 5], site.crane, false),
  );
  return Buffer.from(bytes);
}

/**
 * Returns the SVG source for inlining, which lets rules such as `.tile svg` size the glyph. An
 * unknown name throws.
 */
const glyph = (name: string) =>
  readFileSync(require.resolve(`@phosphor-icons/core/assets/fill/${name}-fill.svg`), 'utf8');

/**
 * Later shapes cover earlier ones: houses stand in front of the crane, and the soil hides their
 * lower edge. Pass `hasLoad` as false when the load is drawn separately, as the video does.
 */
function buildingSite(sky: string, floors: number[], crane: number, hasLoad = true) {
  const ground = 262;
  const houses = floors.map((count, index) => {
    // Leaves room for four houses: the last starts at 20 + 3 × 96 = 308 and ends at 386 of 400.
    const left = 20 + index * 96;
    const rows = Array.from({ length: count }, (_, floor) => {
      const top = ground - (floor + 1) * 22;
      // The top floor is still a shell, so its windows show the sky.
      const isShell = floor === count - 1;
      const windows = [10, 32, 54].map(
        x => `<rect x="${left + x}" y="${top + 6}" width="14" height="11" fill="${isShell ? sky : '#5b7f9d'}"/>`,
      );
      const wall = isShell ? '#b9a48c' : '#d9d3c8';
      return `<rect x="${left}" y="${top}" width="78" height="22" fill="${wall}" stroke="#a09a8e"/>${windows.join('')}`;
    });
    return rows.join('');
  });
  const mast = `M${crane} ${ground}V40M${crane - 34} 40H${crane + 150}M${crane} 18L${crane + 130} 40M${crane} 18L${crane - 30} 40M${crane} 40V18`;
  const load = `<path d="M${crane + 110} 40V92" stroke="#6c6a66" stroke-width="2"/><rect x="${crane + 96}" y="92" width="28" height="10" fill="#6c6a66"/>`;
  return `<svg xmlns="http://www.w3.org/2000/svg" width="400" height="300" viewBox="0 0 400 300"><rect width="400" height="300" fill="${sky}"/>
    <path d="M0 210L70 170L150 205L240 160L330 200L400 175V300H0Z" fill="#fff" opacity=".35"/>
    <path d="${mast}" stroke="#e0932f" stroke-width="5" fill="none"/>
    ${hasLoad ? load : ''}${houses.join('')}
    <path d="M0 ${ground}H400V300H0Z" fill="#a98c66"/><path d="M0 278Q120 268 400 284V300H0Z" fill="#94784f"/></svg>`;
}

/**
 * Colours differ per picture and arrive as the custom properties `--colour` and `--colours` on the
 * outer element.
 */
const stylesheet = `
  body { margin: 0; font-family: "Noto Sans CJK SC", sans-serif }
  .tile { width: 44px; height: 44px; border-radius: 12px; display: grid; place-items: center; color: #fff;
    background: linear-gradient(160deg, color-mix(in srgb, var(--colour) 78%, #fff), var(--colour)) }
  .tile svg { width: 27px }
  .banner { height: 100vh; padding: 22px 20px; box-sizing: border-box; color: #fff; position: relative; overflow: hidden;
    background: linear-gradient(105deg, var(--colours)) }
  .banner h1 { margin: 0; font-size: 19px; line-height: 30px }
  .banner p { margin: 0; font-size: 12px; opacity: .9 }
  .certificate { height: 100vh; padding: 46px 32px; box-sizing: border-box; position: relative; color: #333;
    background: #fffdf5; border: 10px double var(--colour) }
  .certificate h1 { margin: 0 0 44px; font-size: 21px; text-align: center; color: var(--colour) }
  .certificate p { margin: 0 0 14px; font-size: 13px; line-height: 21px }
  .certificate i { position: absolute; right: 30px; bottom: 36px; width: 76px; height: 76px; display: grid;
    place-items: center; border: 3px solid #d33; border-radius: 50%; font: 13px "Noto Sans CJK SC"; color: #d33;
    transform: rotate(-12deg); opacity: .8 }
  .banner svg { position: absolute; width: 120px; right: 6px; bottom: -22px; opacity: .28 }
`;

createAllFiles();
