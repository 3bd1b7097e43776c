import { useEffect } from 'react'
import { useBeneficiariesQuery } from '@/api-sdk/fr/insurance/beneficiaries'
import { useUserPolicyQuery } from '@/api-sdk/fr/insurance/policies'
import { useCurrentUser } from '@/api-sdk/fr/profile/user'
import type { Beneficiary } from '@/api-sdk/fr/records/insuranceProfile'
import type { Policy } from '@/api-sdk/fr/records/policy'
import { Box, Divider, HStack, ListHeader, ListItem, Text } from '@/design-system'
import { Logger } from '@/foundation/logger'
import { useToday } from '@/foundation/today'
import { IncompleteNotice } from '@/shared/common-mobile/screens/IncompleteNotice'
import { InlineLink } from '@/shared/common-mobile/screens/InlineLink'
import { LabeledValueBox } from '@/shared/common-mobile/screens/LabeledValueBox'
import { PendingSection } from '@/shared/common-mobile/screens/PendingSection'
import { getEffectiveNumber, getNonEndedNorCancelledBeneficiaries } from '../../../identity/family'
import { formatString, SSN_FORMAT } from '../../../identity/masks'
import { getCoverPeriod } from '../../../policy/coverPeriod'
import { holderOf } from '../../../policy/enrollment'
import { isInsuredElsewhereFirst } from '../../../policy/otherInsurer'
import { useT } from '../../../typed'
import { KivoCardTiersPayant } from './KivoCardTiersPayant'

/** What a pharmacy or a practitioner needs to bill Kivo. Before the cover starts, only who will be covered for what. */
export function KivoCardDetails({ willStart }: { willStart: boolean }) {
  const t = useT()
  const user = useCurrentUser()
  const policy = useUserPolicyQuery(user.id)
  const family = useBeneficiariesQuery(user.id)

  if (policy.data === null) return null
  if (!policy.data || !family.data) return <PendingSection queries={[policy, family]} />
  return (
    <>
      {!willStart && (
        <>
          <ListHeader title={t('app:kivoCardDetailsScreen.operator')} />
          <KivoCardTiersPayant user={user} />
        </>
      )}
      <ListHeader title={t('app:kivoCardDetailsScreen.beneficiaries')} />
      {family.isIncomplete && <IncompleteNotice onRetry={family.refetch} />}
      <KivoCardBeneficiaries
        policy={policy.data}
        family={family.data}
        willStart={willStart}
        kivoCareUrl={user.kivoCareUrl}
      />
      <ListHeader title={t('app:kivoCardDetailsScreen.pec')} />
      <KivoCardPreapprovals coverages={policy.data.tpCardCoverages ?? []} />
    </>
  )
}

/** An adult without a number of their own may be insured under that of somebody else. */
const numberOf = (person: Beneficiary, holdersSsn?: string | null) =>
  getEffectiveNumber(person, holdersSsn)?.number ??
  (formatString(person.referentSsns[0], SSN_FORMAT) || undefined)

function KivoCardBeneficiaries({
  policy,
  family,
  willStart,
  kivoCareUrl,
}: {
  policy: Policy
  family: Beneficiary[]
  willStart: boolean
  kivoCareUrl?: string | null
}) {
  const t = useT()
  const today = useToday()
  // By their days: without a line, what was saved before the cover began still calls nobody active.
  const covered = willStart
    ? getNonEndedNorCancelledBeneficiaries(family)
    : family.filter((person) => getCoverPeriod(policy, person, today).state === 'running')
  return (
    <>
      {covered.map((person) => (
        <ListItem
          key={person.id}
          title={`${person.firstName ?? ''} ${person.lastName ?? ''}`}
          subtitle={numberOf(person, holderOf(family)?.ssn)}
          // At the pharmacy, that insurer's card goes before this one.
          subtitle2={
            isInsuredElsewhereFirst(person)
              ? t('app:userProfileTabScreen.body.listItem.beneficiary.surco.message')
              : undefined
          }
        />
      ))}
      {!!kivoCareUrl && (
        <Box sx={{ paddingVertical: '$px8' }}>
          <LabeledValueBox label={t('app:kivoCardBeneficiaries.title')}>
            <InlineLink href={`https://${kivoCareUrl}`}>{kivoCareUrl}</InlineLink>
          </LabeledValueBox>
        </Box>
      )}
    </>
  )
}

interface Coverage {
  label: string
  value: string
}

const KivoCardPreapprovals = ({ coverages }: { coverages: Coverage[] }) => (
  <Box sx={{ paddingBottom: '$px16' }}>
    {coverages.map((coverage, index) => (
      <Preapproval key={index} {...coverage} />
    ))}
  </Box>
)

const toKey = (text: string) => text.toLowerCase().replaceAll(' ', '_')

function Preapproval({ label, value }: Coverage) {
  const t = useT()
  const key = toKey(label).replaceAll(':', '-')
  const name = t.fromServer(`app:kivoCardPreapprovals.label.${key}`)
  useEffect(() => {
    if (!name) Logger.error('A preapproval has no kivoCardPreapprovals text', { key, label })
  }, [name, key, label])

  return (
    <>
      {/* Where both don't fit side by side, the second goes below: neither may be squeezed away. */}
      <HStack
        sx={{
          flexWrap: 'wrap',
          justifyContent: 'space-between',
          columnGap: '$px16',
          paddingVertical: '$px12',
        }}
      >
        <Text>{name ?? label}</Text>
        <Text weight="bold" color="action700">
          {t.fromServer(`app:kivoCardPreapprovals.value.${toKey(value)}`) ?? value}
        </Text>
      </HStack>
      <Divider />
    </>
  )
}
