/** Corners of the coast as "latitude longitude", all the way round the water. */
type Shore = readonly (readonly [number, number])[];

/**
 * Runs down the western shore from 19.6, round the southern tip at 18.889, up the harbour side to
 * 19.2, over the narrow head of the creek and down its far bank to 18.5. The last two corners, at
 * longitude 71.6, close the shape through open sea. The order is the outline: a corner put in the
 * wrong place makes the shore cross itself. The first corner isn't repeated at the end.
 */
const mumbaiAndItsCreek: Shore = [
  [19.6, 72.72],
  [19.47, 72.755],
  [19.39, 72.795],
  [19.33, 72.805],
  [19.305, 72.788],
  [19.235, 72.775],
  [19.19, 72.79],
  [19.15, 72.785],
  [19.137, 72.799],
  [19.125, 72.808],
  [19.11, 72.8205],
  [19.09, 72.8238],
  [19.072, 72.8195],
  [19.056, 72.8188],
  [19.04, 72.8155],
  [19.046, 72.828],
  [19.043, 72.837],
  [19.03, 72.8362],
  [19.019, 72.8285],
  [19.0255, 72.8155],
  [19.009, 72.8125],
  [18.992, 72.8112],
  [18.98, 72.8075],
  [18.968, 72.8025],
  [18.953, 72.7935],
  [18.9405, 72.7905],
  [18.945, 72.799],
  [18.955, 72.808],
  [18.9545, 72.816],
  [18.944, 72.8226],
  [18.932, 72.822],
  [18.9245, 72.8185],
  [18.917, 72.8195],
  [18.908, 72.8085],
  [18.897, 72.807],
  [18.889, 72.811],
  [18.893, 72.817],
  [18.91, 72.8255],
  [18.9215, 72.8358],
  [18.934, 72.8425],
  [18.96, 72.8535],
  [18.985, 72.8575],
  [19.001, 72.863],
  [19.004, 72.878],
  [18.999, 72.9],
  [18.994, 72.925],
  [19.004, 72.949],
  [19.03, 72.955],
  [19.06, 72.953],
  [19.1, 72.966],
  [19.15, 72.981],
  [19.2, 72.986],
  [19.2, 72.992],
  [19.15, 72.996],
  [19.1, 72.992],
  [19.07, 72.985],
  [19.04, 72.982],
  [19.015, 73.005],
  [18.985, 73.015],
  [18.955, 72.985],
  [18.95, 72.945],
  [18.885, 72.925],
  [18.82, 72.95],
  [18.75, 72.9],
  [18.65, 72.87],
  [18.5, 72.9],
  [18.5, 71.6],
  [19.6, 71.6],
];

/**
 * From north to south along the shore, then back through two corners at longitude 81.5, far out at
 * sea, so that the water lies inside the ring.
 */
const chennai: Shore = [
  [13.6, 80.33],
  [13.2, 80.325],
  [13.1, 80.298],
  [13.05, 80.285],
  [13, 80.274],
  [12.9, 80.256],
  [12.6, 80.2],
  [12.6, 81.5],
  [13.6, 81.5],
];

/**
 * Each coast stays a ring of its own, since one joined list would run an edge across the land
 * between them.
 */
export const seas: readonly Shore[] = [mumbaiAndItsCreek, chennai];

/**
 * The middle is in degrees but the reach in kilometres, so one has to be converted before they are
 * combined. A degree of latitude is about 111 km: a reach of 5 to the north is some 0.045 degrees.
 */
export interface Green {
  name: string;
  kind: 'park' | 'lake';
  lat: number;
  lon: number;
  /** Kilometres from the middle to the edge: east and west, north and south. */
  reach: readonly [number, number];
}

/**
 * The last two numbers are gathered into `reach`, east and west first. The tuple type makes a row
 * with one number, or three, fail to compile.
 */
const green = (
  kind: Green['kind'],
  name: string,
  lat: number,
  lon: number,
  ...reach: [number, number]
): Green => ({ kind, name, lat, lon, reach });

/**
 * Tulsi Lake lies within the reach of the national park and stands after it, so whatever paints in
 * this order puts the water on top of the park.
 */
export const greens: readonly Green[] = [
  green('park', 'Sanjay Gandhi National Park', 19.228, 72.915, 3.4, 5),
  green('park', 'Aarey Colony', 19.153, 72.884, 1.6, 1.9),
  green('park', 'Shivaji Park', 19.0268, 72.838, 0.13, 0.19),
  green('park', 'Mahalaxmi Racecourse', 18.9835, 72.8195, 0.4, 0.55),
  green('park', 'Oval Maidan', 18.9278, 72.8302, 0.1, 0.32),
  green('park', 'Joggers Park', 19.0655, 72.8228, 0.1, 0.1),
  green('park', 'Mahim Nature Park', 19.0535, 72.8625, 0.25, 0.2),
  green('lake', 'Powai Lake', 19.1285, 72.9045, 0.95, 0.5),
  green('lake', 'Vihar Lake', 19.147, 72.9085, 0.8, 1.1),
  green('lake', 'Tulsi Lake', 19.1905, 72.9175, 0.6, 0.5),
  green('park', 'Cubbon Park', 12.9765, 77.5945, 0.55, 0.65),
  green('park', 'Lalbagh', 12.949, 77.5855, 0.62, 0.6),
  green('park', 'Bannerghatta Forest', 12.8, 77.57, 3, 4.5),
  green('lake', 'Ulsoor Lake', 12.9825, 77.6165, 0.34, 0.45),
  green('lake', 'Sankey Tank', 13.0095, 77.574, 0.2, 0.3),
  green('lake', 'Hebbal Lake', 13.0465, 77.5855, 0.5, 0.35),
  green('lake', 'Agara Lake', 12.9212, 77.6418, 0.4, 0.28),
  green('lake', 'Bellandur Lake', 12.9365, 77.666, 1.3, 0.6),
  green('lake', 'Madiwala Lake', 12.906, 77.617, 0.45, 0.6),
  green('lake', 'Varthur Lake', 12.943, 77.737, 0.85, 0.7),
  green('lake', 'Hussain Sagar', 17.4235, 78.4738, 1.1, 1.5),
  green('park', 'Lodhi Gardens', 28.593, 77.219, 0.4, 0.4),
  green('park', 'Guindy National Park', 13.003, 80.23, 0.9, 0.9),
];
