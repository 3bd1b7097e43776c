import { use, type ReactNode } from 'react'
import { Platform } from 'react-native'
import { Box } from '../box/Box'
import type { Sx } from '../box/sx'
import { Icon } from '../icon/Icon'
import { HeadContext, TableContext, TriggerContext } from './tableContext'

export interface TableRowProps {
  onPress?: () => void
  hideBottomBorder?: boolean
  sx?: Sx
  children: ReactNode
}

export function TableRow({ onPress, hideBottomBorder, sx, children }: TableRowProps) {
  const { bleed, highlightOnHover, colGap } = use(TableContext)
  const isInHead = use(HeadContext)
  const trigger = use(TriggerContext)
  if (trigger && onPress) {
    throw new Error("TableRow: You can't use both `isCollapsible` and `onPress` at the same time.")
  }

  // Only the head's line runs on into the margins.
  const inset = isInHead ? 0 : bleed
  return (
    <Box
      role="row"
      // A browser lets no row of a table say this: there, its heading cell does.
      aria-expanded={Platform.OS === 'web' ? undefined : trigger?.isOpen}
      onPress={trigger?.toggle ?? onPress}
      sx={{
        flexDirection: 'row',
        columnGap: colGap,
        paddingHorizontal: bleed,
        paddingBottom: hideBottomBorder ? 0 : 1,
        outlineOffset: -2,
        ...(highlightOnHover &&
          !isInHead && { hoverStyle: { backgroundColor: '$grey50' }, animation: '$easeOut200' }),
        ...sx,
      }}
    >
      {children}
      {trigger && bleed > 0 && (
        <Box aria-hidden sx={{ ...edge, width: bleed }}>
          <Icon
            visual="ArrowDropdown"
            variant="action"
            size="size16"
            sx={{ rotate: trigger.isOpen ? '180deg' : '0deg' }}
          />
        </Box>
      )}
      {!hideBottomBorder && <Box aria-hidden sx={{ ...line, left: inset, right: inset }} />}
    </Box>
  )
}

const edge: Sx = {
  position: 'absolute',
  left: 0,
  top: 0,
  bottom: 0,
  alignItems: 'center',
  justifyContent: 'center',
}
const line: Sx = { position: 'absolute', bottom: 0, height: 1, backgroundColor: '$grey200' }
