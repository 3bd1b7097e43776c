/*
 * Provides the headings of a list: a large one with an optional link and section at its end, and a
 * small one that separates groups. Both spread their parts over one row with the same base style
 * and are announced as level 2 headings.
 */
import type { ReactNode } from 'react'
import { Box } from '../box/Box'
import type { Sx } from '../box/sx'
import { A } from '../typography/A'
import { BaseText } from '../typography/BaseText'

const spread: Sx = {
  flexDirection: 'row',
  alignItems: 'center',
  justifyContent: 'space-between',
  gap: '$px12',
}

export interface ListHeaderProps {
  title: ReactNode
  actionLabel?: string
  onPressAction?: () => void
  rightSection?: ReactNode
}

/**
 * A link needs a non-empty actionLabel; onPressAction alone draws nothing. The rightSection does
 * not depend on it, so both can appear, the link first.
 */
export function ListHeader({ title, actionLabel, onPressAction, rightSection }: ListHeaderProps) {
  return (
    <Box sx={{ ...spread, flexWrap: 'wrap', width: '100%', paddingTop: '$px16', paddingBottom: '$px8' }}>
      <BaseText
        role="heading"
        aria-level={2}
        size="size18"
        weight="medium"
        // Beside large letters the action goes below the title, where it would otherwise shrink to nothing.
        sx={{ flexGrow: 1, flexShrink: 1, flexBasis: 160 }}
      >
        {title}
      </BaseText>
      {actionLabel ? (
        <A size="size18" numberOfLines={1} onPress={onPressAction}>
          {actionLabel}
        </A>
      ) : null}
      {rightSection}
    </Box>
  )
}

/**
 * Shared by the title and subtitle of a divider. Both may shrink and are cut to one line, so two
 * long texts share the row instead of pushing each other out.
 */
const quiet = {
  size: 'size14',
  weight: 'medium',
  color: 'grey600',
  numberOfLines: 1,
  sx: { flexShrink: 1 },
} as const

/** The small title between the groups of a list. */
export function ListDivider({ title, subtitle }: { title: ReactNode; subtitle?: ReactNode }) {
  return (
    <Box sx={{ ...spread, paddingTop: '$px12', paddingBottom: '$px8' }}>
      <BaseText role="heading" aria-level={2} {...quiet}>
        {title}
      </BaseText>
      {subtitle ? <BaseText {...quiet}>{subtitle}</BaseText> : null}
    </Box>
  )
}

export const List = { Header: ListHeader, Divider: ListDivider }
