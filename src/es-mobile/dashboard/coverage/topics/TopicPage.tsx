import type { ReactNode } from 'react'
import { LoadingScreenContainer } from '@/shared/common-mobile/screens/LoadingScreenContainer'
import { ScreenContainer } from '@/shared/common-mobile/screens/ScreenContainer'
import { CoverageBanner } from '../../../member/CoverageBanner'
import { EsErrorScreen } from '../../../screens/EsErrorScreen'
import { ContactUs } from '../../../support/ContactUs'
import { useEsNavigation, useT } from '../../../typed'
import type { useCoverageContent } from '../content/useCoverageContent'

/** The frame of a category and of a topic. */
export function TopicPage({ title, emoji, children }: { title: string; emoji: string; children: ReactNode }) {
  const t = useT()
  return (
    <ScreenContainer
      title={title}
      titleEmoji={emoji}
      navProps={{ banner: <CoverageBanner /> }}
      footerElement={<ContactUs title={t('app:coverage.contactQuestion')} />}
    >
      {children}
    </ScreenContainer>
  )
}

/** In place of a page that the content doesn't hold, or doesn't hold yet. */
export function MissingPage({ content }: { content: ReturnType<typeof useCoverageContent> }) {
  const t = useT()
  const navigation = useEsNavigation()
  const { data, error, isFetching, refetch } = content
  if (isFetching || (!data && !error)) return <LoadingScreenContainer />
  if (error) return <EsErrorScreen error={error} onPress={refetch} />
  return (
    <EsErrorScreen
      message={t('app:coverage.unknownTopic')}
      buttonLabel={t('app:close')}
      onPress={navigation.goBack}
    />
  )
}
