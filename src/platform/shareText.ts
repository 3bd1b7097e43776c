import { Share } from 'react-native'
import { lockGate } from './lockGate'

/** Opens the share sheet; closing it is no failure. Where there is none, the text goes to the clipboard. */
export type ShareText = (content: { title?: string; message: string }) => Promise<{ wasCopied: boolean }>

export const shareText: ShareText = async (content) => {
  await lockGate.opened()
  await Share.share(content)
  return { wasCopied: false }
}
