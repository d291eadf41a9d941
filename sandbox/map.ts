import { crc32, deflateSync } from 'node:zlib';

export type MapQuery = { center: string; zoom: string; size: string; scale?: string; markers?: string; path?: string };

/** Colours of land, water and streets, the same three within the circle, its line, and the marker. */
const palette = Buffer.from('E8EFE6A9D3E8FFFFFF9FDED178CDD2AEE8E12298ACEE3333', 'hex');

/** Draws a grid of streets, with a marker or a circle in the middle. Returns a PNG, because React Native can't show SVG on Android. */
export function drawMap({ center, zoom, size, scale: density = '1', markers, path = '' }: MapQuery) {
  const scale = Number(density);
  const [width = 400, height = 200] = size.split('x').map(Number);
  const mercator = (lat: number) => Math.log(Math.tan(Math.PI / 4 + (lat * Math.PI) / 360)) / (2 * Math.PI);
  // The circle is a polygon that begins in the north.
  const north = Number(/\|(-?[\d.]+),/.exec(path)?.[1] ?? Number.NaN);
  const radius = (mercator(north) - mercator(Number.parseFloat(center))) * 256 * 2 ** Number(zoom);

  const colourAt = (x: number, y: number) => {
    const [right, down] = [x - width / 2, y - height / 2];
    if (markers && (Math.hypot(right, down + 14) < 8 || (down < 0 && down > -12 && Math.abs(right) < -down * 0.6))) return 7;
    const fromCircle = Math.hypot(right, down) - radius;
    if (Math.abs(fromCircle) < 1) return 6;
    const isStreet = (x + 40 * (1 - y / height)) % 60 < 5 || (y + 15 * (x / width)) % 45 < 5;
    const isWater = Math.hypot(x, (height - y) * 1.4) < height * 0.66;
    return (isStreet ? 2 : isWater ? 1 : 0) + (fromCircle < 0 ? 3 : 0);
  };
  // Each row begins with a zero, which means that it isn't filtered.
  const columns = width * scale + 1;
  const pixels = Array.from({ length: columns * height * scale }, (_, i) =>
    i % columns === 0 ? 0 : colourAt((i % columns) / scale, Math.floor(i / columns) / scale),
  );
  return Buffer.concat([
    Buffer.from('\x89PNG\r\n\x1a\n', 'latin1'),
    chunk('IHDR', Buffer.concat([uint32(width * scale), uint32(height * scale), Buffer.from([8, 3, 0, 0, 0])])),
    chunk('PLTE', palette),
    chunk('IDAT', deflateSync(Buffer.from(pixels))),
    chunk('IEND', Buffer.alloc(0)),
  ]);
}

function chunk(type: string, data: Buffer) {
  const content = Buffer.concat([Buffer.from(type), data]);
  return Buffer.concat([uint32(data.length), content, uint32(crc32(content))]);
}

function uint32(value: number) {
  const bytes = Buffer.alloc(4);
  bytes.writeUInt32BE(value);
  return bytes;
}
