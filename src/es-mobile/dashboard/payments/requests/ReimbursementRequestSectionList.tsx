import { useMemo, type ReactNode } from 'react'
import { Button, EmptyPlaceholder, ListDivider, ListItem, Screen } from '@/design-system'
import { useToday } from '@/foundation/today'
import { JournalList } from '@/shared/common-mobile/journal/JournalList'
import { LoadingList } from '@/shared/common-mobile/screens/LoadingList'
import type { JournalRow } from '@/shared/common-mobile/journal/sections'
import { IncompleteNotice } from '@/shared/common-mobile/screens/IncompleteNotice'
import { useRefresh } from '@/shared/common-mobile/screens/useRefresh'
import { useMayClaim } from '../../../member/reimbursementAccess'
import { InlineError } from '../../../screens/InlineError'
import { ChatWithUs } from '../../../support/ChatWithUs'
import { useOpen, useT } from '../../../typed'
import { MissingIban } from './MissingIban'
import { sectionsOf, subtitleOf, type ListedRequest } from './requests'
import { useListedRequests } from './useListedRequests'

/** All of a screen below its bar: the requests, with what has yet to be sent above them, and the way to a new one. */
export function ReimbursementRequestSectionList({ unsent }: { unsent?: ReactNode }) {
  const t = useT()
  const open = useOpen()
  const { query, requests } = useListedRequests()
  const mayClaim = useMayClaim()
  const refresh = useRefresh('reimbursements', [query])
  const rows = useMemo(
    () =>
      sectionsOf(requests, t).flatMap(([title, group]): JournalRow[] => [
        { type: 'section', key: title, render: () => <ListDivider title={title} /> },
        ...group.map((request) => ({
          type: 'request',
          key: request.id,
          render: () => <ReimbursementRequestListItem request={request} />,
        })),
      ]),
    [requests, t],
  )

  function notice() {
    if (!query.data && query.isError) return <InlineError onPress={query.refetch} />
    if (!query.data) return <LoadingList label={t('app:postCare.reimbursementsList.loading')} />
    if (query.isError || query.isIncomplete)
      return (
        <IncompleteNotice
          message={query.isError ? t('app:payments.requestsNotRefreshed') : undefined}
          onRetry={query.refetch}
        />
      )
    return (
      !rows.length && <EmptyPlaceholder icon={{ visual: 'Document' }} title={t('app:payments.noRequests')} />
    )
  }

  return (
    <>
      <JournalList
        rows={rows}
        notice={
          <>
            {unsent}
            <MissingIban requests={requests} />
            {notice()}
          </>
        }
        {...refresh}
      />
      <Screen.FixedActionArea>
        {mayClaim === false ? (
          <ChatWithUs text={t('app:payments.nothingToClaim')} displayPlimsy={false} size="size14" />
        ) : (
          <Button size="lg" onPress={open('PostCare')}>
            {t('app:payments.newRequest')}
          </Button>
        )}
      </Screen.FixedActionArea>
    </>
  )
}

function ReimbursementRequestListItem({ request }: { request: ListedRequest }) {
  const { id, requestTitle, careReceiver, icon, settled } = request
  const t = useT()
  const open = useOpen()
  return (
    <ListItem
      title={careReceiver ? `${requestTitle} · ${careReceiver}` : requestTitle}
      subtitle={subtitleOf(request, useToday(), t)}
      decorProps={{ type: 'emoji', visual: icon }}
      onPress={open(settled ? 'ReimbursementDetails' : 'ReimbursementTimeline', { requestId: id })}
    />
  )
}
