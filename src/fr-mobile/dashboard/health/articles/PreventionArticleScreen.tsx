import { usePreventionArticle, type PreventionArticleRecord } from '@/api-sdk/content/prevention'
import { Screen } from '@/design-system'
import { useCloseScreen } from '@/shared/common-mobile/navigation/useCloseScreen'
import { PendingPage } from '@/shared/common-mobile/screens/PendingPage'
import { useTracking } from '@/shared/common-mobile/tracking/TrackingProvider'
import type { FrScreen } from '../../../typed'
import { ExtraSection } from './ExtraSection'
import { MainSection } from './MainSection'
import { useScrollDepth } from './useScrollDepth'
import { useTrackReading } from './useTrackReading'

type Props = FrScreen<'PreventionArticle'>

export default function PreventionArticleScreen(props: Props) {
  const query = usePreventionArticle({ id: props.route.params.articleId })
  const article = query.data
  if (!article) return <PendingPage queries={[query]} mayBeGone />
  // The next article opens in this same screen. By its key it starts at its top, and is measured by itself.
  return <ArticlePage key={article.id} {...props} article={article} />
}

function ArticlePage({ article, navigation, route }: Props & { article: PreventionArticleRecord }) {
  const { spaceId, spaceSlug, overrideBack, showBack = true, showClose } = route.params
  const close = useCloseScreen()
  const { trackEvent } = useTracking()
  const { trackScrolled } = useTrackReading(article, { spaceId, spaceSlug })
  const { scrollProps, getDepth } = useScrollDepth()

  function leave() {
    const depth = getDepth()
    if (!close()) return
    if (depth !== undefined) trackScrolled(depth)
    if (overrideBack && spaceId) navigation.navigate('SpaceScreen', spaceSlug ? { spaceSlug } : { spaceId })
  }

  function openOtherArticle(articleId: string) {
    const properties = { name: 'prevention_article_to_other_article', content: articleId, screen: article.id }
    trackEvent({ name: 'button_clicked', properties })
    navigation.replaceParams({ articleId, spaceId, overrideBack })
  }

  return (
    <Screen.Container backgroundColor="white">
      <Screen.Nav
        title={article.title}
        leftItem={showBack && <Screen.BackButton onPress={leave} />}
        rightItem={showClose && <Screen.BackButton visual="Close" onPress={leave} />}
      />
      <Screen.ScrollView {...scrollProps}>
        <MainSection preventionArticle={article} />
        <ExtraSection preventionArticle={article} spaceId={spaceId} onOpenOtherArticle={openOtherArticle} />
      </Screen.ScrollView>
    </Screen.Container>
  )
}
