import type { CopyText } from './clipboard'

export const copyText: CopyText = async (text) => navigator.clipboard.writeText(text)
