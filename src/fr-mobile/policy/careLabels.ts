import { Logger } from '@/foundation/logger'
import type { FrT } from '../typed'

/** The server names cares in French. The end of a text's key is made from that name. */
export const labelToKey = (label: string) => label.toLowerCase().replace(/ /g, '_').replace(/[:/]/g, '-')

const reported = new Set<string>()

/** A name that we have no text for is shown as it comes. */
export function getCareTitle(label: string, t: FrT) {
  const key = labelToKey(label)
  const title = t.fromServer(`app:careEventDisplay.${key}`)
  // Once is enough: a list draws its rows again and again while it scrolls.
  if (title === undefined && !reported.has(key)) {
    reported.add(key)
    // Not which, since it names what the member was treated for.
    Logger.error('A care has no careEventDisplay text')
  }
  return title ?? label
}
