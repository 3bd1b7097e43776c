import type { ReactNode } from 'react'
import { Box } from '../../box/Box'
import { ListNext } from '../../typography/ListNext'

interface NavListProps {
  /** What a screen reader calls it: a page has several. */
  ariaLabel?: string
  children?: ReactNode
}

/** Links that lead through the page, in a look of their own. */
export const NavList = ({ ariaLabel, children }: NavListProps) => (
  <Box role="navigation" aria-label={ariaLabel}>
    <ListNext listStyleType="none">{children}</ListNext>
  </Box>
)

NavList.Item = ListNext.Item
