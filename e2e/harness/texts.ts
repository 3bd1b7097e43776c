import { readdirSync, readFileSync } from 'node:fs'
import { join, sep } from 'node:path'

const SOURCES = join(__dirname, '../../src')
const files = readdirSync(SOURCES, { recursive: true, encoding: 'utf8' }).map((path) =>
  path.replaceAll(sep, '/'),
)

/** The shared texts, then the country's own, which may word a shared key in their own way. */
function readTexts(country: string, language: string): Record<string, string> {
  const spoken = files.filter((path) => path.endsWith(`/texts/${language}.json`))
  const paths = [
    ...spoken.filter((path) => !/^\w\w-mobile\//.test(path)),
    ...spoken.filter((path) => path.startsWith(`${country}-mobile/`)),
  ]
  return Object.assign({}, ...paths.map((path) => JSON.parse(readFileSync(join(SOURCES, path), 'utf8'))))
}

export type Texts = ReturnType<typeof textsOf>

/**
 * Looks up what the app says, so that a journey outlives a change of wording:
 * `const t = textsOf('fr', 'en')`, then `button(page, t('app:cards.showDetails'))`.
 * A variant is named in full ("…title_one"). Tags are left out. A text with placeholders that get no value
 * comes as its longest stretch without one, which is enough to find it.
 */
export function textsOf(country: string, language: string) {
  const texts = readTexts(country, language)
  return (key: string, values: Record<string, string | number> = {}) => {
    const text = texts[key]
    if (text === undefined) throw new Error(`${country}-mobile has no text "${key}" in ${language}.json`)
    const stretches = text
      .replace(/<br\s*\/>/g, ' ')
      .replace(/<\/?\w+\s*\/?>/g, '')
      .replace(/\{\{\s*(\w+).*?\}\}/g, (placeholder, name: string) => String(values[name] ?? placeholder))
      .split(/\{\{.*?\}\}/)
    return stretches
      .reduce((longest, stretch) => (stretch.length > longest.length ? stretch : longest))
      .trim()
  }
}
