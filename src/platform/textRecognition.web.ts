import type { TextRecognition } from './textRecognition'

// Browsers read no text, and whatever can be scanned can be typed too.
export const textRecognition: TextRecognition | null = null
