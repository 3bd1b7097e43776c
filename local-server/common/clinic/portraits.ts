/**
 * Draws a professional as a flat SVG face from a small table. An id picks a row of colours and a
 * hair outline, and one shared template puts them on a 96 by 96 grid. An id without a row gives
 * undefined, which callers have to handle.
 */
const LONG = 'M27 46c0-19 9-28 21-28s21 9 21 28v24H27z'
/**
 * This outline ends at y = 60, LONG at 70 and SHORT at 44, while the face spans 25 to 63, so the
 * cut decides how far hair shows beside it.
 */
const BOB = 'M27 44c0-17 9-26 21-26s21 9 21 26v10q0 6-6 6H33q-6 0-6-6z'
const SHORT = 'M30 44c-3-17 6-25 18-25s21 8 18 25z'

const looks: Record<string, [ground: string, skin: string, hair: string, cut: string, top: string]> = {
  'ma-1': ['#dfe3ff', '#f2c9a8', '#8a8792', BOB, '#ffffff'],
  'ma-2': ['#d9f2e6', '#c68d63', '#2f2623', SHORT, '#3f9a78'],
  'ma-3': ['#ffe1ec', '#e9b68f', '#4a2c22', LONG, '#7a62d1'],
  'ma-4': ['#ffe9cf', '#f0c4a4', '#7b5738', SHORT, '#3d5aa9'],
  'ma-5': ['#e4f4d2', '#8f5d3f', '#211a19', BOB, '#f2a23e'],
  'ma-6': ['#d9eefc', '#f6d3b8', '#b9602f', LONG, '#e26d8f'],
  'ma-7': ['#e6e4fb', '#a86f4b', '#1f1b1c', SHORT, '#2aa79c'],
  // She isn't of the team: the editors' content shows her.
  'odile-varenne': ['#fff0c9', '#f0c4a4', '#9d9aa6', BOB, '#2f33a8'],
}

/** A drawing of a professional, as SVG. */
export function portrait(id: string) {
  const look = looks[id]
  if (!look) return undefined
  const [ground, skin, hair, cut, top] = look
  // Later shapes cover earlier ones: the cut lies behind the face, and the fringe is painted over
  // it.
  return `<svg xmlns="http://www.w3.org/2000/svg" width="288" height="288" viewBox="0 0 96 96">
<rect width="96" height="96" fill="${ground}"/><path d="${cut}" fill="${hair}"/>
<path d="M16 96c0-18 12-27 32-27s32 9 32 27z" fill="${top}"/>
<rect x="41" y="54" width="14" height="22" rx="7" fill="${skin}"/>
<ellipse cx="48" cy="44" rx="16" ry="19" fill="${skin}"/>
<path d="M31 41c0-25 34-25 34 0-9-2-17-6-21-11-3 6-8 9-13 11z" fill="${hair}"/>
<g fill="#282830"><circle cx="42" cy="45" r="1.6"/><circle cx="54" cy="45" r="1.6"/></g>
<path d="M43 53q5 4 10 0" fill="none" stroke="#282830" stroke-width="1.5" stroke-linecap="round"/></svg>`
}
