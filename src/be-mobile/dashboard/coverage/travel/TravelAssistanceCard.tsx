import type { BeDependent } from '@/api-sdk/be/records/family'
import { Box, HStack, Loader, Text } from '@/design-system'
import { formatAssurCardNumber } from '../../../formats/formats'
import { useMayBeCovered } from '../../../member/useMayBeCovered'
import { useT } from '../../../typed'
import { useCoverNote } from '../delays/useCoverNote'
import { RetryAlert } from '../RetryAlert'

export function TravelAssistanceCard({ dependent }: { dependent: BeDependent }) {
  const { user, insuranceProfile } = dependent
  const t = useT()
  const { cover, mayBeCovered, hasFailed, retry } = useMayBeCovered(user.id, 'assistanceAbroad')
  const note = useCoverNote(dependent, cover?.waitingPeriod)
  const cardNumber = formatAssurCardNumber(insuranceProfile?.assurCardNumber ?? '') || '–'
  const line = (value: string) => t('app:travelAssistance.card', { firstName: user.firstName ?? '', value })
  if (mayBeCovered === undefined && hasFailed)
    return (
      <Box role="listitem">
        <RetryAlert title={line(cardNumber)} onRetry={retry} />
      </Box>
    )

  return (
    <HStack role="listitem" gap="$px8" sx={{ alignItems: 'center' }}>
      <Text aria-hidden>•</Text>
      {/* The number is there at once: on a bad line abroad, the answer on the cover may take long. */}
      <Text selectable sx={{ flex: 1 }}>
        {line(mayBeCovered === false ? t('app:preCare.notCovered') : cardNumber)}
        {mayBeCovered && note ? ` (${note})` : null}
      </Text>
      {mayBeCovered === undefined && <Loader size="sm" color="brand" />}
    </HStack>
  )
}
