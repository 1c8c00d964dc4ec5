import { readFileSync } from 'node:fs';
import { createRequire } from 'node:module';
import sharp from 'sharp';

const font = readFileSync(
  createRequire(import.meta.url).resolve(
    '@fontsource-variable/archivo/files/archivo-latin-standard-normal.woff2',
  ),
).toString('base64');

/** A page of the browser's that draws pieces of SVG, one after the other, as pixels. */
export async function openEasel(browser) {
  const page = await browser.newPage();
  await page.setContent(
    `<style>@font-face{font-family:Archivo;src:url(data:font/woff2;base64,${font});font-weight:100 900;font-stretch:62% 125%}
      body{margin:0}svg{display:block}</style><div id="art"></div><p style="font:900 9px Archivo;font-stretch:62%;position:absolute;top:-99px">f</p>`,
  );
  await page.evaluate(() => document.fonts.ready);

  return async function draw(art, [w, h], density) {
    // Drawn twice as large as needed and scaled down: filters leave jagged edges at their own resolution.
    const [W, H] = [w, h].map(v => Math.round(v * density * 2));
    await page.setViewportSize({ width: W, height: H });
    await page.evaluate(svg => {
      document.getElementById('art').innerHTML = svg;
    }, `<svg xmlns="http://www.w3.org/2000/svg" width="${W}" height="${H}" viewBox="0 0 ${w} ${h}">${art}</svg>`);
    const shot = await page.screenshot({ omitBackground: true });
    return sharp(shot).resize(Math.round(W / 2), Math.round(H / 2), { kernel: 'lanczos3' });
  };
}
