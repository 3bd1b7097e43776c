import type { QueryResult } from '@/api-sdk/core'
import { Screen } from '@/design-system'
import { ErrorScreen } from '@/shared/common-mobile/screens/ErrorScreen'
import { LoadingScreenContainer } from '@/shared/common-mobile/screens/LoadingScreenContainer'
import { useT } from '../../typed'
import { ContactUsLink } from './support-chat/ContactUsLink'
import { useContactUs } from './support-chat/useContactUs'

interface Props {
  slug: string
  query: QueryResult<unknown>
  page: 'help_article_footer_contact' | 'help_section_contact'
}

/**
 * In place of an article or a section that isn't there: the loader, the failure, or that no such page exists. Whoever looks
 * for help can ask a person all the same.
 */
export function PendingHelpPage({ slug, query, page }: Props) {
  const t = useT()
  const contactUs = useContactUs()
  if (query.isLoading) return <LoadingScreenContainer />
  const { isError, error, refetch } = query
  const trouble = isError ? 'failed' : 'missing'
  return (
    <ErrorScreen
      leftItem={<Screen.BackButton />}
      title={t(`helpCenter:pendingHelpPage.${trouble}.title`)}
      message={t(`helpCenter:pendingHelpPage.${trouble}.message`)}
      error={error}
      buttonLabel={isError ? t('app:cta.retry') : t('helpCenter:pendingHelpPage.askSupport')}
      onPress={isError ? refetch : () => contactUs({ page, helpCenterContext: { slugs: [slug] } })}
    >
      {isError && <ContactUsLink page={page} helpCenterContext={{ slugs: [slug] }} />}
    </ErrorScreen>
  )
}
