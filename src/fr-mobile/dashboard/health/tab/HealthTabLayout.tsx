import { useScrollToTop } from '@react-navigation/native'
import { useRef } from 'react'
import type { ScrollView } from 'react-native'
import { useSpaces } from '@/api-sdk/content/spaces'
import { useGetWalkEligibilityQuery, useGetWalkUserInfoQuery } from '@/api-sdk/fr/walk'
import { Action, BaseText, Screen, ServiceButton, VStack } from '@/design-system'
import { WalkingChallengeWidgetCard } from '@/features/walk/home-cards/WalkingChallengeWidgetCard'
import { SessionsNotice } from '@/shared/clinic/booking/sessions/SessionsNotice'
import { UnsentNotice } from '@/shared/clinic/conversation-list/UnsentNotice'
import { LoadingRows } from '@/shared/common-mobile/screens/LoadingList'
import { PendingSection } from '@/shared/common-mobile/screens/PendingSection'
import { useHoldBack } from '@/shared/common-mobile/screens/useHoldBack'
import { useRefresh } from '@/shared/common-mobile/screens/useRefresh'
import { useT, type Open } from '../../../typed'
import { ForYouCardsContext } from '../for-you/ForYouCardsContext'
import { ConversationsSection } from './ConversationsSection'
import { ForYouCards } from './ForYouCards'
import { ProgramsSections } from './ProgramsSections'
import { SessionsSection } from './SessionsSection'
import { shownOnTab } from './shownOnTab'
import { SpacesSection } from './SpacesSection'
import { usePromotionals, type FeedOptions } from './usePromotionals'
import { useTrackHealthTabViewed } from './useTrackHealthTabViewed'

/** Each section has its own request, and says by itself when that fails. */
export function HealthTabLayout({ open, ...options }: FeedOptions & { open: Open }) {
  const t = useT()
  const feed = usePromotionals(options)
  const { cards, conversations, upcoming, items, sessions, programs, isLoading } = feed
  const spaces = useSpaces({})
  const walk = useGetWalkEligibilityQuery()
  // The card that invites to the walk names the member.
  const walker = useGetWalkUserInfoQuery({
    enabled: items.featured.some(({ cardStyle }) => cardStyle === 'walking_challenge'),
  })
  const isHeldBack = useHoldBack(
    isLoading || (!spaces.data && !spaces.isFetched) || walk.isPending || walker.isLoading,
  )
  const refresh = useRefresh('health_tab', [...feed.queries, spaces])
  const list = useRef<ScrollView>(null)
  useScrollToTop(list)
  const shown = shownOnTab(feed)
  useTrackHealthTabViewed(isLoading, shown)
  const hasNothing =
    !isLoading &&
    !feed.hasFailed &&
    !conversations.query.data?.length &&
    shown.content_shown_above_space_count === 0

  return (
    <Screen.ScrollView scrollRef={list} edges={[]} {...refresh}>
      <ForYouCardsContext>
        <VStack gap="$px24" sx={{ paddingHorizontal: '$px16', paddingBottom: '$px24' }}>
          {/* What members come for most stands above all that may still arrive. */}
          <ServiceButton
            title={t('app:kivoClinicNavigation.body.conversations.askQuestion')}
            subtitle={t('app:healthTab.ask.subtitle')}
            icon="MedicalChat"
            iconGradient="orange-to-purple"
            onPress={open('MedicalChat')}
          />
          <UnsentNotice onOpen={(conversation) => open('MedicalConversation', conversation)()} />
          {/* An unpaid premium or a missing paper waits for no other answer. */}
          {cards.isFetched && !cards.data && <PendingSection queries={[cards]} />}
          <ForYouCards items={items.urgent} />
          {isHeldBack ? (
            // An urgent card takes their place, and doesn't push them down.
            items.urgent.length === 0 && <LoadingRows picture={40} />
          ) : (
            <>
              <WalkingChallengeWidgetCard open={(route) => open(route)()} />
              {hasNothing && <BaseText>{t('app:healthTab.nothingYet')}</BaseText>}
              <ConversationsSection {...conversations} open={open} />
              <SessionsNotice query={upcoming.query} />
              <SessionsSection group="today" sessions={sessions.today} />
              <SessionsSection group="invitations" sessions={sessions.invitations} />
              <ForYouCards items={items.featured} />
              <ProgramsSections {...programs} />
              <SpacesSection query={spaces} open={open} />
              <SessionsSection group="later" sessions={sessions.later} />
              <Action
                title={t('app:healthTab.findDoctor.title')}
                subtitle={t('app:healthTab.findDoctor.subtitle')}
                decorProps={{ type: 'icon', visual: 'MapLocation', size: 'size32', variant: 'action' }}
                onPress={open('KivoMapSearch')}
              />
              <ForYouCards items={items.default} />
            </>
          )}
        </VStack>
      </ForYouCardsContext>
    </Screen.ScrollView>
  )
}
