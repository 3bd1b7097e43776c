/*
 * Collects pictures in one table by name and turns one of them into SVG text on request. A Drawing
 * is a list: width, height, ground colour, then shapes as SVG text, painted in that order. The
 * helpers header and icon fill in the fixed start of that list for two families of pictures, while
 * the imported tables are spread in ready made. Nothing is scaled until drawing looks a name up
 * and writes the outer svg element.
 */
import { framePictures } from './frames'
import { lenses } from './lenses'
import { products } from './products'
import { scenes } from './scenes'
import { at, box, c, character, disc, hills, line, moon, shape, spine, stars, type Drawing } from './shapes'
import { walk } from './walk'

/** The curves of the diagnosis meter, in the pixels of its picture. */
export const METER = {
  upper: 'M20 96Q160 -24 300 96',
  lower: 'M20 132Q160 12 300 132',
}

/**
 * The hills are added after the given shapes, so they cover whatever reaches down to them.
 */
const header = (ground: string, back: string, front: string, ...shapes: string[]): Drawing => [
  780,
  400,
  ground,
  ...shapes,
  hills(300, back, front),
]
/**
 * The ground colour goes into a rounded box and the real ground stays transparent, so that the
 * corners outside the rounding show the page behind.
 */
const icon = (ground: string, ...shapes: string[]): Drawing => [
  96,
  96,
  c.transparent,
  box(0, 0, 96, 96, 28, ground),
  ...shapes,
]
/**
 * When two entries share a name, the later one silently wins: the pictures written out below
 * replace imported ones, and a later spread replaces an earlier one.
 */
const drawings: Record<string, Drawing> = {
  ...scenes,
  ...walk,
  ...products,
  ...lenses,
  ...framePictures,

  'header-back': header(c.pink50, c.warning50, c.pink100, at(640, 60, 1.2, spine(c.white))),
  'header-sleep': header(
    c.action50,
    c.action100,
    c.blue100,
    moon(640, 120, 1.4, c.white),
    stars(c.white, [430, 70], [540, 190], [90, 210]),
  ),
  'header-food': header(
    c.positive50,
    c.yellow50,
    c.teal100,
    disc(650, 150, 74, c.white),
    line('M650 80q4-36 36-44', 12, c.white),
  ),
  'header-mind': header(c.teal100, c.blue100, c.teal300, disc(640, 140, 70, c.white)),
  'header-woman': header(c.pink50, c.pink100, c.warning50, disc(640, 140, 70, c.white)),
  'header-baby': header(c.yellow50, c.warning50, c.yellow100, moon(640, 120, 1.2, c.white)),

  'icon-back': icon(c.pink100, at(46, 15, 0.33, spine(c.pink500))),
  'icon-sleep': icon(c.action100, moon(46, 50, 0.66, c.action500), stars(c.action300, [68, 30])),
  'icon-food': icon(
    c.positive50,
    shape(
      'M48 36c10-8 28-4 28 16 0 16-12 28-20 28-4 0-5-2-8-2s-4 2-8 2c-8 0-20-12-20-28 0-20 18-24 28-16z',
      c.positive500,
    ),
    line('M48 34q0-12 10-16', 5, c.positive700),
  ),
  'icon-mind': icon(
    c.teal100,
    disc(48, 48, 24, c.teal500),
    line('M38 44v4M58 44v4M38 56q10 8 20 0', 4, c.white),
  ),
  'icon-woman': icon(
    c.pink100,
    `<circle cx="48" cy="38" r="15" fill="none" stroke="${c.pink500}" stroke-width="7"/>`,
    line('M48 54V78M37 67H59', 7, c.pink500),
  ),
  'icon-baby': icon(
    c.yellow100,
    box(34, 38, 28, 40, 8, c.white),
    box(32, 30, 32, 9, 4, c.warning500),
    disc(48, 25, 6, c.warning300),
    line('M54 50h8M54 60h8', 3, c.warning500),
  ),
  'icon-move': icon(
    c.teal100,
    disc(48, 24, 9, c.teal700),
    line('M48 44V58M48 60L34 80M48 60L62 80', 9, c.teal700),
    line('M22 28L48 42L74 28', 8, c.teal500),
  ),

  // Behind the pages of a dark programme, stretched to the phone.
  'night-sky': [
    390,
    844,
    c.action900,
    moon(310, 120, 1, c.action700),
    stars(c.action700, [60, 90], [150, 200], [340, 300], [40, 420], [220, 60]),
    hills(760, '#141275', '#1a1a80'),
  ],

  book: [
    240,
    360,
    c.action700,
    moon(130, 120, 1.3, c.yellow100),
    stars(c.action300, [50, 60], [190, 190], [60, 210]),
    hills(280, c.action500, c.action900),
    box(0, 0, 14, 360, 0, c.action900),
  ],

  meter: [
    320,
    140,
    c.transparent,
    '<linearGradient id="level"><stop stop-color="#7fca6c"/><stop offset=".5" stop-color="#ffcd59"/><stop offset="1" stop-color="#ff709b"/></linearGradient>',
    line('M24 114Q160-6 296 114', 20, 'url(#level)'),
  ],
  'character-calm': [
    100,
    100,
    c.transparent,
    character('pleased', c.positive300, c.positive500, c.positive900),
  ],
  'character-attentive': [
    100,
    100,
    c.transparent,
    character('look_up', c.action100, c.action300, c.action900),
  ],
  'character-caring': [100, 100, c.transparent, character('happy', c.pink100, c.pink300, c.pink900)],
}

/** A picture of the editors', as SVG. Cut to a width and a height, or scaled to one of them. */
export function drawing(name: string, width?: string, height?: string) {
  // Callers have to handle undefined, which they get for a picture that is not in the table.
  const found = drawings[name]
  if (!found) return undefined
  const [ownWidth, ownHeight, ground, ...shapes] = found
  // A missing or unreadable size becomes NaN and an empty one 0, so both fall through to the next
  // choice, and in the end to 1. For the book, 240 by 360, a width of 120 gives 0.5 and so a
  // height of 180.
  const scale = Number(width) / ownWidth || Number(height) / ownHeight || 1
  const size = `width="${Number(width) || ownWidth * scale}" height="${Number(height) || ownHeight * scale}"`
  // The viewBox keeps the picture's own coordinates, and slice fills the asked size and cuts the
  // rest evenly. The book at 240 by 240 stays at full scale and loses 60 above and 60 below.
  return `<svg xmlns="http://www.w3.org/2000/svg" ${size} viewBox="0 0 ${ownWidth} ${ownHeight}" preserveAspectRatio="xMidYMid slice">${box(0, 0, ownWidth, ownHeight, 0, ground)}${shapes.join('')}</svg>`
}
