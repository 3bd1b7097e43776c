// What no text may say, whatever its feature: words that the glossary rejects, and slips that come back.
import { readFileSync } from 'node:fs'

/** For each language, the words of the glossary's "Not" column, each with the one to say. */
function readGlossary() {
  const tables = readFileSync(new URL('../../docs/glossary.md', import.meta.url), 'utf8')
    .split('\n\n')
    .map((block) => block.split('\n').map((line) => line.split('|').map((cell) => cell.trim())))
  const rejectedIn = (language) =>
    tables.flatMap(([heads, ...rows]) =>
      rows.flatMap((cells) =>
        [...(cells[heads.indexOf(`Not in ${language}`)] ?? '').matchAll(/`([^`]+)`/g)].map(([, word]) => ({
          pattern: new RegExp(
            `(?<!\\p{L})[${word[0]}${word[0].toUpperCase()}]${word.slice(1)}(?!\\p{L})`,
            'u',
          ),
          problem: `says "${word}": docs/glossary.md has "${cells[heads.indexOf(language)]}"`,
        })),
      ),
    )
  return {
    fr: rejectedIn('French'),
    en: rejectedIn('English'),
    nl: rejectedIn('Dutch'),
    es: rejectedIn('Spanish'),
  }
}
const glossary = readGlossary()

const ANY_LANGUAGE = [
  { pattern: /\{\{[^}]*,[^}]*mmm/, problem: 'spells a date out: take a style of `formatDay`' },
  { pattern: /\p{Emoji_Presentation}/u, problem: 'holds an emoji: draw it with `Emoji`' },
  { pattern: /\p{L}'\p{L}/u, problem: 'has a straight apostrophe: write ’' },
]

const ADDRESSED = /vous (?:êtes|étiez|serez|seriez|restez|resterez)|^être|pour (?:être|rester)/.source
const ADVERBS = /(?: (?:bien|déjà|encore|toujours|alors|désormais|mieux))*/.source
const MAN = /\p{L}+(?:é|ert|crit|ssis)(?![\p{L}(·])/u.source

const FRENCH = [
  {
    pattern: /« | [»:;?!€%](?!\w)/,
    problem: 'needs a no-break space at « » : ; ? ! € %, or a line may begin with the mark',
  },
  {
    pattern: new RegExp(`(?:${ADDRESSED})${ADVERBS} ${MAN}`, 'iu'),
    problem: 'speaks to men alone: find words for everybody, or write "_M" and "_F"',
    isFineFor: /_[MF]$/,
  },
  {
    pattern: /\{\{\w*[aA]mount\}\} \p{L}+és(?!\p{L})/u,
    problem: 'is wrong below 2 €, which French counts as one: write "_one" and "_other"',
    isFineFor: /_(one|other)$/,
  },
]

/** Easily untrue, and written for their sound. */
const PROMISES =
  /rien d’autre(?! à faire)|que par vous|uniquement|reste(?:nt)? sur ce téléphone|tout est à jour|vos favoris/i

/** Each problem of one text. `key` is whole, with its variant. */
export function findWordingProblems(language, key, text) {
  const words = text.replace(/\{\{.*?\}\}|<.*?>/g, ' ').replace(/\s+/g, ' ')
  const slips = [...ANY_LANGUAGE, ...(language === 'fr' ? FRENCH : [])]
  return [
    ...(glossary[language] ?? []).filter(({ pattern }) => pattern.test(words)),
    ...slips.filter(({ pattern, isFineFor }) => pattern.test(text) && !isFineFor?.test(key)),
  ].map(({ problem }) => problem)
}

export const makesPromise = (language, text) => language === 'fr' && PROMISES.test(text)
