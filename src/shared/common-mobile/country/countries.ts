export const Country = { Fr: 'fr', Es: 'es', Be: 'be', Ca: 'ca' } as const
export type Country = (typeof Country)[keyof typeof Country]

export const nameByCountry: Record<Country, string> = {
  fr: 'Kivo France',
  es: 'Kivo España',
  be: 'Kivo België / Belgique',
  ca: 'Kivo Canada',
}

/** Stored: the country whose app ran last, and so the one to which the stored tokens belong. */
export const LAST_COUNTRY_KEY = 'LAST_COUNTRY'

export const isCountry = (value: unknown): value is Country => Object.values<unknown>(Country).includes(value)
