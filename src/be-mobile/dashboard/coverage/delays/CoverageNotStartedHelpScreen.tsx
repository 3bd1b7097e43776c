import { useCoverageInfoQuery } from '@/api-sdk/be/cover'
import { useCurrentUserId } from '@/api-sdk/core'
import { Emoji, HStack, Text } from '@/design-system'
import { useCloseOnDay } from '@/shared/common-mobile/navigation/useCloseOnDay'
import { PendingPage } from '@/shared/common-mobile/screens/PendingPage'
import { ScreenContainer } from '@/shared/common-mobile/screens/ScreenContainer'
import { useT } from '../../../typed'
import { Footer } from '../Footer'
import { WaitingPeriodBanner } from './WaitingPeriodBanner'

export default function CoverageNotStartedHelpScreen() {
  const t = useT()
  const userId = useCurrentUserId()
  const info = useCoverageInfoQuery()
  useCloseOnDay(info.data?.coverageStartDate)
  if (!info.data) return <PendingPage queries={[info]} />
  return (
    <ScreenContainer title={t('app:coverage.help.title')}>
      <HStack gap="$px12" sx={{ alignItems: 'center' }}>
        <Emoji visual="🌻" size="size32" />
        <Text sx={{ flex: 1 }}>{t('app:coverage.help.start', { date: info.data.coverageStartDate })}</Text>
      </HStack>
      {userId && (
        <WaitingPeriodBanner beneficiaryId={userId} i18Key="app:coverage.search.waitingPeriodBanner" />
      )}
      <Footer />
    </ScreenContainer>
  )
}
