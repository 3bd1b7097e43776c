import { TextButton } from '@/design-system'
import { useOpen } from '../../../typed'

const ARTICLES = {
  declaration: 'je-suis-en-arret-maladie-mon-salaire-est-il-maintenu',
  coverage: 'pouvez-vous-mexpliquer-comment-ont-ete-calculees-mes-indemnites',
}

export function ArticleLink({ about, children }: { about: keyof typeof ARTICLES; children: string }) {
  const open = useOpen()
  return <TextButton onPress={open('HelpArticleV2', { slug: ARTICLES[about] })}>{children}</TextButton>
}
