import type { ReactNode } from 'react'
import { usePreventionArticle } from '@/api-sdk/content/prevention'
import { PendingSection } from '@/shared/common-mobile/screens/PendingSection'
import { ArticleText } from '@/shared/health-content/ArticleText'

interface Props {
  id: string
  /** The article's text without its advice, which the programme itself holds. */
  children: ReactNode
}

/** An article as its own page has it. Its text can be read meanwhile, and when the rest can't be loaded. */
export function TaskArticle({ id, children }: Props) {
  const query = usePreventionArticle({ id })
  if (query.data) return <ArticleText article={query.data} />
  return (
    <>
      {children}
      <PendingSection queries={[query]} />
    </>
  )
}
