import { isValidSsn } from '@/api-sdk/fr/ssn'
import { createSteadyReader } from '@/foundation/steadyReading'
import { mergeTextBlocksInSameParagraph } from '@/foundation/textBlocks'
import type { TextBlock } from '@/platform/textRecognition'

/** What a carte Vitale says of its holder. A name that couldn't be read is empty. */
export interface ScannedCard {
  firstName: string
  lastName: string
  ssn: string
}

const REPEATS_NEEDED = 3
const NUMBER = /[1-8]\d{4}(?:\d\d|2[AB])\d{6}/
/** Printed on every card. */
const NO_NAME = /\d|vitale|assurance|maladie|émise/i

/** The key stands a little apart, so the recognition may take it for a text of its own. */
function findNumber(line: string, lines: string[]) {
  const digits = line.replace(/[^\dAB]/g, '')
  const body = NUMBER.exec(digits)
  if (!body) return undefined
  const keys = [
    digits.slice(body.index + 13, body.index + 15),
    ...lines.filter((other) => /^\d\d$/.test(other)),
  ]
  return keys.map((key) => body[0] + key).find((ssn) => ssn.length === 15 && isValidSsn(ssn))
}

/** Cards write names in capitals. */
const toName = (line = '') =>
  line
    .toLowerCase()
    .replace(/(^|[\s'’-])(\S)/g, (_, before: string, letter: string) => before + letter.toUpperCase())

/** The holder's first name, the last name and the number stand one below the other. */
export function readCard(blocks: TextBlock[]): ScannedCard | undefined {
  const lines = mergeTextBlocksInSameParagraph(blocks).flatMap(({ text }) =>
    text.split('\n').map((line) => line.trim()),
  )
  for (const [index, line] of lines.entries()) {
    const ssn = findNumber(line, lines)
    if (!ssn) continue
    const [lastName, firstName] = lines
      .slice(0, index)
      .filter((above) => above && !NO_NAME.test(above))
      .reverse()
    return { firstName: toName(firstName), lastName: toName(lastName), ssn }
  }
  return undefined
}

const isSame = (one: ScannedCard, other: ScannedCard) =>
  one.ssn === other.ssn && one.firstName === other.firstName && one.lastName === other.lastName

/** Takes the camera's frames, and reports once. Where only the number matters, no misread name delays it. */
export function steadyCardReader(onRead: (card: ScannedCard) => void, { matchSSNOnly = false } = {}) {
  const take = createSteadyReader<ScannedCard>({ repeatsNeeded: REPEATS_NEEDED, isSame, onRead })
  return (blocks: TextBlock[]) => {
    const card = readCard(blocks)
    take(card && matchSSNOnly ? { firstName: '', lastName: '', ssn: card.ssn } : card)
  }
}
