import { colors } from '@/design-system'

/** A coat of fur on a gradient. All are pale enough for the text colour of their card. */
export interface CardBackground {
  from: string
  to: string
  /** The fur lies the other way. */
  isMirrored?: boolean
}

const green = { from: colors.positive500, to: colors.positive300 }
const red = { from: '#ff8f96', to: '#ffcdd0' }
const blue = { from: colors.action300, to: colors.action100 }
const alternate = (background: CardBackground) => ({ ...background, isMirrored: true })

const BACKGROUNDS: CardBackground[] = [green, red, blue, alternate(green), alternate(red), alternate(blue)]
const TEXT_COLORS = ['positive900', 'negative900', 'action900'] as const

/** The look of the card at this place in a list. */
export const cardLook = (index: number) => ({
  backgroundImage: BACKGROUNDS[index % BACKGROUNDS.length] ?? green,
  textColor: TEXT_COLORS[index % TEXT_COLORS.length] ?? TEXT_COLORS[0],
})
