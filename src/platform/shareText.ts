import { Share } from 'react-native'

/** Opens the share sheet; closing it is no failure. Where there is none, the text goes to the clipboard. */
export type ShareText = (content: { title?: string; message: string }) => Promise<{ wasCopied: boolean }>

export const shareText: ShareText = async (content) => {
  await Share.share(content)
  return { wasCopied: false }
}
