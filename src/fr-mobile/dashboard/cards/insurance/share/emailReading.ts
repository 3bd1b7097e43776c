import { Logger } from '@/foundation/logger'
import { createSteadyReader } from '@/foundation/steadyReading'
import { mergeTextBlocksInSameParagraph } from '@/foundation/textBlocks'
import { extractUniqueEmails, GLOBAL_EMAIL_REGEX, isEmailValid } from '@/foundation/validation'
import type { TextBlock } from '@/platform/textRecognition'

const REPEATS_NEEDED = 3

/** The recognition often glues the next word on, and this domain's end is known. */
const magicExtractForGmailIfNeeded = (address: string) => address.replace(/(@gmail\.com).*/i, '$1')

/** The first address of one picture. */
export function readEmail(blocks: TextBlock[]) {
  const block = mergeTextBlocksInSameParagraph(blocks).find(({ text }) => GLOBAL_EMAIL_REGEX.test(text))
  if (!block) return undefined
  const emailText = magicExtractForGmailIfNeeded(extractUniqueEmails(block.text)[0] ?? '')
  if (isEmailValid(emailText)) return emailText
  Logger.debug('Scanned email was invalid', { emailText })
  return undefined
}

/** Takes the camera's frames, and reports once: when an address has come again with no other in between. */
export function steadyEmailReader(listener: {
  onCandidate(email: string): void
  onRead(email: string): void
}) {
  const take = createSteadyReader<string>({
    repeatsNeeded: REPEATS_NEEDED,
    onCandidate: listener.onCandidate,
    onRead: (email) => listener.onRead(email.trim().toLowerCase()),
  })
  return (blocks: TextBlock[]) => take(readEmail(blocks))
}
