import type { ContentSubtitleLocale } from '@/api-sdk/content/values'

export interface SubtitleChoice {
  locale: string
  uri: string
}

/** The languages that a film has a file for, that of the app first. */
export const subtitleChoices = (
  locales: readonly ContentSubtitleLocale[],
  language: string,
): SubtitleChoice[] =>
  locales
    .flatMap(({ locale, value }) => (value?.url ? { locale, uri: value.url } : []))
    .sort(
      (one, other) =>
        Number(other.locale === language) - Number(one.locale === language) ||
        (one.locale < other.locale ? -1 : 1),
    )
