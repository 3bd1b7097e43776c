import { useHealthCoverageQuery } from '@/api-sdk/be/cover'
import type { BeDependent } from '@/api-sdk/be/records/family'
import { Box, HStack, Loader, Text } from '@/design-system'
import { formatAssurCardNumber } from '../../../formats/formats'
import { useT } from '../../../typed'
import { useCoverNote } from '../delays/useCoverNote'
import { RetryAlert } from '../RetryAlert'

export function TravelAssistanceCard({ dependent }: { dependent: BeDependent }) {
  const { user, insuranceProfile } = dependent
  const t = useT()
  const { data: cover, error, isFetching, refetch } = useHealthCoverageQuery(user.id)
  const note = useCoverNote(dependent, cover?.waitingPeriod)
  const cardNumber = formatAssurCardNumber(insuranceProfile?.assurCardNumber ?? '') || '–'
  if (!cover && error && !isFetching)
    return (
      <Box role="listitem">
        <RetryAlert title={`${user.firstName}: ${cardNumber}`} onRetry={refetch} />
      </Box>
    )

  return (
    <HStack role="listitem" gap="$px8" sx={{ alignItems: 'center' }}>
      <Text aria-hidden>•</Text>
      {cover ? (
        <Text selectable sx={{ flex: 1 }}>
          {user.firstName}: {cover.assistanceAbroad ? cardNumber : t('app:preCare.notCovered')}
          {cover.assistanceAbroad && note ? ` (${note})` : null}
        </Text>
      ) : (
        <Loader size="sm" color="brand" />
      )}
    </HStack>
  )
}
