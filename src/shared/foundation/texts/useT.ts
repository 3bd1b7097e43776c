import { useMemo, useSyncExternalStore, type ReactNode } from 'react'
import { currentLocale, i18n, languageOf, onLocaleChanged } from './i18n'
import { convertRichTextToReactComponent, tagToComponentMap, type Tags } from './richText'

/** Placeholders' values. `count` picks "_one" or "_other", `context` picks "_M" or "_F". */
export type TextValues = Record<string, string | number | null | undefined>

type WithoutVariant<Key> = Key extends `${infer Base}_${'zero' | 'one' | 'other' | 'M' | 'F'}` ? Base : Key

export interface Translate<Key extends string> {
  (key: Key | WithoutVariant<Key>, values?: TextValues): string
  /** Turns the text's tags into components. */
  rich(key: Key | WithoutVariant<Key>, tags?: Tags, values?: TextValues): ReactNode
  /** For a key that holds a word of the server's: gives nothing when there is no such text. */
  fromServer(key: string, values?: TextValues): string | undefined
}

// Values go under `replace`, so that a placeholder named like one of the library's options stays a placeholder.
const optionsFor = (values: TextValues = {}) => ({
  replace: values,
  count: typeof values.count === 'number' ? values.count : undefined,
  context: typeof values.context === 'string' ? values.context : undefined,
})

/** The lookup for code outside components. It answers in the language of the moment. */
export function translator<Key extends string>(): Translate<Key> {
  const t = (key: string, values?: TextValues) => i18n.t(key, optionsFor(values))
  const rich = (key: string, tags?: Tags, values: TextValues = {}) =>
    convertRichTextToReactComponent(
      i18n.t(key, { ...optionsFor(values), skipInterpolation: true }),
      { ...tagToComponentMap, ...tags },
      (plain) => i18n.services.interpolator.interpolate(plain, values, currentLocale(), {}),
    )
  const fromServer = (key: string, values?: TextValues) =>
    i18n.exists(key, optionsFor(values)) ? t(key, values) : undefined
  return Object.assign(t, { rich, fromServer })
}

export const useLocale = () => useSyncExternalStore(onLocaleChanged, currentLocale)
export const useLanguage = () => languageOf(useLocale())

/** Makes the `useT` of one set of keys. `t` is a new function whenever the texts change, so memos follow. */
export function textHook<Key extends string>() {
  return function useT(): Translate<Key> {
    const edition = useSyncExternalStore(onLocaleChanged, currentEdition)
    // oxlint-disable-next-line react/exhaustive-deps
    return useMemo(() => translator<Key>(), [edition])
  }
}

let editions = 0
onLocaleChanged(() => editions++)
const currentEdition = () => editions
