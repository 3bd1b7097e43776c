import { RequestType, type ReimbursementRequest } from '@/api-sdk/be/records/reimbursementRequest'
import { ListItem } from '@/design-system'
import { SwipeRow } from '@/shared/common-mobile/journal/SwipeRow'
import { formatNumericDay, joinDetails } from '../../../formats/formats'
import { useBeNavigation, useOpen, useT } from '../../../typed'

const looks = {
  blocked: { emoji: '🚫', color: 'negative' },
  archived: { emoji: '📁', color: 'grey' },
} as const

export function ReimbursementRequestListItem({
  reimbursementRequest,
}: {
  reimbursementRequest: ReimbursementRequest
}) {
  const { id, userId, isArchived, requestType, createdAt, beneficiaryFirstName } = reimbursementRequest
  const t = useT()
  const open = useOpen()
  const navigation = useBeNavigation()

  const status = isArchived ? 'archived' : 'blocked'
  const type = requestType === RequestType.Quote ? RequestType.Quote : RequestType.Claim
  const title = isArchived
    ? t(`app:reimbursementRequests.requestTitleArchived.${type}`)
    : t(`app:reimbursementRequests.requestTitle.${type}`)
  const subtitle = joinDetails(formatNumericDay(createdAt), beneficiaryFirstName)

  const row = (onLongPress?: () => void) => (
    <ListItem
      {...{ title, subtitle, onLongPress }}
      decorProps={{ type: 'emoji', visual: looks[status].emoji }}
      optionProps={{
        type: 'colored_tag',
        color: looks[status].color,
        children: t(`app:reimbursementRequests.requestStatus.${status}`),
      }}
      onPress={open('UnblockReimbursementRequest', { reimbursementRequestId: id })}
    />
  )
  if (isArchived) return row()

  return (
    <SwipeRow
      // The list recycles its rows: another request starts closed.
      key={id}
      icon="ArrowDown"
      label={t('app:reimbursementRequests.archiveRequest.button')}
      aria-label={t('app:reimbursementRequests.archiveRequest.label', {
        request: joinDetails(title, subtitle),
      })}
      onAction={(slideBack) => {
        slideBack()
        navigation.navigate('ArchiveReimbursementRequest', { userId, reimbursementRequestId: id })
      }}
    >
      {row}
    </SwipeRow>
  )
}
