import type { ComponentType } from 'react'

/** Phones know no web pages. */
export const webSections: Record<string, () => Promise<{ default: ComponentType }>> = {}
