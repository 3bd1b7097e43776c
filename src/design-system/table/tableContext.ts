import { createContext } from 'react'
import type { Space } from '../tokens/tokens'

interface TableSettings {
  /** How far the table reaches into the page's margins, in pixels. */
  bleed: number
  highlightOnHover?: boolean
  stickyHeader?: boolean
  colGap: Space
  cellVerticalPadding: Space
}

export const defaultSettings = { bleed: 0, colGap: '$px16', cellVerticalPadding: '$px12' } as const
export const TableContext = createContext<TableSettings>(defaultSettings)
export const HeadContext = createContext(false)
/** Given to the row that opens and closes its group. */
export const TriggerContext = createContext<{ isOpen: boolean; toggle: () => void } | null>(null)
