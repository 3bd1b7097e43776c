import { useApi } from '@/api-sdk/common/useApi'
import { isApiError } from '@/api-sdk/core'
import { Box, Button, DateInput, Text } from '@/design-system'
import { useToday } from '@/foundation/today'
import { useForm } from '@/shared/common-mobile/forms/useForm'
import { StepPage } from '@/shared/common-mobile/screens/StepPage'
import { useCoverEnd } from '../../member/useCoverEnd'
import { useT, type BeScreen } from '../../typed'

const isUncovered = (failure: unknown) => isApiError(failure) && failure.kivodesc === 'NOT_COVERED'

export default function UserProfileAttestationSelectorScreen({
  navigation,
  route,
}: BeScreen<'UserProfileAttestationSelector'>) {
  const t = useT()
  const api = useApi()
  const title = t('app:profile.tab.insuranceCertificate')
  const today = useToday()
  const { lastDay, mayHaveEnded, mayEndBefore } = useCoverEnd()
  const form = useForm<{ day?: string | null }>({
    initialValues: { day: (mayHaveEnded && lastDay) || today },
    // On the first morning of a cover, the day before would be refused.
    areStored: true,
    rules: { day: (day) => !day && t('app:profile.attestation.invalidDate') },
    refusals: {
      day(failure): string | false {
        if (!isUncovered(failure)) return false
        return lastDay && mayEndBefore(form.values.day)
          ? t('app:profile.attestation.notCoveredAfter', { date: lastDay })
          : t('app:profile.attestation.notCovered')
      },
    },
    async onSubmit({ day }) {
      const fileUri = await api.user.getAttestationURL(route.params.userId, day ?? undefined)
      navigation.navigate('DocumentPreview', { fileUri, documentType: 'application/pdf', title })
    },
  })
  return (
    <StepPage
      title={title}
      subtitle={t('app:profile.attestation.description')}
      footer={
        <Button size="lg" progress={form.isSending} onPress={form.submit}>
          {t('app:profile.attestation.open')}
        </Button>
      }
    >
      <DateInput {...form.date('day')} label={t('app:profile.attestation.date')} />
      {form.failure ? (
        <Box role="alert">
          <Text color="negative700">{t('app:errorGeneric')}</Text>
        </Box>
      ) : null}
    </StepPage>
  )
}
