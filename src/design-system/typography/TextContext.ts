import { createContext } from 'react'
import type { FontWeight } from '../tokens/fonts'

/** The weight of the enclosing text, which picks the font file. `null` outside any text. */
export const TextContext = createContext<FontWeight | null>(null)
