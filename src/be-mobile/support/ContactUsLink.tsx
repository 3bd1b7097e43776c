import type { CareContext } from '@/api-sdk/be/support'
import { ListHeader, ListItem } from '@/design-system'
import { useT } from '../typed'
import { useDisplayIntercom } from './useDisplayIntercom'

/** The foot of a page of details. Support learns from `careContext` what the question is about. */
export function ContactUsLink({ title, careContext }: { title: string; careContext: CareContext }) {
  const t = useT()
  const { displayIntercomConversationsList } = useDisplayIntercom()
  return (
    <>
      <ListHeader title={t('app:contactUs.title')} />
      <ListItem
        variant="action"
        title={title}
        subtitle={t('app:contactUs.cta')}
        decorProps={{ type: 'plimsy', expression: 'winking', size: 'size32' }}
        hideCaret
        onPress={() => displayIntercomConversationsList(careContext)}
      />
    </>
  )
}
