import { c, disc, type Drawing } from './shapes'

const round = (ground: string, fill: string): Drawing => [240, 240, ground, disc(120, 120, 80, fill)]

const avatars = { loutre: c.warning300, renard: c.warning500, heron: c.blue300, lynx: c.yellow300 }
const badges = [
  'steps_10k',
  'steps_20k',
  'steps_30k',
  'charity_donation',
  'colleague_invite',
  'leaderboard_first',
  'leaderboard_second',
  'leaderboard_third',
  'streak_7_days',
]

/** The walking challenge: avatars, badges, good causes and the places on the common path. */
export const walk: Record<string, Drawing> = {
  ...Object.fromEntries(
    Object.entries(avatars).flatMap(([name, fill]) => [
      [`avatar-${name}`, round(c.transparent, fill)],
      [`avatar-${name}-portrait`, round(c.pink100, fill)],
    ]),
  ),
  ...Object.fromEntries(
    badges.flatMap((name) => [
      [`badge-${name}`, round(c.transparent, c.action300)],
      [`badge-${name}-locked`, round(c.transparent, c.grey100)],
    ]),
  ),
  'charity-plages': [720, 480, c.blue100, disc(360, 240, 120, c.yellow300)],
  'charity-plages-logo': round(c.transparent, c.blue500),
  'challenge-alpes': [720, 480, c.blue100, disc(360, 240, 120, c.white)],
  ...Object.fromEntries(
    ['lyon', 'annecy', 'chamonix', 'aoste', 'zermatt'].map((name) => [
      `milestone-${name}`,
      round(c.blue50, c.blue300),
    ]),
  ),
}
