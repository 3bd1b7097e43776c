import { pictures, shortNames } from './emojiTable.generated'

export interface EmojiTable {
  pictures: Record<string, number>
  shortNames: Record<string, string>
}

/** Gives nothing while the table loads, which only a browser has to wait for. */
export const useEmojiTable = (): EmojiTable | undefined => ({ pictures, shortNames })
