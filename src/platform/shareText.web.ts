import type { ShareText } from './shareText'

export const shareText: ShareText = async ({ title, message }) => {
  if (!navigator.share) {
    await navigator.clipboard.writeText(message)
    return { wasCopied: true }
  }
  await navigator.share({ title, text: message }).catch((error: Error) => {
    if (error.name !== 'AbortError') throw error
  })
  return { wasCopied: false }
}
