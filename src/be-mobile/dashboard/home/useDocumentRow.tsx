import { useCallback, type ComponentProps } from 'react'
import type { Id } from '@/api-sdk/core'
import type { JournalRow } from '@/shared/common-mobile/journal/sections'
import { useDependentsFirstNames } from '../../member/useDependentsFirstNames'
import { useOpen } from '../../typed'
import { UserDocumentListItem } from '../documents/UserDocumentListItem'
import { rowDate } from './homeList'

type ItemProps = ComponentProps<typeof UserDocumentListItem>

/** Gives the row of a document on file, or of one that waits on this phone. */
export function useDocumentRow() {
  const open = useOpen()
  const { hasDependents, userFirstNames } = useDependentsFirstNames()
  return useCallback(
    (
      document: ItemProps['document'] & { id: Id },
      look?: Pick<ItemProps, 'title' | 'decorProps'>,
    ): JournalRow => ({
      type: 'document',
      key: document.id,
      date: rowDate(document.createdAt),
      render: () => (
        <UserDocumentListItem
          {...look}
          document={document}
          dependentFirstName={hasDependents ? userFirstNames.get(document.userId ?? null) : undefined}
          onPress={open('UserDocumentDetails', { documentId: document.id })}
        />
      ),
    }),
    [open, hasDependents, userFirstNames],
  )
}
