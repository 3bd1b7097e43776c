import { Alert, Button } from '@/design-system'
import { outbox } from '../conversation/outbox'
import { useStillUnsent } from '../conversation/useStillUnsent'
import { subjectOf } from '../conversationRoute'
import type { ConversationTarget } from '../routes'
import { useT } from '../typed'

interface Props {
  onOpen(target: ConversationTarget): void
}

/** Stands where a member looks for an answer: a question that was never sent has no conversation of its own. */
export function UnsentNotice({ onOpen }: Props) {
  const t = useT()
  const target = useStillUnsent().find(({ isHushed }) => !isHushed)?.target
  if (!target) return null
  return (
    <Alert
      variant="negative"
      description={t('medicalChat:conversationList.unsent')}
      sx={{ marginVertical: '$px12' }}
      onClose={() => outbox.hush(subjectOf(target))}
    >
      <Button size="sm" onPress={() => onOpen(target)}>
        {t('medicalChat:conversationList.openUnsent')}
      </Button>
    </Alert>
  )
}
