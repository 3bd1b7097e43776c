/*
 * Provides the heading row of a list, with an optional link at its end, and groups it with the
 * shared divider under the name List.
 */
import type { ReactNode } from 'react'
import { Box } from '../../box/Box'
import { ListDivider } from '../../list/List'
import { HeadingNext, type HeadingLevel } from '../../typography/HeadingNext'
import { A, type AProps } from './links'

export interface ListHeaderProps {
  title: ReactNode
  actionLabel?: string
  /**
   * Has no effect without an actionLabel, since an absent or empty label draws no link.
   */
  onClickAction?: AProps['onClick']
  /** Changes the outline of the page, not the size. */
  headingLevel?: HeadingLevel
}

/**
 * The heading asks for 160 and grows from there. Where the link doesn't fit beside that, it wraps
 * below.
 */
export const ListHeader = ({ title, actionLabel, onClickAction, headingLevel = 'h2' }: ListHeaderProps) => (
  <Box
    sx={{
      flexDirection: 'row',
      flexWrap: 'wrap',
      alignItems: 'center',
      justifyContent: 'space-between',
      gap: '$px12',
      width: '100%',
      paddingTop: '$px16',
      paddingBottom: '$px4',
    }}
  >
    <HeadingNext level={headingLevel} size="md" sx={{ flexGrow: 1, flexShrink: 1, flexBasis: 160 }}>
      {title}
    </HeadingNext>
    {actionLabel ? (
      <A size="size16" onClick={onClickAction}>
        {actionLabel}
      </A>
    ) : null}
  </Box>
)

export const List = { Header: ListHeader, Divider: ListDivider }
