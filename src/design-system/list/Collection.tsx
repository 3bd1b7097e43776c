/*
 * Stacks a heading and its rows with a small gap, where each row sets optional sections on either
 * side of a ListItem.
 */
import type { PropsWithChildren, ReactNode } from 'react'
import { Box } from '../box/Box'
import { BaseText } from '../typography/BaseText'
import { ListItem } from './ListItem'

export function CollectionHeader({ title, label }: { title: ReactNode; label?: ReactNode }) {
  // The label is nested in the heading's own text, so both flow as one line of words; the space
  // before it keeps them apart.
  return (
    <BaseText role="heading" aria-level={2} weight="medium">
      {title}
      {label ? <BaseText color="grey700"> {label}</BaseText> : null}
    </BaseText>
  )
}

export interface CollectionItemProps {
  title: ReactNode
  description?: ReactNode
  leftSection?: ReactNode
  rightSection?: ReactNode
}

/**
 * The ListItem gets no onPress and so draws a plain View, which leaves any presses to the sections
 * beside it.
 */
export function CollectionItem({ title, description, leftSection, rightSection }: CollectionItemProps) {
  return (
    <Box sx={{ flexDirection: 'row', alignItems: 'center', gap: '$px12' }}>
      {leftSection}
      <ListItem size="md" title={title} subtitle={description} style={{ flex: 1 }} />
      {rightSection}
    </Box>
  )
}

/** A header and its items. */
export function Collection({ children }: PropsWithChildren) {
  return <Box sx={{ gap: '$px4' }}>{children}</Box>
}
Collection.Header = CollectionHeader
Collection.Item = CollectionItem
