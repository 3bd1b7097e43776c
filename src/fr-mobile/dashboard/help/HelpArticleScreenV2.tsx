import { useEffect } from 'react'
import { Screen } from '@/design-system'
import { ErrorScreen } from '@/shared/common-mobile/screens/ErrorScreen'
import { LoadingScreenContainer } from '@/shared/common-mobile/screens/LoadingScreenContainer'
import { useTracking } from '@/shared/common-mobile/tracking/TrackingProvider'
import { useLanguage } from '@/foundation/texts'
import { useContactUs } from './support-chat/useContactUs'
import { useT, type FrScreen } from '../../typed'
import { HelpArticleContentV2 } from './HelpArticleContentV2'
import { useHelpArticle } from './queries'
import { getOrigin } from './visitedScreens'

export default function HelpArticleScreenV2({ route }: FrScreen<'HelpArticleV2'>) {
  const slug = route.params?.slug ?? ''
  const t = useT()
  const contactUs = useContactUs()
  const { helpArticle, isLoadingHelpArticle, isError, error, refetch } = useHelpArticle(slug, useLanguage())
  useTrackArticle(slug)

  if (helpArticle) return <HelpArticleContentV2 helpArticle={helpArticle} />
  if (isLoadingHelpArticle) return <LoadingScreenContainer />
  const trouble = isError ? 'failed' : 'missing'
  const askSupport = () =>
    contactUs({ page: 'help_article_footer_contact', helpCenterContext: { slugs: [slug] } })
  return (
    <ErrorScreen
      leftItem={<Screen.BackButton />}
      title={t(`helpCenter:helpArticleScreen.${trouble}.title`)}
      message={t(`helpCenter:helpArticleScreen.${trouble}.message`)}
      error={error}
      buttonLabel={isError ? t('app:cta.retry') : t('helpCenter:helpArticleScreen.askSupport')}
      onPress={isError ? refetch : askSupport}
    />
  )
}

function useTrackArticle(slug: string) {
  const { trackEvent } = useTracking()
  useEffect(() => {
    const origin = getOrigin('HelpArticleV2', slug)
    const item = {
      ...origin,
      ...(origin.origin_name === 'HelpListShowSuggestedArticles' && { origin_name: 'Help' }),
      destination_name: 'HelpArticleV2',
      destination_content: slug,
    }
    trackEvent({ name: 'link_clicked', properties: { name: slug, item } })
    trackEvent({ name: 'screen_viewed', properties: { content: slug, item: origin } })
  }, [slug, trackEvent])
}
