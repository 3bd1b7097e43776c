import { usePreventionArticle } from '@/api-sdk/content/prevention'
import { A, Alert, PressArea, type IconName } from '@/design-system'
import type { SuggestionCardProps } from '@/shared/clinic/messages/listProps'
import { readLink } from '@/shared/clinic/messages/readLink'
import { DatoImage } from '@/shared/health-content/DatoImage'
import { useT } from '../../typed'
import { formatArticleInfo, type ArticleKind } from './contentInfo'
import { MedicalConversationSuggestionContentFooter } from './MedicalConversationSuggestionContentFooter'
import { frame, PendingContent, PICTURE_HEIGHT } from './PendingContent'

export interface ArticleCardProps extends Pick<SuggestionCardProps, 'suggestionMetadata'> {
  navigateToSpace(space: { spaceId: string }): void
  navigateToArticle(article: { articleId: string; spaceId?: string }): void
}

interface Props extends ArticleCardProps {
  kind: ArticleKind
  iconVisual: IconName
}

/** An article that a professional proposes. One that is gone leads to the health space where it stood. */
export function ArticleCard(props: Props) {
  const { suggestionMetadata, navigateToSpace, navigateToArticle, kind, iconVisual } = props
  const t = useT()
  const link = readLink(suggestionMetadata)
  // The article's own address names them as the app's links do.
  const spaceId = link.spaceId ?? link.space_id
  const query = usePreventionArticle({ id: link.datoId ?? link.article_id })
  const article = query.data
  if (!article) {
    const wayOut = spaceId && (
      <A onPress={() => navigateToSpace({ spaceId })}>
        {t(`medicalChat:conversation.hpSuggestion.${kind}.contentNotFoundDescription`)}
      </A>
    )
    const title = t(`medicalChat:conversation.hpSuggestion.${kind}.contentNotFound`)
    return (
      <PendingContent
        query={query}
        gone={<Alert variant="informative" title={title} description={wayOut} />}
      />
    )
  }
  return (
    <PressArea
      onPress={() => navigateToArticle({ articleId: article.id, spaceId: article.space?.id })}
      sx={{ ...frame, borderWidth: 1, borderColor: 'grey100', pressStyle: { opacity: 0.7 } }}
    >
      <DatoImage image={article.coverPicture} width="100%" height={PICTURE_HEIGHT} />
      <MedicalConversationSuggestionContentFooter
        title={article.title}
        subtitle={formatArticleInfo(article, kind, t)}
        iconVisual={iconVisual}
        variant="dark"
      />
    </PressArea>
  )
}
