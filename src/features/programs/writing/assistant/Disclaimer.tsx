import { ANext, TextNext } from '@/design-system'
import { useT } from '../../typed'

/** Tells before the first word who reads it. */
export function Disclaimer({ onPrivacyPress }: { onPrivacyPress(): void }) {
  const t = useT()
  return (
    <TextNext size="size14" color="$caption" align="center" sx={{ padding: '$px16' }}>
      {t('aiExercise:conversation.disclaimer')}{' '}
      <ANext size="size14" onPress={onPrivacyPress}>
        {t('aiExercise:conversation.disclaimerPrivacyLink')}
      </ANext>
    </TextNext>
  )
}
