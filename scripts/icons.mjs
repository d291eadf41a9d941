import { existsSync, readFileSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { preparePackages, stop } from './prepare.mjs';

preparePackages();
const { SVGPathData } = await import('svg-pathdata');
const { default: svg2ttf } = await import('svg2ttf');

/** Builds the icon font and its map of code points from the drawings listed in `assets/icons/drawings.json`. */

const folder = 'uikit/src/Icon';
const em = 512;
/** Icon sets. `box` is the size of their view box, and `size` the part of it that fills the font's height. */
const sets = {
  'fontawesome-free': { folder: 'node_modules/@fortawesome/fontawesome-free', box: 512, size: 512 },
  phosphor: { folder: 'node_modules/@phosphor-icons/core', box: 256, size: 216 },
};

const drawings = JSON.parse(readFileSync('assets/icons/drawings.json', 'utf8'));
const names = Object.keys(drawings);
const codePoint = (index) => 0xe900 + index;

const map = `${JSON.stringify(Object.fromEntries(names.map((name, i) => [name, codePoint(i)])), null, 2)}\n`;

if (process.argv.includes('--check')) {
  // Only compares the names and their order, not the drawings.
  if (map !== readFileSync(join(folder, 'glyphs.json'), 'utf8')) stop('The icon font is older than its drawings: run "npm run icons".');
} else {
  writeFileSync(join(folder, 'glyphs.json'), map);
  writeFileSync(join(folder, 'icomoon.ttf'), svg2ttf(svgFont(), { ts: 0 }).buffer);
  console.info(`${names.length} icons`);
}

function svgFont() {
  const glyphs = names.map((name, i) => {
    const { d, width } = outline(drawings[name]);
    return `<glyph glyph-name="icon${i}" unicode="&#${codePoint(i)};" horiz-adv-x="${width}" d="${d}"/>`;
  });
  return `<svg xmlns="http://www.w3.org/2000/svg"><defs><font id="icomoon" horiz-adv-x="${em}"><font-face font-family="icomoon" units-per-em="${em}" ascent="${em}" descent="0"/>${glyphs.join('')}</font></defs></svg>`;
}

/** Converts a drawing to a glyph that is as high as the font and as wide as the drawn shape. */
function outline(drawing) {
  const { file, box, size } = source(drawing);
  const path = readFileSync(file, 'utf8').match(/ d="([^"]+)"/)?.[1];
  const scale = em / size;
  const glyph = new SVGPathData(path)
    .toAbs()
    .translate(0, -box / 2)
    .scale(scale, -scale)
    .translate(0, em / 2);
  const { minX, maxX } = glyph.getBounds();
  return { d: glyph.translate(-minX, 0).round(1).encode(), width: Math.round(maxX - minX) };
}

function source(drawing) {
  const [set, weight, name] = drawing.startsWith('phosphor/') ? drawing.split('/') : ['fontawesome-free', ...drawing.split('/')];
  const inSet = set === 'phosphor' ? join('assets', weight, weight === 'regular' ? name : `${name}-${weight}`) : join('svgs', weight, name);
  const file = join(sets[set].folder, `${inSet}.svg`);
  if (!existsSync(file)) stop(`There is no drawing "${drawing}": choose one of ${sets[set].folder}.`);
  return { file, ...sets[set] };
}
