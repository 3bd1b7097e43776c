import { useCurrentUserId } from '@/api-sdk/core'
import { useInsuranceProfileQuery } from '@/api-sdk/fr/insurance/insuranceProfile'
import { useIsUserAllowedToEditAddressQuery } from '@/api-sdk/fr/insurance/lookups'
import { useResendTpCardMutation } from '@/api-sdk/fr/insurance/tpCard'
import { useCreateOrUpdateAddressMutation } from '@/api-sdk/fr/profile/address'
import { useAddressQuery } from '@/api-sdk/fr/profile/user'
import type { InsuranceProfile } from '@/api-sdk/fr/records/insuranceProfile'
import type { Address } from '@/api-sdk/fr/records/user'
import { Button, showToast, Text, TextInput } from '@/design-system'
import { Logger } from '@/foundation/logger'
import { requiredField } from '@/foundation/validation'
import { SendFailure } from '@/shared/common-mobile/forms/failures'
import { useForm } from '@/shared/common-mobile/forms/useForm'
import { useCloseScreen } from '@/shared/common-mobile/navigation/useCloseScreen'
import { PendingPage } from '@/shared/common-mobile/screens/PendingPage'
import { StepPage } from '@/shared/common-mobile/screens/StepPage'
import { getErrorMessage } from '../../../../identity/apiErrors'
import { isPostalCode } from '../../../../identity/fieldChecks'
import { movesHousehold } from '../../../../policy/enrollment'
import { useMovesAlong } from '../../../../policy/useMovesAlong'
import { useT } from '../../../../typed'

export default function RequestNewKivoCardScreen() {
  const userId = useCurrentUserId()
  const address = useAddressQuery(userId)
  const profile = useInsuranceProfileQuery(userId)
  const mayMove = useIsUserAllowedToEditAddressQuery(userId)
  if (address.data === undefined || profile.data === undefined || mayMove.data === undefined)
    return <PendingPage queries={[address, profile, mayMove]} />
  return <RequestForm address={address.data} profile={profile.data} canEditAddress={mayMove.data} />
}

interface Props {
  address: Address | null
  profile: InsuranceProfile | null
  /** The policy's holder may have kept it to themselves. The card then goes to the address on file. */
  canEditAddress: boolean
}

const homeOf = (address: Address | null) => ({
  street: address?.street ?? '',
  postalCode: address?.postalCode ?? '',
  city: address?.city ?? '',
})
type Home = ReturnType<typeof homeOf>

const isSame = (one: Home, other: Home) =>
  one.street === other.street && one.postalCode === other.postalCode && one.city === other.city

function RequestForm({ address, profile, canEditAddress }: Props) {
  const t = useT()
  const userId = useCurrentUserId()
  const close = useCloseScreen()
  const { mutateAsync: saveAddress } = useCreateOrUpdateAddressMutation()
  const { mutateAsync: resend } = useResendTpCardMutation()
  const type = profile?.currentEnrollmentType ?? profile?.lastEnrollmentType
  const movesAlong = useMovesAlong(
    movesHousehold({ type, isEnded: !profile?.currentEnrollmentType }) ? address?.id : undefined,
  )

  const form = useForm({
    initialValues: homeOf(address),
    areStored: true,
    rules: {
      street: (street) => !requiredField(street) && t('app:requestNewKivoCardScreen.error.street'),
      postalCode: (code) => !isPostalCode(code) && t('app:requestNewKivoCardScreen.error.postalCode'),
      city: (city) => !requiredField(city) && t('app:requestNewKivoCardScreen.error.city'),
    },
    async onSubmit(typed) {
      if (!address?.id || !profile) {
        Logger.error("A user can't ask for a new TP card, the adress id is missing", { userId })
        throw new Error('The member has no address')
      }
      if (!isSame(typed, homeOf(address)))
        await saveAddress({ id: movesAlong.id, userId, name: address.name ?? '', ...typed })
      await resend({ insuranceProfileId: profile.id })
      // The page below may say the same as before: while next year's card is due, or after a second request.
      showToast({ variant: 'positive', message: t('app:requestNewKivoCardScreen.done') })
      close()
    },
  })

  if (canEditAddress && movesAlong.pending.length) return <PendingPage queries={movesAlong.pending} />
  const notice = canEditAddress
    ? movesAlong.notice
    : t('app:updateBeneficiaryProfileScreen.body.address.forbidden')
  return (
    <StepPage
      title={t('app:requestNewKivoCardScreen.title')}
      subtitle={t('app:requestNewKivoCardScreen.subtitle')}
      footer={
        <Button progress={form.isSending} onPress={form.submit}>
          {t('app:requestNewKivoCardScreen.cta')}
        </Button>
      }
    >
      {/* Below the fields, the keyboard would hide it from whoever sends by the return key. */}
      {notice ? <Text color="grey700">{notice}</Text> : null}
      <TextInput
        {...form.text('street')}
        disabled={!canEditAddress}
        label={t('app:requestNewKivoCardScreen.street')}
        autoComplete="street-address"
      />
      <TextInput
        {...form.text('postalCode')}
        disabled={!canEditAddress}
        label={t('app:requestNewKivoCardScreen.postalCode')}
        autoComplete="postal-code"
        inputMode="numeric"
        maxLength={5}
      />
      <TextInput
        {...form.text('city')}
        disabled={!canEditAddress}
        label={t('app:requestNewKivoCardScreen.city')}
      />
      <SendFailure failure={form.failure}>{getErrorMessage(form.failure, t)}</SendFailure>
    </StepPage>
  )
}
