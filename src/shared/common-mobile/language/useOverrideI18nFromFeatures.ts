import { useEffect } from 'react'
import { isRecord } from '@/api-sdk/core/caseConversion'
import { languageOf, rewordTexts, useLocale } from '@/foundation/texts'

interface Options {
  /** A flag that rewords carries `{ scope, texts: { fr: { "app:some.key": "…" } } }` as its metadata. */
  features?: readonly { featureMetadata?: Record<string, unknown> }[] | null
  scope: string
}

/** Rewords texts, for as long as it is mounted. */
export function useOverrideI18nFromFeatures({ features, scope }: Options) {
  const locale = useLocale()

  useEffect(() => {
    const overrides = (features ?? [])
      .map(
        ({ featureMetadata: flag }) =>
          flag?.scope === scope && isRecord(flag.texts) && flag.texts[languageOf(locale)],
      )
      .filter(isRecord)
      .flatMap((texts) => Object.entries(texts))
      .filter((entry): entry is [string, string] => typeof entry[1] === 'string')
    return overrides.length ? rewordTexts(Object.fromEntries(overrides)) : undefined
  }, [features, scope, locale])
}
