import { useCurrentUserId, type Id } from '@/api-sdk/core'
import { useIsUserAllowedToEditAddressQuery } from '@/api-sdk/fr/insurance/lookups'
import { useAddressQuery } from '@/api-sdk/fr/profile/user'
import { Box, Text } from '@/design-system'
import { formatDay, getAge } from '@/foundation/dates'
import { fullNameOf } from '@/foundation/strings'
import { InfoRow } from '@/shared/common-mobile/personal-info/InfoRow'
import { InlineLink } from '@/shared/common-mobile/screens/InlineLink'
import { PendingSection } from '@/shared/common-mobile/screens/PendingSection'
import { getEffectiveNumber, MINIMUM_SSN_AGE } from '../../../identity/family'
import { formatObfuscatedIban } from '../../../identity/masks'
import { holderOf } from '../../../policy/enrollment'
import { isMember } from '../../../policy/isMember'
import { useOpen, useT } from '../../../typed'
import { useContactUs } from '../../help/support-chat/useContactUs'
import type { PersonProps } from '../WithPerson'
import { ParentNumberRow } from './ParentNumberRow'

/** What is changed on a page of its own. A new name needs a document, so it goes through support. */
export function IdentityRows({ person, family }: PersonProps) {
  const t = useT()
  const open = useOpen()
  const contactUs = useContactUs()
  const userId = useCurrentUserId()
  const { insuranceProfileId, birthDate, ssn, type, currentSettlementIban: account } = person
  const missing = {
    value: t('app:updateBeneficiaryProfileScreen.body.missing'),
    editLabel: t('app:updateBeneficiaryProfileScreen.body.add'),
  }
  const effective = getEffectiveNumber(person)
  const temporaryNumber = effective?.kind === 'ntt' && effective.number
  const mayHaveNumber = type !== 'child' || (!!birthDate && getAge(birthDate) >= MINIMUM_SSN_AGE)
  return (
    <Box>
      <InfoRow
        label={t('app:updateBeneficiaryProfileScreen.body.fullName')}
        value={fullNameOf(person)}
        onPressEdit={() =>
          contactUs({
            page: 'update_name',
            beneficiaryFirstName: person.firstName,
            initialMessage: t('app:updateBeneficiaryProfileScreen.body.nameMessage', {
              name: fullNameOf(person),
            }),
          })
        }
      />
      <InfoRow
        label={t('app:updateBeneficiaryProfileScreen.body.birthdate.title')}
        {...(birthDate ? { value: formatDay(birthDate, 'date') } : missing)}
        onPressEdit={open('UpdateBirthDate', { insuranceProfileId })}
      />
      {temporaryNumber || (!ssn && mayHaveNumber) ? (
        <InfoRow
          label={t(`app:beneficiaryProfileScreen.body.info.${temporaryNumber ? 'ntt' : 'ssn'}`)}
          {...(temporaryNumber ? { value: temporaryNumber } : missing)}
          onPressEdit={open('UpdateSsn', { insuranceProfileId })}
        />
      ) : null}
      <ParentNumberRow person={person} family={family} />
      <AddressSection userId={person.userId} />
      {type === 'child' && (
        <InfoRow
          label={t('app:beneficiaryProfileScreen.body.info.iban')}
          // It can be a parent's account: only those who may change it see the whole number.
          value={
            account
              ? formatObfuscatedIban(account.iban)
              : isMember(holderOf(family), userId)
                ? t('app:beneficiaryProfileScreen.body.info.childReimbursement.primaryAccount')
                : t('app:updateBeneficiaryProfileScreen.body.holdersAccount')
          }
          onPressEdit={open('UpdateChildIban', { insuranceProfileId })}
        />
      )}
    </Box>
  )
}

function AddressSection({ userId }: { userId: Id }) {
  const t = useT()
  const open = useOpen()
  const contactUs = useContactUs()
  const query = useAddressQuery(userId)
  const isForbidden = useIsUserAllowedToEditAddressQuery(useCurrentUserId()).data === false
  const address = query.data
  if (address === undefined) return <PendingSection queries={[query]} />
  return (
    <>
      <InfoRow
        label={t('app:updateBeneficiaryProfileScreen.body.address.title')}
        value={
          address
            ? [address.street, `${address.postalCode} ${address.city}`.trim()].filter(Boolean).join(', ')
            : t('app:updateBeneficiaryProfileScreen.body.address.none')
        }
        editLabel={address ? undefined : t('app:updateBeneficiaryProfileScreen.body.add')}
        onPressEdit={isForbidden ? undefined : open('UpdateAddress', { userId })}
      />
      {isForbidden && (
        <>
          <Text size="size14" color="grey700">
            {t('app:updateBeneficiaryProfileScreen.body.address.forbidden')}
          </Text>
          <Text size="size14">
            <InlineLink onPress={() => contactUs({ page: 'update_address' })}>
              {t('app:contactUsLink.cta.default')}
            </InlineLink>
          </Text>
        </>
      )}
    </>
  )
}
