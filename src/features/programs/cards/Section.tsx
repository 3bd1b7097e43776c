import type { ReactNode } from 'react'
import { Box, screenHorizontalPadding, Text } from '@/design-system'

export const SectionTitle = ({ title }: { title: ReactNode }) => (
  <Text role="heading" aria-level={2} weight="medium" size="size14" color="grey700">
    {title}
  </Text>
)

interface Props {
  title?: ReactNode
  /** Gives the title the screen's side margins, for content that runs from edge to edge. */
  wrapTitle?: boolean
  children: ReactNode
}

/** A block of a health page, with the room below it. */
export const Section = ({ title, wrapTitle, children }: Props) => (
  <Box sx={{ marginBottom: '$px32' }}>
    {title ? (
      <Box sx={{ marginBottom: '$px12', paddingHorizontal: wrapTitle ? screenHorizontalPadding : 0 }}>
        <SectionTitle title={title} />
      </Box>
    ) : null}
    {children}
  </Box>
)
