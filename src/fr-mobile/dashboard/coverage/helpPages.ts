import type { ComponentType } from 'react'

/** What "TemplatedTextModal" can show, by the ids that the server's texts use. */
export const HELP_PAGES: Record<string, ComponentType> = {}
