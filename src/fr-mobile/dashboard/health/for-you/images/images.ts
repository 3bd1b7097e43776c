// Drawn by scripts/draw-pictures.ts, from scripts/pictures/cards.ts.

export const images = {
  default: require('./default.svg') as number,
  contact_lenses: require('./contact_lenses.svg') as number,
  eyewear_journey: require('./eyewear_journey.svg') as number,
  therapy_journey: require('./therapy_journey.svg') as number,
  subscribe_option: require('./subscribe_option.svg') as number,
  referral: require('./referral.svg') as number,
  birthday_campaign: require('./birthday_campaign.svg') as number,
  shop_nutrition: require('./shop_nutrition.svg') as number,
  woman_health_campaign: require('./woman_health_campaign.svg') as number,
}

const isName = (name: string | null | undefined): name is keyof typeof images =>
  typeof name === 'string' && Object.hasOwn(images, name)

/** For a name that comes from the server, which may be newer than this version of the app. */
export const pictureOf = (name: string | null | undefined) => images[isName(name) ? name : 'default']
