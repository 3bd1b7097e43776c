import { useUpdateInsuranceProfileMutation } from '@/api-sdk/fr/insurance/insuranceProfile'
import type { InsuranceProfile } from '@/api-sdk/fr/records/insuranceProfile'
import { Alert, Box, Divider, HStack, Switch, Text } from '@/design-system'
import { readToday } from '@/foundation/dates'
import { useSendGuard } from '@/foundation/useSendGuard'
import { SendFailure } from '@/shared/common-mobile/forms/failures'
import { getErrorMessage } from '../../../../identity/apiErrors'
import { useT } from '../../../../typed'
import { shouldDisplayTpCardAlreadyOnItsWay } from './tpCardStatus'

export function KivoCardOptOut({ profile }: { profile: InsuranceProfile }) {
  const t = useT()
  const { mutateAsync: update } = useUpdateInsuranceProfileMutation()
  const { guard, isSending, failure } = useSendGuard()

  const choose = (wantsPaper: boolean) =>
    guard(async () => {
      const hasOptedOutPhysicalTpCardOn = wantsPaper ? null : readToday()
      await update({ insuranceProfileId: profile.id, data: { hasOptedOutPhysicalTpCardOn } })
    })

  return (
    <>
      <Divider />
      <HStack gap="$px16" sx={{ alignItems: 'center' }}>
        <Box sx={{ flex: 1 }}>
          <Text weight="medium">{t('app:kivoCardOptOut.label')}</Text>
          <Text size="size14" color="grey700">
            {t('app:kivoCardOptOut.description')}
          </Text>
        </Box>
        <Switch
          aria-label={t('app:kivoCardOptOut.label')}
          value={!profile.hasOptedOutPhysicalTpCardOn}
          disabled={isSending}
          onChange={choose}
        />
      </HStack>
      <SendFailure failure={failure}>{getErrorMessage(failure, t)}</SendFailure>
      {shouldDisplayTpCardAlreadyOnItsWay(profile) && (
        <Alert isAnswer variant="informative" description={t('app:kivoCardOptOut.alreadyOnItsWay')} />
      )}
    </>
  )
}
