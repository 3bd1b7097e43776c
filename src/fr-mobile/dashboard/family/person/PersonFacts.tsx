import { useCurrentUserId } from '@/api-sdk/core'
import type { Beneficiary } from '@/api-sdk/fr/records/insuranceProfile'
import { Box, ListItem, showToast } from '@/design-system'
import { formatDay } from '@/foundation/dates'
import { useToday } from '@/foundation/today'
import { copyText } from '@/platform/clipboard'
import { tellFailure } from '@/shared/common-mobile/forms/failures'
import { MistakeLink } from '@/shared/common-mobile/screens/MistakeLink'
import {
  getEffectiveNumber,
  getOwnNumberDue,
  getSettlementIbanOwnerForChildBeneficiary,
  isChild,
  isUnattached,
} from '../../../identity/family'
import {
  formatObfuscatedIban,
  formatOwnPhoneNumber,
  formatString,
  LONGEST_IBAN_FORMAT,
} from '../../../identity/masks'
import { isMember } from '../../../policy/isMember'
import { mayEdit } from '../../../policy/mayEdit'
import { isInsuredElsewhereFirst } from '../../../policy/otherInsurer'
import { useOpen, useT } from '../../../typed'
import { useContactUs } from '../../help/support-chat/useContactUs'
import { referentsFor } from '../editing/referents'
import type { PersonProps } from '../WithPerson'

const Fact = ({ title, value }: { title: string; value?: string | null }) =>
  value ? <ListItem size="md" title={title} subtitle={value} /> : null

export function PersonFacts({ person, family }: PersonProps) {
  const t = useT()
  return (
    <Box>
      <NumberLine person={person} family={family} />
      <Fact
        title={t('app:updateBeneficiaryProfileScreen.body.birthdate.title')}
        value={person.birthDate && formatDay(person.birthDate, 'date')}
      />
      <Fact title={t('app:beneficiaryProfileScreen.body.info.email')} value={person.email} />
      <Fact
        title={t('app:beneficiaryProfileScreen.body.info.phone')}
        value={formatOwnPhoneNumber(person.phone)}
      />
      <CurrentSettlementIbanProfileLine person={person} family={family} />
      {isInsuredElsewhereFirst(person) && !person.isEnded && <OtherInsurer {...person} />}
    </Box>
  )
}

/** The answer can't be taken back here, and claims may wait for the statements of an insurer that doesn't exist. */
function OtherInsurer({ firstName }: Beneficiary) {
  const t = useT()
  const contactUs = useContactUs()
  const initialMessage = t('app:beneficiaryProfileScreen.body.info.otherInsurer.message', { firstName })
  return (
    <>
      <Fact
        title={t('app:beneficiaryProfileScreen.body.info.otherInsurer.title')}
        value={t('app:beneficiaryProfileScreen.body.info.otherInsurer.first')}
      />
      <MistakeLink onWrite={() => contactUs({ page: 'surco_declaration', initialMessage })} />
    </>
  )
}

function NumberLine({ person, family }: PersonProps) {
  const t = useT()
  const dueBefore = getOwnNumberDue(person, useToday())
  const effective = getEffectiveNumber(person)
  if (!effective) return <MissingNumber person={person} family={family} dueBefore={dueBefore} />
  const { kind, number } = effective

  const copy = () =>
    copyText(number.replace(/\s/g, '')).then(
      () => showToast({ message: t('app:beneficiaryProfileScreen.body.info.copied') }),
      (error) => tellFailure(error, t('app:errorGeneric')),
    )
  return (
    <>
      <ListItem
        size="md"
        title={t(`app:beneficiaryProfileScreen.body.info.${kind}`)}
        subtitle={number}
        optionProps={{
          type: 'text',
          text: t('app:beneficiaryProfileScreen.body.info.copy'),
          color: 'action500',
        }}
        onPress={copy}
      />
      {dueBefore && <MissingNumber person={person} family={family} dueBefore={dueBefore} />}
    </>
  )
}

/**
 * Without a number, no statement reaches us. A child needs their own from the 18th birthday on, when a parent's no longer
 * counts. Until then it is a parent's, unless the child is on the card of somebody whom we don't know.
 */
function MissingNumber({ person, family, dueBefore }: PersonProps & { dueBefore?: string }) {
  const t = useT()
  const open = useOpen()
  const userId = useCurrentUserId()
  const { insuranceProfileId, isEnded } = person
  const isOfParent = !dueBefore && isUnattached(person)
  if (isEnded || !mayEdit(person, family, userId)) return null
  if (isOfParent && !referentsFor(person, family).length) return null
  return (
    <ListItem
      size="md"
      title={t(`app:beneficiaryProfileScreen.body.info.${isOfParent ? 'referentSsn' : 'ssn'}`)}
      subtitle={t(`app:beneficiaryProfileScreen.body.info.${dueBefore ? 'dueNumber' : 'missingNumber'}`, {
        dueBefore,
      })}
      subtitleColor={isOfParent ? undefined : 'warning700'}
      optionProps={{
        type: 'text',
        text: t('app:updateBeneficiaryProfileScreen.body.add'),
        color: 'action500',
      }}
      onPress={open(isOfParent ? 'UpdateParentNumbers' : 'UpdateSsn', { insuranceProfileId })}
    />
  )
}

/**
 * A child's account can be a parent's, so its owner is named where one is known, and the number isn't shown. Whoever
 * can't change an account doesn't read its number in full: a child, or one parent that of the other, who may live apart.
 */
function CurrentSettlementIbanProfileLine({ person, family }: PersonProps) {
  const t = useT()
  const userId = useCurrentUserId()
  const account = person.currentSettlementIban
  if (!isChild(person)) {
    const iban =
      account && !mayEdit(person, family, userId)
        ? formatObfuscatedIban(account.iban)
        : formatString(account?.iban, LONGEST_IBAN_FORMAT)
    return <Fact title={t('app:beneficiaryProfileScreen.body.info.iban')} value={iban} />
  }
  const owner = getSettlementIbanOwnerForChildBeneficiary(person, family)
  // Of an account that no parent here has, nobody knows the owner: a parent with a contract elsewhere, or the child.
  if (account && owner === person && !isMember(person, userId))
    return (
      <Fact
        title={t('app:beneficiaryProfileScreen.body.info.childReimbursement.primary')}
        value={formatObfuscatedIban(account.iban)}
      />
    )
  return isMember(owner, userId) ? (
    <Fact
      title={t('app:beneficiaryProfileScreen.body.info.childReimbursement.primary')}
      value={t('app:beneficiaryProfileScreen.body.info.childReimbursement.primaryAccount')}
    />
  ) : (
    <Fact
      title={t('app:beneficiaryProfileScreen.body.info.childReimbursement.partner')}
      value={owner?.firstName}
    />
  )
}
