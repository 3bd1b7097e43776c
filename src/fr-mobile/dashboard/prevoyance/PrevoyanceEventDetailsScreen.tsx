import { useEffect, useEffectEvent } from 'react'
import { PrevoyanceEventType } from '@/api-sdk/fr/enums/prevoyance'
import { useMemberWorkStoppageQuery } from '@/api-sdk/fr/prevoyance/events'
import type { WorkStoppage } from '@/api-sdk/fr/records/prevoyance'
import { Alert, Screen, VStack } from '@/design-system'
import { IncompleteNotice } from '@/shared/common-mobile/screens/IncompleteNotice'
import { PendingPage } from '@/shared/common-mobile/screens/PendingPage'
import { ContactUsLink } from '../help/support-chat/ContactUsLink'
import { useOpen, useT, type FrScreen, type Open } from '../../typed'
import { useRefresh } from '@/shared/common-mobile/screens/useRefresh'
import { MissingInformationAlert } from './MissingInformationAlert'
import { PrevoyanceDocumentsSection } from './PrevoyanceDocumentsSection'
import { getMissingDocuments, refusalOf } from './rules'

export default function PrevoyanceEventDetailsScreen({ route }: FrScreen<'PrevoyanceEventDetails'>) {
  const { prevoyanceEventId, prevoyanceEventType } = route.params
  const t = useT()
  const open = useOpen()
  const isWorkStoppage = prevoyanceEventType === PrevoyanceEventType.WorkStoppage
  const query = useMemberWorkStoppageQuery(prevoyanceEventId, { enabled: isWorkStoppage })
  const refresh = useRefresh('prevoyance_event', [query])

  const leave = useEffectEvent(open('InsuranceTab', { subTab: 'prevoyance' }))
  useEffect(() => {
    if (!isWorkStoppage) leave()
  }, [isWorkStoppage])
  if (!isWorkStoppage) return null

  const workStoppage = query.data
  const title = t('app:prevoyanceEventDetail.title')
  if (!workStoppage) return <PendingPage queries={[query]} title={title} mayBeGone />

  const subtitle = t(`app:prevoyanceEventDetail.${workStoppage.endDate ? 'subtitle' : 'subtitleOngoing'}`, {
    startDate: workStoppage.date,
    endDate: workStoppage.endDate,
  })
  return (
    <Screen.Container backgroundColor="white">
      <Screen.Nav title={title} leftItem={<Screen.BackButton />} />
      <Screen.ScrollView {...refresh}>
        <Screen.Title title={title} subtitle={subtitle} />
        {query.isIncomplete && (
          <Screen.Wrapper>
            <IncompleteNotice onRetry={query.refetch} />
          </Screen.Wrapper>
        )}
        <Details workStoppage={workStoppage} open={open} />
      </Screen.ScrollView>
    </Screen.Container>
  )
}

function Details(props: { workStoppage: WorkStoppage; open: Open }) {
  const t = useT()
  const missing = getMissingDocuments(props.workStoppage)
  const refusal = refusalOf(props.workStoppage)
  return (
    <VStack gap="$px24" sx={{ paddingHorizontal: '$px16', paddingBottom: '$px24' }}>
      {refusal && (
        <Alert
          variant="negative"
          isAnswer={false}
          title={t('app:prevoyanceEventDetail.refused.title')}
          description={t(`app:prevoyanceEventDetail.refused.${refusal}`)}
        />
      )}
      {missing.length > 0 && (
        <VStack gap="$px8">
          {missing.map((type) => (
            <MissingInformationAlert key={type} documentType={type} {...props} />
          ))}
        </VStack>
      )}
      <PrevoyanceDocumentsSection {...props} />
      <ContactUsLink
        page="helpCenter"
        display="interrogative-plimsy"
        title={t('app:prevoyanceEventDetail.help.contactUs.title')}
        actionTitle={t('app:prevoyanceEventDetail.help.contactUs.subtitle')}
      />
    </VStack>
  )
}
