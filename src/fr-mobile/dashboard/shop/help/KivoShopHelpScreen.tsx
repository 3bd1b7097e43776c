import { useLanguage } from '@/foundation/texts'
import { ScreenContainer } from '@/shared/common-mobile/screens/ScreenContainer'
import { useT, type FrScreen } from '../../../typed'
import { HelpArticleView } from '../../help/HelpArticleView'
import { PendingHelpPage } from '../../help/PendingHelpPage'
import { useHelpArticle } from '../../help/queries'
import { KivoShopInfoCenter } from './KivoShopInfoCenter'

/** One article, or the help of all stores, which also stands for an article that is no longer there. */
export default function KivoShopHelpScreen({ route }: FrScreen<'KivoShopHelp'>) {
  const t = useT()
  const { slug, parentSections } = route.params ?? {}
  const { helpArticle, query } = useHelpArticle(slug, useLanguage())
  if (helpArticle) return <HelpArticleView {...{ helpArticle, parentSections }} />
  if (slug && query.data === undefined)
    return <PendingHelpPage slug={slug} query={query} page="help_article_footer_contact" />
  return (
    <ScreenContainer title={t('kivoShop:help.title')}>
      <KivoShopInfoCenter />
    </ScreenContainer>
  )
}
