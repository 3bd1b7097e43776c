import { ArticleCard, type ArticleCardProps } from './ArticleCard'

/** For an article made of short video lessons. */
export const MedicalConversationSuggestionCardVideoGroup = (props: ArticleCardProps) => (
  <ArticleCard {...props} kind="contentVideoGroup" iconVisual="VideoPlural" />
)
