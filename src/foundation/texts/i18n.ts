import { observable } from '../observable'

export type Language = 'fr' | 'en' | 'nl' | 'es'
/** A texts/<language>.json file: whole keys, such as "app:cards.title", and their wording. */
export type TextFile = Record<string, string>
export type TextLoaders = Partial<Record<Language, () => Promise<{ default: TextFile }>>>

const shownLocale = observable('en')
const textsByLocale: Record<string, TextFile> = {}
let rewordings: TextFile = {}
let shownTexts: TextFile = {}

export const currentTexts = () => shownTexts
export const { get: currentLocale, subscribe: onLocaleChanged } = shownLocale
export const languageOf = (locale: string) => locale.slice(0, 2) as Language
export const currentLanguage = () => languageOf(currentLocale())

const edition = observable(0)

/** Changes whenever a key may read differently: with the locale, and with each file that is added. */
export const { get: currentEdition, subscribe: onTextsChanged } = edition

function publish() {
  const texts = textsByLocale[currentLocale()] ?? {}
  const reworded = Object.entries(rewordings).filter(([key]) => Object.hasOwn(texts, key))
  shownTexts = reworded.length ? { ...texts, ...Object.fromEntries(reworded) } : texts
  edition.set(edition.get() + 1)
}

/** A text that is added later replaces an earlier one of the same key. */
export function addTexts(locale: string, ...files: TextFile[]) {
  textsByLocale[locale] = Object.assign(textsByLocale[locale] ?? {}, ...files)
  if (locale === currentLocale()) publish()
}

/** Lays other wordings over the texts, also over those that load later, until its result is called. It adds no key. */
export function rewordTexts(texts: TextFile) {
  rewordings = texts
  publish()
  return () => {
    rewordings = {}
    publish()
  }
}

/** All that the mounted app has asked for: another language needs it again. */
let wanted: TextLoaders[] = []
let arrivedByLocale: Record<string, Set<TextLoaders>> = {}

const haveArrived = (locale: string, loaders: TextLoaders[]) =>
  loaders.every((texts) => arrivedByLocale[locale]?.has(texts))

export const hasTexts = (loaders: TextLoaders[]) => haveArrived(currentLocale(), loaders)

async function fetchTexts(locale: string, loaders: TextLoaders[]) {
  if (haveArrived(locale, loaders)) return
  const files = await Promise.all(loaders.map((texts) => texts[languageOf(locale)]?.()))
  arrivedByLocale[locale] = new Set([...(arrivedByLocale[locale] ?? []), ...loaders])
  addTexts(locale, ...files.map((file) => file?.default ?? {}))
}

/** Begins a country app's texts, forgetting which ones the app before it wanted. */
export async function startTexts(locale: string, loaders: TextLoaders[]) {
  wanted = [...loaders]
  arrivedByLocale = {}
  await changeLocale(locale)
}

export async function loadTexts(loaders: TextLoaders[]) {
  if (loaders.some((texts) => !wanted.includes(texts))) wanted = [...new Set([...wanted, ...loaders])]
  await fetchTexts(currentLocale(), loaders)
}

let latestChoice: string | undefined

/** The screen changes once the texts are there, so no key ever shows. Of two quick choices the last one holds. */
export async function changeLocale(locale: string) {
  latestChoice = locale
  let fetched: TextLoaders[] | undefined
  // More may be asked for while these load, as at sign-in.
  while (fetched !== wanted) {
    fetched = wanted
    await fetchTexts(locale, fetched)
  }
  if (locale !== latestChoice) return
  shownLocale.set(locale)
  publish()
}
