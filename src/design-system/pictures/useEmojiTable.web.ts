import { useEffect, useState } from 'react'
import type { EmojiTable } from './useEmojiTable'

let loaded: EmojiTable | undefined

export function useEmojiTable(): EmojiTable | undefined {
  const [table, setTable] = useState(loaded)
  useEffect(() => {
    if (table) return
    import('./emojiTable.generated').then(
      (arrived) => setTable((loaded = arrived)),
      // Offline, the system's font draws this glyph; the next one that appears tries again.
      () => setTable({ pictures: {}, shortNames: {} }),
    )
  }, [table])
  return table
}
