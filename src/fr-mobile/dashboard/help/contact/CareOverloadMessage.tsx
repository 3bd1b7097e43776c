import { useOverloadMessageStatusQuery } from '@/api-sdk/fr/insurance/support'
import { Alert, Emoji, ParagraphNext } from '@/design-system'
import { useT } from '../../../typed'

const USUAL_PARAGRAPHS = ['first', 'second', 'third'] as const

export function CareOverloadMessage({ message }: { message?: string | null }) {
  const t = useT()
  const paragraphs =
    message && typeof message === 'string'
      ? message.replaceAll('&nbsp;', '\u00a0').split('\n\n')
      : USUAL_PARAGRAPHS.map((place) => t(`app:careOverloadMessage.body.paragraph.${place}`))
  return paragraphs.map((text, index) => <ParagraphNext key={`para-${index}`}>{text}</ParagraphNext>)
}

/** Asks afresh each time it is shown: yesterday's rush is no news. */
export function CareOverloadMessageQuery() {
  const t = useT()
  const { data } = useOverloadMessageStatusQuery({ staleTime: 0, gcTime: 0, retry: false, saved: false })
  if (!data?.isActive) return null
  return (
    <Alert
      variant="warning"
      icon={<Emoji visual="👉" size="size24" />}
      title={t('app:careOverloadMessageQuery.alert')}
    >
      <CareOverloadMessage message={data.message} />
    </Alert>
  )
}
