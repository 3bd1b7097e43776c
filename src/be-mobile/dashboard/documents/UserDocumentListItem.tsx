import type { UserDocument } from '@/api-sdk/be/records/document'
import { ListItem, type ListItemProps } from '@/design-system'
import { documentDate, documentTitle } from '../../formats/documentLabels'
import { documentTag } from '../../formats/statuses'
import { joinDetails } from '../../formats/formats'
import { useT } from '../../typed'

interface Props extends ListItemProps {
  document: Pick<UserDocument, 'type' | 'status' | 'createdAt'> &
    Partial<Omit<UserDocument, 'id'>> & { progress?: number }
  /** Left out for a member who is alone on the policy. */
  dependentFirstName?: string
}

/** Further props go to the row, and win over its own. */
export function UserDocumentListItem({ document, title, dependentFirstName, ...row }: Props) {
  const t = useT()
  const tag = documentTag(document, t)
  const { status, progress } = document
  const bar = status === 'uploading' ? ({ type: 'progress', progress } as const) : undefined
  return (
    <ListItem
      title={title ?? documentTitle(document, t)}
      subtitle={joinDetails(documentDate(document.createdAt, t), dependentFirstName)}
      optionProps={tag ? { type: 'colored_tag', ...tag } : bar}
      {...row}
    />
  )
}
