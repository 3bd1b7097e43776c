import type { CareContext } from '@/api-sdk/be/support'
import { ListHeader, ListItem } from '@/design-system'
import { useT } from '../typed'
import { useDisplayIntercom } from './useDisplayIntercom'

interface Props {
  title?: string
  careContext?: CareContext
}

/** The foot of a page. Under one of details, support learns from `careContext` what the question is about. */
export function ContactUsLink({ title, careContext }: Props) {
  const t = useT()
  const { displayIntercomConversationsList } = useDisplayIntercom()
  return (
    <>
      <ListHeader title={t('app:contactUs.title')} />
      <ListItem
        variant="action"
        title={title ?? t('app:contactUs.cta')}
        subtitle={title && t('app:contactUs.cta')}
        decorProps={{ type: 'plimsy', expression: 'winking', size: 'size32' }}
        hideCaret
        onPress={() => displayIntercomConversationsList(careContext)}
      />
    </>
  )
}
