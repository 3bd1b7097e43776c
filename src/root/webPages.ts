import type { ReactNode } from 'react'

/** Phones know no web pages. */
export const webPages: Record<string, ReactNode> = {}
