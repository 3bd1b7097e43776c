import { ArticleCard, type ArticleCardProps } from './ArticleCard'

export const MedicalConversationSuggestionCardArticle = (props: ArticleCardProps) => (
  <ArticleCard {...props} kind="contentArticle" iconVisual="BookHeart" />
)
