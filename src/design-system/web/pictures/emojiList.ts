import { pictures } from '../../pictures/emojiTable.generated'
import * as expressions from '../../pictures/tumbitExpressions'

// Not in the index: it brings the table of all pictures along.

/** The names of all illustrations that `Emoji` can draw. */
export const emojiList = [
  ...Object.keys(pictures).filter((name) => name.includes('Emojicon')),
  ...Object.keys(expressions),
]
