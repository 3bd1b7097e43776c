/**
 * Draws the help center’s pictures as SVG strings, each with a description in French and English.
 * `box` and `tick` return fragments, and `drawing` joins them on a pale background of 720 by 240.
 * SVG paints in document order, so a later shape covers an earlier one: the order of the arguments
 * is the stacking order.
 */
const [PAPER, PALE, STRONG, GREEN, WARM] = ['#ffffff', '#e9edf5', '#3d5aa9', '#4fae8b', '#f2b35e']

const box = (x: number, y: number, width: number, height: number, fill: string, radius = 12) =>
  `<rect x="${x}" y="${y}" width="${width}" height="${height}" rx="${radius}" fill="${fill}"/>`
/**
 * Centred on the point given: a square of 64 with a radius of 32 is a circle. With (436, 180), the
 * box starts at (404, 148) and the stroke runs from (422, 180) through (432, 190) to (450, 170).
 */
const tick = (x: number, y: number) =>
  box(x - 32, y - 32, 64, 64, GREEN, 32) +
  `<path d="M${x - 14} ${y}l10 10 18-20" fill="none" stroke="${PAPER}" stroke-width="7" stroke-linecap="round" stroke-linejoin="round"/>`
/**
 * The background comes first, or it would hide the shapes. What lies outside the view box is cut
 * off, as with the fingertip in "lens", which reaches down to 280.
 */
const drawing = (...shapes: string[]) =>
  `<svg xmlns="http://www.w3.org/2000/svg" width="720" height="240" viewBox="0 0 720 240">${box(0, 0, 720, 240, PALE, 24)}${shapes.join('')}</svg>`

/**
 * A body’s "! " line and a film’s `picture` name these ids, so renaming one breaks them. In
 * "glasses", the second box of each pair leaves a rim of 12 around it; the bridge spans 344 to
 * 376, exactly from one inner edge to the other.
 */
export const pictures = [
  {
    id: 'shares',
    fr: 'Le prix d’un soin en trois parts, celles de la Sécurité sociale, de Kivo et la vôtre',
    en: 'The price of care in three shares: Social Security’s, Kivo’s and yours',
    svg: drawing(box(72, 88, 200, 64, GREEN), box(280, 88, 280, 64, STRONG), box(568, 88, 80, 64, WARM)),
  },
  {
    id: 'paper',
    fr: 'Un document entier et lisible',
    en: 'A document that is whole and easy to read',
    svg: drawing(
      box(284, 28, 152, 184, PAPER),
      box(308, 56, 64, 14, STRONG),
      ...[92, 120, 148].map((y) => box(308, y, 104, 10, PALE)),
      tick(436, 180),
    ),
  },
  {
    id: 'card',
    fr: 'Votre carte Kivo',
    en: 'Your Kivo card',
    svg: drawing(
      box(236, 44, 248, 152, STRONG, 18),
      box(260, 76, 48, 36, WARM, 8),
      box(260, 152, 128, 12, PAPER),
      tick(484, 180),
    ),
  },
  {
    id: 'glasses',
    fr: 'Une paire de lunettes',
    en: 'A pair of glasses',
    svg: drawing(
      box(344, 96, 32, 12, STRONG, 6),
      ...[212, 364].flatMap((x) => [box(x, 72, 144, 96, STRONG, 44), box(x + 12, 84, 120, 72, PAPER, 34)]),
    ),
  },
  {
    id: 'lens',
    fr: 'Une lentille au bout d’un doigt',
    en: 'A contact lens on a fingertip',
    svg: drawing(
      box(324, 120, 72, 160, WARM, 36),
      box(344, 132, 32, 36, PAPER, 16),
      `<path d="M296 68q64 76 128 0q-4 56-64 56t-64-56z" fill="${STRONG}" fill-opacity=".7"/>`,
    ),
  },
  {
    id: 'berries',
    fr: 'Des baies et une pièce d’un euro',
    en: 'Berries and a one-euro coin',
    svg: drawing(
      ...[
        [196, 132],
        [252, 132],
        [224, 84],
      ].map(([x = 0, y = 0]) => box(x, y, 52, 52, STRONG, 26)),
      `<path d="M250 88q4-34 40-36q-4 32-40 36z" fill="${GREEN}"/>`,
      box(344, 112, 40, 10, STRONG, 5),
      box(344, 132, 40, 10, STRONG, 5),
      box(420, 72, 112, 112, WARM, 56),
      `<path d="M498 104q-34-10-36 24t36 24M446 120h36M446 136h36" fill="none" stroke="${PAPER}" stroke-width="9" stroke-linecap="round"/>`,
    ),
  },
  {
    id: 'parcel',
    fr: 'Deux colis de tailles différentes',
    en: 'Two parcels of different sizes',
    svg: drawing(
      box(228, 76, 152, 124, WARM),
      box(288, 76, 32, 52, PAPER, 4),
      box(396, 120, 96, 80, GREEN),
      box(434, 120, 20, 34, PAPER, 4),
    ),
  },
]
