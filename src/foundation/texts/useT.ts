import { useMemo, useSyncExternalStore, type ReactNode } from 'react'
import { currentEdition, currentLocale, languageOf, onLocaleChanged, onTextsChanged } from './i18n'
import { fillText, findText, pathOf, type TextValues } from './lookup'
import { convertRichTextToReactComponent, tagToComponentMap, type Tags } from './richText'

export type { TextValues }

type WithoutPlural<Key> = Key extends `${infer Base}_${'zero' | 'one' | 'other'}` ? Base : Key
type WithoutGender<Key> = Key extends `${infer Base}_${'M' | 'F'}` ? Base : Key
type WithoutVariant<Key> = WithoutGender<WithoutPlural<Key>>
type ListKey<Key> = Key extends `${infer Base}.0` ? Base : never

export interface Translate<Key extends string> {
  (key: Key | WithoutVariant<Key>, values?: TextValues): string
  /** Turns the text's tags into components. */
  rich(key: Key | WithoutVariant<Key>, tags?: Tags, values?: TextValues): ReactNode
  /** The texts "<key>.0", "<key>.1" and so on: paragraphs, bullet lines. */
  list(key: ListKey<Key>, values?: TextValues): string[]
  /** What to tell of a failed request: no connection, or its text in the namespace "error", else the general one. Never a raw code. */
  error(error: unknown): string | undefined
  /** For a key that holds a word of the server's: gives nothing when there is no such text. */
  fromServer(key: string, values?: TextValues): string | undefined
}

function fromServer(key: string, values?: TextValues) {
  const text = findText(key, values)
  return text === undefined ? undefined : fillText(text, values)
}

const plain = (key: string, values?: TextValues) => fromServer(key, values) ?? pathOf(key)

const rich = (key: string, tags?: Tags, values?: TextValues) =>
  convertRichTextToReactComponent(
    findText(key, values) ?? pathOf(key),
    { ...tagToComponentMap, ...tags },
    (text) => fillText(text, values),
  )

function list(key: string, values?: TextValues, index = 0): string[] {
  const text = fromServer(`${key}.${index}`, values)
  return text === undefined ? [] : [text, ...list(key, values, index + 1)]
}

function error(failure: unknown) {
  if (!failure) return undefined
  const { name, kivodesc, kivocode } = failure as { name?: string; kivodesc?: string; kivocode?: number }
  if (name === 'NetworkError') return plain('app:errorNetwork')
  return fromServer(`error:${kivodesc}`) ?? fromServer(`error:${kivocode}`) ?? plain('app:errorGeneric')
}

/** The lookup for code outside components. It answers in the language of the moment. */
export const translator = <Key extends string>(): Translate<Key> =>
  Object.assign((key: string, values?: TextValues) => plain(key, values), { rich, list, error, fromServer })

export const useLocale = () => useSyncExternalStore(onLocaleChanged, currentLocale)
export const useLanguage = () => languageOf(useLocale())

/** Makes the `useT` of one set of keys. `t` is a new function whenever the texts change, so memos follow. */
export function textHook<Key extends string>() {
  return function useT(): Translate<Key> {
    const edition = useSyncExternalStore(onTextsChanged, currentEdition)
    // oxlint-disable-next-line react/exhaustive-deps
    return useMemo(() => translator<Key>(), [edition])
  }
}
