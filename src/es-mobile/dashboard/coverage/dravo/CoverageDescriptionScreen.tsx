import { useEffect, type ReactNode } from 'react'
import { Heading, VStack } from '@/design-system'
import { useCloseScreen } from '@/shared/common-mobile/navigation/useCloseScreen'
import { ScreenContainer } from '@/shared/common-mobile/screens/ScreenContainer'
import { useLatest } from '@/foundation/hooks'
import { Logger } from '@/foundation/logger'
import { CoverageBanner } from '../../../member/CoverageBanner'
import { ChatWithUs } from '../../../support/ChatWithUs'
import { useT, type EsScreen } from '../../../typed'
import { Prices } from './Prices'
import { useDravoCoverageContent } from './useDravoCoverageContent'

export default function CoverageDescriptionScreen({ route }: EsScreen<'CoverageDescription'>) {
  const t = useT()
  const item = useDravoCoverageContent().find(({ key }) => key === route.params?.contentKey)
  if (!item) return <LeaveAtOnce />
  return (
    <ScreenContainer title={item.title} titleEmoji={item.icon} navProps={{ banner: <CoverageBanner /> }}>
      <VStack gap="$px24">
        {item.description}
        <Prices prices={item.prices} />
        <Section title={t('app:how_does_it_work')}>{item.howItWorks}</Section>
        <Section title={t('app:how_to_book_an_appointment')}>{item.howToBook}</Section>
        <ChatWithUs text={t('app:coverage.contactQuestion')} />
      </VStack>
    </ScreenContainer>
  )
}

function Section({ title, children }: { title: string; children: ReactNode }) {
  if (!children) return null
  return (
    <VStack gap="$px8">
      <Heading variant="xs" aria-level={2} marginBottom={0}>
        {title}
      </Heading>
      {children}
    </VStack>
  )
}

function LeaveAtOnce() {
  const close = useLatest(useCloseScreen())
  useEffect(() => {
    Logger.warn('Content key is not provided')
    close.current()
  }, [close])
  return null
}
