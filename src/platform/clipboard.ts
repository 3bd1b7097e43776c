import { setStringAsync } from 'expo-clipboard'

/** Rejects when the text wasn't copied. */
export type CopyText = (text: string) => Promise<unknown>

export const copyText: CopyText = (text) => setStringAsync(text)
