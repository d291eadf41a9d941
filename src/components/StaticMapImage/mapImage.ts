import { googleApiKey, googleMapsUrl } from '../../utils/config';

type MapImage = {
  latitude: number;
  longitude: number;
  scale: number;
  zoom: number;
  height: number;
  width: number;
  withMarker: boolean;
  withCircle: boolean;
  typeMeasure: string;
  radius: number;
  isFromArdenic: boolean;
};

const circleColors = {
  own: { line: '0x2298ACFF', fill: '0x29C2AF60' },
  ardenic: { line: '0xFC3985', fill: '0xFE3E9133' },
};

/** Returns the image of a map from the map service. The separators in its URL aren't encoded. */
export function getMapImage({ latitude, longitude, scale, zoom, height, width, withMarker, withCircle, ...circle }: MapImage) {
  const center = `${latitude},${longitude}`;
  const { line, fill } = circleColors[circle.isFromArdenic ? 'ardenic' : 'own'];
  const parameters = [
    `center=${center}`,
    `scale=${scale}`,
    `zoom=${zoom}`,
    `size=${width}x${height}`,
    withMarker && `markers=color:red|${center}`,
    withCircle && `path=color:${line}|fillcolor:${fill}|weight:2${drawCircle(latitude, longitude, circle.typeMeasure, circle.radius)}`,
    `key=${googleApiKey}`,
  ];
  return { uri: `${googleMapsUrl}/maps/api/staticmap?${parameters.filter(Boolean).join('&')}` };
}

const EARTH_RADIUS = 6371;

/** Returns a circle as a polygon with a point every eight degrees, starting and ending in the north. */
export function drawCircle(latitude: number, longitude: number, unit: string, radius: number) {
  const φ1 = (latitude * Math.PI) / 180;
  const λ1 = (longitude * Math.PI) / 180;
  const δ = metresOf(unit, radius) / 1000 / EARTH_RADIUS;

  return Array.from({ length: 46 }, (_, index) => {
    const θ = (index * 8 * Math.PI) / 180;
    const φ2 = Math.asin(Math.sin(φ1) * Math.cos(δ) + Math.cos(φ1) * Math.sin(δ) * Math.cos(θ));
    const λ2 = λ1 + Math.atan2(Math.sin(θ) * Math.sin(δ) * Math.cos(φ1), Math.cos(δ) - Math.sin(φ1) * Math.sin(φ2));
    return `|${(φ2 * 180) / Math.PI},${(λ2 * 180) / Math.PI}`;
  }).join('');
}

const metresOf = (unit: string, radius: number) => (unit === 'km' ? radius * 1000 : unit === 'mi' ? (radius * 1000) / 0.621371 : 6000);

/** Metres per pixel on the equator at zoom 0, where the whole world is one tile of 256 pixels. */
const METRES_OF_PIXEL = 156_543;

/** Returns the closest zoom at which a map of this height shows the whole circle. */
export function zoomForCircle(latitude: number, unit: string, radius: number, height: number) {
  const metresOfPixel = METRES_OF_PIXEL * Math.cos((latitude * Math.PI) / 180);
  return Math.floor(Math.log2((metresOfPixel * height) / (2 * metresOf(unit, radius))));
}
